import { readUpdateLabel } from '#/platform/appUpdates';
import { appVersion } from '#/platform/device';

/** Which code runs: that of the app's package, or an update that came later. Updates keep the package's version. */
export const useGetAppVersion = (): string =>
  [appVersion(), readUpdateLabel()].filter(Boolean).join(' ');
