import { translate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { backEndMessage, showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import { useSaveProfileMutation } from '../data/signIn';
import { readDeviceDetails } from '../deviceDetails';
import { signupEvent } from '../events';
import { leaveSignIn, markSignIn } from '../leaveSignIn';
import type { NewUser } from '../rules/newUser';
import { usePushPermissionSync } from '../usePushPermissionSync';

/** Opens the account of a new user, signs them in and leads back to what they were about to do. */
export function useOpenAccount() {
  const { navigation, params } = useScreen<'UserInfo'>();
  const { isBasket, externalLoginInfo, validateSecretKey } = params;
  const { phoneNumber = '', countryCode = '', countryShortCode, setTokens } = useAuthContext();
  const { mutateAsync: save } = useSaveProfileMutation();
  const syncPushPermission = usePushPermissionSync();

  const open = async (user: NewUser) => {
    const isLast = markSignIn();
    const { data } = await save({
      ...user,
      telephoneNumber: countryCode + phoneNumber,
      countryShortCode,
      ...(await readDeviceDetails()),
      externalLoginInfo,
      validateSecretKey,
    });
    if (!data?.token || !data.refreshToken || !isLast()) return;

    signupEvent(
      { ...user, telephoneNumber: phoneNumber },
      externalLoginInfo?.externalLoginType,
      countryCode,
      getItemFromStorage(StorageKeyEnum.UserId) ?? undefined,
    );
    setTokens(data.token, data.refreshToken, true);
    syncPushPermission(true);
    if (!isBasket && navigation.isFocused()) navigation.navigate('Split');
    leaveSignIn();
  };

  return (user: NewUser): Promise<void> =>
    behindVeil(() => open(user)).catch((error) => {
      if (NEEDS_NEW_CODE.includes(backEndMessage(error))) {
        Toast.show({ text: translate('BE.OtpCodeNotAvailable'), icon: 'info_circle' });
        if (navigation.isFocused()) navigation.goBack();
      } else if (!showBackEndToast(error, { icon: 'info_circle' }, false)) {
        Toast.show({ text: translate('otp.unExpectedError') });
      }
    });
}

/**
 * The form can't go on: the code was typed too long ago, or the account has been opened although the answer got lost.
 * Another code leads on in both cases.
 */
const NEEDS_NEW_CODE = ['UnableToContinueTransaction', 'UserAlreadyExist'];
