import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { canSignInWithApple, signInWithApple } from '#/platform/appleSignIn';
import { signInWithFacebook } from '#/platform/facebookSignIn';
import { signInWithGoogle } from '#/platform/googleSignIn';
import type { ProviderIdentity } from '#/platform/providerSignIn.types';
import { env } from '#/services/env';
import { ExternalLoginPermissionEnum } from '#/services/enums/userEnums';
import { logger } from '#/services/logger/logger';
import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import type { ExternalLoginInfo } from '../data/externalLogin';

interface ProviderButtonProps {
  /** Called when the provider has recognised somebody, and only then. */
  onPress: (info: ExternalLoginInfo) => void;
}

/** Stands only where the phone can do it. */
export function AppleButton({ onPress }: ProviderButtonProps) {
  const [isSupported, setIsSupported] = useState(false);
  useEffect(() => void canSignInWithApple().then(setIsSupported, () => undefined), []);
  if (!isSupported) return null;
  return (
    <ProviderButton
      icon="apple"
      type={ExternalLoginPermissionEnum.APPLE}
      signIn={signInWithApple}
      onPress={onPress}
    />
  );
}

export const GoogleButton = ({ onPress }: ProviderButtonProps) => (
  <ProviderButton
    icon="google"
    type={ExternalLoginPermissionEnum.GOOGLE}
    signIn={() => signInWithGoogle(env.GOOGLE_WEB_CLIENT_ID)}
    onPress={onPress}
  />
);

export const FacebookButton = ({ onPress }: ProviderButtonProps) => (
  <ProviderButton
    icon="facebook"
    type={ExternalLoginPermissionEnum.FACEBOOK}
    signIn={signInWithFacebook}
    onPress={onPress}
  />
);

interface Provider extends ProviderButtonProps {
  icon: 'apple' | 'google' | 'facebook';
  type: ExternalLoginPermissionEnum;
  signIn: () => Promise<ProviderIdentity | undefined>;
}

function ProviderButton({ icon, type, signIn, onPress }: Provider) {
  const t = useTranslate();
  const [press] = useOneAtATime(async () => {
    try {
      const person = await signIn();
      if (!person) return logger.log(`${icon}: nobody has signed in`);
      onPress({
        externalLoginId: person.id,
        externalLoginType: type,
        externalLoginToken: person.token,
      });
    } catch (error) {
      // People see the provider's own page. Only the kind of failure may be written down.
      logger.log(`${icon}: ${codeOf(error)}`);
    }
  });
  return (
    <Icon
      source={icon}
      size={styles.mark}
      containerStyle={styles.circle}
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel={t(`signup.${icon}`)}
    />
  );
}

const codeOf = (error: unknown): string =>
  typeof error === 'object' && error !== null && 'code' in error ? String(error.code) : 'failed';

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors['BW-disable'],
  },
  mark: { width: 24, height: 24, resizeMode: 'contain' },
});
