import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { insiderSignUpConfirmation } from '#/analytics/insider';
import { useTranslate } from '#/i18n/translate';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { Body } from '#/ui/Text/Text';

import type { ExternalLoginInfo } from '../data/externalLogin';
import { PhoneStep } from '../PhoneStep/PhoneStep';
import { AppleButton, FacebookButton, GoogleButton } from '../ProviderButtons/ProviderButtons';
import { useProviderSignIn } from './useProviderSignIn';

/** Where signing in begins: by telephone, or by Apple, Google or Facebook. */
export function SignupScreen() {
  // Who was recognised stays so, also for somebody who comes back and types a number here.
  const [person, setPerson] = useState<ExternalLoginInfo>();
  const signIn = useProviderSignIn(setPerson);
  return (
    <PhoneStep externalLoginInfo={person} onCodeSent={insiderSignUpConfirmation}>
      <Providers onPress={signIn} />
    </PhoneStep>
  );
}

function Providers({ onPress }: { onPress: (info: ExternalLoginInfo) => void }) {
  const t = useTranslate();
  const { data: settings } = useGetAppSettings();
  const { isThirdPartyEntryAccessActive, externalLoginInfo } = settings?.generalSettings ?? {};
  const { apple, google, facebook } = externalLoginInfo ?? {};
  if (!isThirdPartyEntryAccessActive || !(apple || google || facebook)) return null;

  return (
    <>
      <Body textAlign="center">{t('signup.orText')}</Body>
      <View style={styles.row}>
        {apple && <AppleButton onPress={onPress} />}
        {google && <GoogleButton onPress={onPress} />}
        {facebook && <FacebookButton onPress={onPress} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 15 },
});
