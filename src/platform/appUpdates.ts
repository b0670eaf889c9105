import * as Updates from 'expo-updates';

/**
 * Brings a new version of the app's code and starts it. The phone takes only code that was signed for the
 * certificate in the app package; a build without one looks for none.
 */
export async function installUpdate(): Promise<void> {
  if (!Updates.isEnabled) return;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}
