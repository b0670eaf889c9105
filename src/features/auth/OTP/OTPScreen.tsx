import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useOnChange, useWhen } from '#/ui/Screen/useOnChange';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import {
  cancelOtpButtonClickEvent,
  loginPhoneAuthEvent,
  resendOtpButtonClickEvent,
} from '../events';
import { useCountdownTimer } from '../useCountdownTimer';
import { useSendCode } from '../useSendCode';
import { OTPView } from './OTPView';
import { useResendLock } from './useResendLock';
import { useValidateCode } from './useValidateCode';

const CODE_LENGTH = 6;

/** In minutes. */
const CODE_LIFETIME = 5;

/** A link may lead here before any code was sent: signing in takes the page's place. */
export function OTPScreen() {
  const { navigation } = useScreen<'OTP'>();
  const { phoneNumber } = useAuthContext();
  const [isDue] = useState(Boolean(phoneNumber));
  useWhen(!isDue, () => navigation.replace('Signup', { isDefaultHeader: false }));
  return isDue && <CodeForm />;
}

function CodeForm() {
  const t = useTranslate();
  const { navigation } = useScreen<'OTP'>();
  const { phoneNumber = '', countryCode, countryShortCode, maxTrySeconds = 0 } = useAuthContext();
  const [code, setCode] = useState('');
  const { timer, timerEnded, onStart } = useCountdownTimer();
  const { isLocked, secondsLeft, lock } = useResendLock(maxTrySeconds);
  const { sendCode, isSent } = useSendCode();
  const { validate, isRefused, forgetRefusal } = useValidateCode();

  const startCountdown = () => void onStart(CODE_LIFETIME, StorageKeyEnum.TimerOtpScreen);
  useOnOpen(() => {
    startCountdown();
    loginPhoneAuthEvent();
  });

  // At first, when another code was sent, and when one more is asked for after that.
  useOnChange(isSent, () => Toast.show({ text: t('otp.toastText'), icon: 'info_circle' }));

  const resend = () => {
    resendOtpButtonClickEvent();
    lock();
    if (timerEnded) startCountdown();
    sendCode({ countryCode, countryShortCode, phoneNumber }).catch(showBackEndToast);
  };

  return (
    <OTPView
      title={t('otp.header')}
      otpCode={code}
      onOtpChange={(typed) => {
        setCode(typed);
        if (typed.length === CODE_LENGTH) forgetRefusal();
      }}
      isOtpErrored={isRefused}
      disableButton={code.length !== CODE_LENGTH}
      onPressButton={() => validate(code)}
      disableResend={isLocked}
      onPressResend={resend}
      secondsLeft={secondsLeft}
      timer={timer}
      onPressGoBack={() => {
        cancelOtpButtonClickEvent();
        navigation.goBack();
      }}
    />
  );
}
