import { useRef, useState } from 'react';

import { insiderCustomAttributeLoginType } from '#/analytics/insider';
import { translate } from '#/i18n/translate';
import { hasNoAnswer } from '#/services/http/answer';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { getBooleanItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum, WALLET_ONBOARDING_SHOWN_KEY } from '#/services/storage/storageKeys';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { backEndMessage, showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { useValidateOtpMutation, type ValidateOtpResult } from '../data/signIn';
import { readDeviceDetails } from '../deviceDetails';
import { confirmOtpButtonClickEvent, loginSuccessFullEvent } from '../events';
import { leaveSignIn, markSignIn, startAnew } from '../leaveSignIn';
import { usePushPermissionSync } from '../usePushPermissionSync';

/**
 * Hands the code in, and leads on: a user to where they wanted to go, somebody new to the form. A code is good
 * once, so a second press waits for the first one's end.
 */
export function useValidateCode() {
  const { navigation, params } = useScreen<'OTP'>();
  const { isBasket, isWallet, page, externalLoginInfo } = params;
  const { phoneNumber = '', countryCode, countryShortCode, setTokens } = useAuthContext();
  const { mutateAsync: send } = useValidateOtpMutation();
  const syncPushPermission = usePushPermissionSync();
  const [isRefused, setIsRefused] = useState(false);
  const unanswered = useRef<string>(undefined);

  const handIn = async (otpCode: string) => {
    confirmOtpButtonClickEvent();
    const { data } = await send({
      countryCode,
      countryShortCode,
      phoneNumber,
      secret: phoneNumber,
      otpCode,
      ...(await readDeviceDetails()),
      externalLoginInfo,
    });
    return data;
  };

  const goOn = (answer: ValidateOtpResult) => {
    const { userId = '', isUserExist, token, refreshToken, validateSecretKey } = answer;
    setItemToStorage(StorageKeyEnum.UserId, userId);
    if (!isUserExist) {
      if (navigation.isFocused()) {
        navigation.navigate('UserInfo', { isBasket, externalLoginInfo, validateSecretKey });
      }
      return;
    }
    if (!token || !refreshToken) throw new Error('The answer holds no tokens');

    loginSuccessFullEvent(externalLoginInfo?.externalLoginType, userId);
    insiderCustomAttributeLoginType();
    setTokens(token, refreshToken, true);
    if (!navigation.isFocused()) {
      syncPushPermission(false);
    } else if (isBasket) {
      navigation.navigate('Basket', {});
    } else if (isWallet && answer.isWallet) {
      const hasSeenWallet = getBooleanItemFromStorage(WALLET_ONBOARDING_SHOWN_KEY) === true;
      const name = hasSeenWallet ? 'WalletMainTab' : 'WalletOnboarding';
      navigationRef.resetRoot({ routes: [{ name }] });
    } else {
      syncPushPermission(false);
      startAnew(page);
    }
    leaveSignIn();
  };

  const [validate] = useOneAtATime(async (otpCode: string) => {
    // What to do here must not stand above the next page.
    Toast.hide();
    const isLast = markSignIn();
    try {
      const answer = await behindVeil(() => handIn(otpCode));
      if (isLast()) goOn(answer);
    } catch (error) {
      // A code whose answer got lost may be used up. Who types it again has made no mistake, and needs another one.
      const isUsedUp =
        otpCode === unanswered.current && backEndMessage(error) === 'OtpCodeNotCorrect';
      if (isUsedUp) Toast.show({ text: translate('BE.OtpCodeNotAvailable') });
      else if (!showBackEndToast(error, {}, false)) {
        Toast.show({ text: translate('otp.unExpectedError') });
      }
      if (hasNoAnswer(error)) unanswered.current = otpCode;
      setIsRefused(true);
    }
  });

  return { validate, isRefused, forgetRefusal: () => setIsRefused(false) };
}
