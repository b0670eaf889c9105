import { facebook } from './facebookLibrary';
import type { ProviderIdentity } from './providerSignIn.types';

/** Nothing when the user has changed their mind, or the build has no account with the service. */
export async function signInWithFacebook(): Promise<ProviderIdentity | undefined> {
  const login = await facebook?.LoginManager.logInWithPermissions(['public_profile']);
  if (!facebook || !login || login.isCancelled) return undefined;
  const token = await facebook.AccessToken.getCurrentAccessToken();
  return token ? { id: String(token.userID), token: String(token.accessToken) } : undefined;
}
