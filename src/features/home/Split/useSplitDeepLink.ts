import { useEffect, useEffectEvent } from 'react';

import { useGetConfirmEmail } from '#/features/auth/data/emailConfirmation';
import { refreshProfile, useProfile } from '#/features/auth/data/profile';
import { ChatBot } from '#/features/support/ChatBot';
import { translate } from '#/i18n/translate';
import { attempt } from '#/platform/attempt';
import { untilAnswered } from '#/services/http/answer';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { Popup } from '#/ui/Popup/Popup';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

/**
 * Follows the two links that end at the start: one confirms an e-mail address, the other opens live support. Both are
 * for signed-in users, and wait until there is one.
 */
export function useSplitDeepLink(): void {
  const { navigation, params } = useScreen<'Split'>();
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();
  const { mutateAsync: confirm } = useGetConfirmEmail();
  const { link } = params;

  const confirmEmail = async (verifiedKey: string) => {
    try {
      const { data } = await untilAnswered(() => confirm({ verifiedKey }));
      if (data.isSuccess && !data.isExpired) {
        refreshProfile();
        showConfirmed(profile?.isEmailPermitted !== false);
      } else if (!data.isSuccess && data.isExpired) {
        Toast.show({ text: translate('split.invalidEmailText') });
      }
    } catch {
      Toast.show({ text: translate('BE.unExpectedError') });
    }
  };

  const takeUp = useEffectEvent((path: string) => {
    // Taken up: the same link is followed again only when it is opened again.
    navigation.setParams({ link: undefined });
    const [page = '', query] = path.split('?');
    const values = new URLSearchParams(query);
    if (page.includes('email-verification')) {
      const key = values.get('verifiedKey');
      if (key) void confirmEmail(key);
    } else if (page.includes('help-center')) {
      if (attempt(() => JSON.parse(values.get('isHelpCenter') ?? 'false'))) ChatBot.show();
    }
  });
  useEffect(() => {
    if (link && isLoggedIn) takeUp(link);
  }, [link, isLoggedIn]);
}

/** Whoever gets no e-mail from the operator is told how to change that. */
const showConfirmed = (isPermitted: boolean) =>
  isPermitted
    ? Popup.ask({
        topIcon: 'email',
        title: translate('userInformation.emailVerifiedTitle'),
        description: translate('userInformation.emailVerifiedDescription'),
        primaryButtonText: translate('userInformation.emailVerifiedPrimaryButton'),
      })
    : Popup.ask({
        topIcon: 'email',
        title: translate('userInformation.emailVerifiedPermissionTitle'),
        description: translate('userInformation.emailVerifiedPermissionDescription'),
        primaryButtonText: translate('userInformation.emailVerifiedPermissionPrimaryButton'),
        onPressPrimaryButton: () => navigationRef.navigate('Settings'),
        secondaryButtonText: translate('userInformation.emailVerifiedPermissionSecondaryButton'),
        buttonGrid: 'horizontal',
      });
