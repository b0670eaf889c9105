import type { Locator, Page } from '@playwright/test';

import type { Backend } from '../backend/createBackend';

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
  /** By how many milliseconds the phone's clock differs from this machine's. */
  ahead?: number;
  device: string;
}

/** Has to run before the page is opened. */
export async function prepare(page: Page, { ahead, ...past }: Past): Promise<void> {
  if (ahead) await page.addInitScript(setClock, ahead);
  await page.addInitScript(leaveTraces, past);
}

/** Lets the phone draw its own bars over the app's upper and lower edge, this high. A browser has none. */
export async function drawBars(page: Page, top: number, bottom: number): Promise<void> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top, bottom } });
}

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

type Name = string | RegExp;
type Role = Parameters<Page['getByRole']>[0];

/** What has this name and lies on top. Pages beneath stay in the browser's page, hidden, and may hold the same. */
export const onTop = (page: Page, name: Name, role: Role = 'button'): Locator =>
  page.getByRole(role, { name, exact: true }).locator('visible=true').last();

/** Presses what has this name, once people can. */
export const press = (page: Page, name: Name, role?: Role): Promise<void> =>
  onTop(page, name, role).click();

/** Waits until people can read it. */
export const sees = (page: Page, text: Name): Promise<void> =>
  page.getByText(text).locator('visible=true').last().waitFor();

/** Writes into the field with this label, in place of what stands there. */
export const fill = (page: Page, label: Name, text: string): Promise<void> =>
  page.getByLabel(label).locator('visible=true').last().fill(text);

/** Something to eat lies in a basket of home delivery: of Deniz, or of whoever else is named. */
export const fillBasket = (
  backend: Backend,
  owner: { userId: string } | { deviceId: string } = { userId: '1' },
) =>
  backend.handle({
    method: 'POST',
    path: '_test/basket',
    headers: {},
    origin: '',
    body: JSON.stringify({ ...owner, channel: 'Delivery' }),
  });

/** Runs in the page before the app's code, which then lives at another time. */
function setClock(ahead: number) {
  const { now } = Date;
  Date.now = () => now() + ahead;
  window.Date = new Proxy(Date, {
    construct: (target, given, owner) =>
      Reflect.construct(target, given.length > 0 ? given : [target.now()], owner),
  });
}

/** Runs in the page before the app's code. */
function leaveTraces({ tokens, isFirst, feed = {}, device }: Omit<Past, 'ahead'>) {
  Object.assign(window, { feed });
  if (localStorage.getItem('InstallationId')) return;
  localStorage.setItem('InstallationId', device);
  if (!isFirst) localStorage.setItem('mmkv.default\\isShowedOnboarding', 'true');
  if (!tokens) return;
  localStorage.setItem('mmkv.default\\IsLoggedIn', 'true');
  sessionStorage.setItem('Token', tokens.token);
  sessionStorage.setItem('RefreshToken', tokens.refreshToken);
}
