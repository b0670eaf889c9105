import { AppleAuthenticationScope, isAvailableAsync, signInAsync } from 'expo-apple-authentication';

import type { ProviderIdentity } from './providerSignIn.types';

/** False on Android, and on iPhones that are too old for it. */
export const canSignInWithApple = (): Promise<boolean> => isAvailableAsync();

/** Fails when the user has changed their mind. */
export async function signInWithApple(): Promise<ProviderIdentity | undefined> {
  const { user, identityToken } = await signInAsync({
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  });
  return { id: user, token: identityToken ?? undefined };
}
