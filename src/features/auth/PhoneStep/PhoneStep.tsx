import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useGetAddressSettings } from '#/features/address/data/addressSettings';
import { useTranslate } from '#/i18n/translate';
import { refusalOf } from '#/services/http/answer';
import { useAuthContext } from '#/services/session/auth.context';
import { Button } from '#/ui/Button/Button';
import { useForm } from '#/ui/Form/useForm';
import type { InputHandle } from '#/ui/Input/Input';
import { behindVeil } from '#/ui/Loading/veil';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import type { ExternalLoginInfo } from '../data/externalLogin';
import { loginConfirmEvent, loginPhoneFilledEvent, viewLoginScreenEvent } from '../events';
import { AuthErrorEnum, phoneNumberRules } from '../rules/phoneNumber';
import { SignInCard } from '../SignInCard/SignInCard';
import { useOpeningFocus } from '../useOpeningFocus';
import { useSendCode } from '../useSendCode';

interface PhoneStepProps extends PropsWithChildren {
  /** Joins the provider's account to the telephone's. */
  externalLoginInfo?: ExternalLoginInfo;
  onCodeSent?: () => void;
}

/** Asks for a telephone number, sends a code to it and leads on to where the code is typed. */
export function PhoneStep({ externalLoginInfo, onCodeSent, children }: PhoneStepProps) {
  const t = useTranslate();
  const { navigation, params } = useScreen<'Signup' | 'SignupExternal'>();
  const { setPhoneNumber } = useAuthContext();
  const { data: addressSettings } = useGetAddressSettings();
  const { sendCode } = useSendCode();
  const [country, setCountry] = useState({ countryCode: '', countryShortCode: '' });
  const lastWait = useRef(0);
  const field = useRef<InputHandle>(null);
  const callOffOpening = useOpeningFocus(() => {
    if (navigation.isFocused()) field.current?.focus();
  });

  useEffect(viewLoginScreenEvent, []);

  const goOn = (phoneNumber: string) => {
    setPhoneNumber(phoneNumber, country.countryCode, country.countryShortCode, lastWait.current);
    onCodeSent?.();
    const { isBasket = false, isWallet = false, page } = params;
    navigation.navigate('OTP', { isBasket, isWallet, page, externalLoginInfo });
  };

  const send = async (typed: string) => {
    const phoneNumber = typed.replace(/\s/g, '');
    loginConfirmEvent(country.countryCode, typed);
    Keyboard.dismiss();
    try {
      const { data } = await behindVeil(() => sendCode({ ...country, phoneNumber }));
      lastWait.current = waitOf(data);
    } catch (error) {
      const message = refusalOf(error)?.message;
      if (message !== AuthErrorEnum.RequestInWaitingTime) {
        if (message) showBackEndToast(error, { icon: 'info_circle' });
        else Toast.show({ text: t('BE.GenerateOtpError') });
        return;
      }
    }
    if (navigation.isFocused()) goOn(phoneNumber);
  };

  const form = useForm({
    initial: { phoneNumber: '' },
    rules: phoneNumberRules,
    onSubmit: ({ phoneNumber }) => send(phoneNumber),
  });
  const { phoneNumber } = form.values;

  const type = (text: string) => {
    if (phoneNumber === '' && text !== '') loginPhoneFilledEvent();
    form.set({ phoneNumber: text });
    form.touch('phoneNumber');
  };
  const fault = form.touched.phoneNumber ? form.errors.phoneNumber : undefined;

  return (
    <SignInCard
      title={t('signup.subTitle')}
      description={t('signup.description')}
      rise={(keyboardHeight) => Math.min(keyboardHeight / 2 + 50, 150)}
      onTouch={callOffOpening}
    >
      <PhoneNumberInput
        ref={field}
        label={t('signup.phoneNumberPlaceholder')}
        value={phoneNumber}
        onChangeText={type}
        isError={Boolean(fault)}
        helpText={fault}
        onlyTR={!addressSettings?.nonTR}
        onChangeCountry={(countryCode, countryShortCode) =>
          setCountry({ countryCode, countryShortCode })
        }
      />
      <Button
        size="large"
        color="primary"
        text={t('signup.buttonText')}
        disabled={!form.isChanged || !form.isValid}
        onPress={form.submit}
      />
      {children}
    </SignInCard>
  );
}

const waitOf = (answer?: { maxTrySeconds?: number }) => answer?.maxTrySeconds ?? 0;
