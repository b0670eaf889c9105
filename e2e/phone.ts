import type { Page } from '@playwright/test';

/** The phone that the browser stands for. */
export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'tr-TR',
  timezoneId: 'Europe/Istanbul',
  permissions: ['geolocation'],
};

/** What an earlier launch would have left on the device. */
interface Past {
  /** Missing for a guest. */
  tokens?: { token: string; refreshToken: string };
  /** The first launch of all, which begins with the introduction. */
  isFirst?: boolean;
  /** Values for the browser's stand-ins of outside services. */
  feed?: Record<string, unknown>;
  device: string;
}

/** Has to run before the page is opened. */
export const prepare = (page: Page, past: Past): Promise<unknown> =>
  page.addInitScript(leaveTraces, past);

/** Opens any screen, once the app has come past its start. */
export const openScreen = (
  page: Page,
  name: string,
  parameters: object = {},
  channel = 'Delivery',
) =>
  page.waitForFunction(
    (opening) => Reflect.get(window, 'openScreen')?.(...opening),
    [name, parameters, channel] as const,
    { timeout: 60_000 },
  );

/** Runs in the page before the app's code. */
function leaveTraces({ tokens, isFirst, feed = {}, device }: Past) {
  Object.assign(window, { feed });
  if (localStorage.getItem('InstallationId')) return;
  localStorage.setItem('InstallationId', device);
  if (!isFirst) localStorage.setItem('mmkv.default\\isShowedOnboarding', 'true');
  if (!tokens) return;
  localStorage.setItem('mmkv.default\\IsLoggedIn', 'true');
  sessionStorage.setItem('Token', tokens.token);
  sessionStorage.setItem('RefreshToken', tokens.refreshToken);
}
