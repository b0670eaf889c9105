import { useEffect, useEffectEvent } from 'react';

import { translate } from '#/i18n/translate';
import { useForm } from '#/ui/Form/useForm';
import { Popup } from '#/ui/Popup/Popup';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { signupScreenViewEvent } from '../events';
import { NEW_USER, newUserRules } from '../rules/newUser';
import { UserInfoView } from './UserInfoView';
import { useOpenAccount } from './useOpenAccount';

/** The last step of somebody who has no account yet. */
export function UserInfoScreen() {
  const { navigation, params } = useScreen<'UserInfo'>();
  const openAccount = useOpenAccount();
  const form = useForm({ initial: NEW_USER, rules: newUserRules, onSubmit: openAccount });

  useOnOpen(() => signupScreenViewEvent(params.externalLoginInfo?.externalLoginType));

  const { firstname, lastname, referralCode } = form.values;
  const leave = () => {
    const isFilledIn = [firstname, lastname, referralCode].some((text) => text.trim() !== '');
    if (isFilledIn) showSignupPopup(() => navigation.goBack());
    else navigation.goBack();
  };
  const onBackPress = useEffectEvent(leave);
  useEffect(() => navigation.setParams({ onBackPress: () => onBackPress() }), [navigation]);

  return <UserInfoView form={form} onPressGoBack={leave} />;
}

const showSignupPopup = (leave: () => void) =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('signup.popup.title'),
    description: translate('signup.popup.description'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('common.cancel'),
    secondaryButtonText: translate('common.approve'),
    onPressSecondaryButton: leave,
  });
