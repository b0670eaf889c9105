/*
 * Offers Apple sign-in in any browser and leaves the account to providerAccount.
 */
import { providerAccount } from './providerAccount';

export const canSignInWithApple = async (): Promise<boolean> => true;

export const signInWithApple = () => providerAccount('apple', 'apple-ekin');
