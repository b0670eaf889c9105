import { providerAccount } from './providerAccount';
import type { ProviderIdentity } from './providerSignIn.types';

export const signInWithGoogle: (
  webClientId: string,
) => Promise<ProviderIdentity | undefined> = () => providerAccount('google', 'google-deniz');
