import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the platform's still launch screen up until the app's own has taken its place. */
export function keepLaunchScreen(): void {
  setOptions({ fade: false });
  preventAutoHideAsync().catch(() => undefined);
}

export const hideLaunchScreen = (): void => hide();
