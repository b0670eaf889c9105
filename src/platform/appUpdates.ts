import * as Updates from 'expo-updates';

/**
 * Brings a new version of the app's code and starts it. The phone takes only code that was signed for the
 * certificate in the app package; a build without one looks for none. The service can also call updates back: then the
 * package's own code starts again.
 */
export async function installUpdate(): Promise<void> {
  if (!Updates.isEnabled) return;
  const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
  if (!isAvailable && !isRollBackToEmbedded) return;
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}

/** The version of an installed update and the label that it was published under; nothing without one. */
export function readInstalledUpdate(): { version?: string; label?: string } | undefined {
  const { isEmbeddedLaunch, manifest } = Updates;
  if (isEmbeddedLaunch || !manifest || !('metadata' in manifest)) return undefined;
  const { label } = manifest.metadata as { label?: string };
  return { version: manifest.extra?.expoClient?.version, label };
}
