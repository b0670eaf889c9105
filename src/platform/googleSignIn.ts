import { Platform } from 'react-native';

import { attempt } from './attempt';
import { builtInSettings } from './builtInSettings';
import type { ProviderIdentity } from './providerSignIn.types';

/** Its own types differ between phones and browsers, where it does nothing. */
interface Library {
  GoogleSignin: {
    configure: (options: { webClientId?: string; iosClientId?: string }) => void;
    hasPlayServices: () => Promise<boolean>;
    signIn: () => Promise<{ data: { user: { id: string }; idToken: string | null } | null }>;
  };
}

// The library cannot be imported: where its native part is missing, that alone ends the app.
const library = attempt((): Library =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  require('@react-native-google-signin/google-signin'),
);

/** Google's name for the iPhone app. Without it the library would end the app at the first press. */
const iosClientId = builtInSettings.googleIosClientId;

/**
 * Nothing when the user has changed their mind, or the build has no account with the service. Only with the web
 * site's client id does Android give a token.
 */
export async function signInWithGoogle(webClientId: string): Promise<ProviderIdentity | undefined> {
  const isSetUp = Platform.OS === 'ios' ? iosClientId : webClientId;
  if (!library || !isSetUp) return undefined;
  const { GoogleSignin } = library;
  GoogleSignin.configure({ webClientId: webClientId || undefined, iosClientId });
  await GoogleSignin.hasPlayServices();
  const { data } = await GoogleSignin.signIn();
  return data ? { id: data.user.id, token: data.idToken ?? undefined } : undefined;
}
