import { fed } from './feed';
import type { ProviderIdentity } from './providerSignIn.types';

/**
 * Who is signed in at a provider, for the browser. A test feeds another account, or null for somebody who changes
 * their mind. The local back end takes such a token for genuine.
 */
export async function providerAccount(
  provider: 'apple' | 'google' | 'facebook',
  usual: string,
): Promise<ProviderIdentity | undefined> {
  const account = fed(`${provider}Account`);
  if (account === null) return undefined;
  const id = typeof account === 'string' ? account : usual;
  return { id, token: `${id}-token` };
}
