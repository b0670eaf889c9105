import { readInstalledUpdate } from '#/platform/appUpdates';
import { appVersion } from '#/platform/device';

/** Which code runs: that of the app's package, or an update that came later. */
export function useGetAppVersion(): string {
  const update = readInstalledUpdate();
  return update ? [update.version, update.label].filter(Boolean).join(' ') : appVersion();
}
