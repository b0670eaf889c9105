import * as Updates from 'expo-updates';

/**
 * Fetches new code, if there is any, and tells whether there was: it runs from the next start on. The phone takes only
 * code that was signed for the certificate in the app package; a build without one looks for none. The service can also
 * call updates back: then the package's own code starts next.
 */
export async function fetchUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
  if (!isAvailable && !isRollBackToEmbedded) return false;
  await Updates.fetchUpdateAsync();
  return true;
}

/** Starts the app anew, with the newest code. */
export const startUpdate = (): Promise<void> => Updates.reloadAsync();

/** The label that the update which runs was published under. The package's own code has none. */
export function readUpdateLabel(): string | undefined {
  const { isEmbeddedLaunch, manifest } = Updates;
  if (isEmbeddedLaunch || !manifest || !('metadata' in manifest)) return undefined;
  const { label } = manifest.metadata as { label?: string };
  return label;
}
