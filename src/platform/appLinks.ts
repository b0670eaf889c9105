import { Linking } from 'react-native';

/** The link that opened the app, if one did. */
export const readLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that are opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens a page or another app. One that cannot be opened is nothing that a user could mend. */
export const openLink = (url: string): void => void tryLink(url);

/** The same, for those who want to know whether it could be opened. */
export const tryLink = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
