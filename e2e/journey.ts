import { test as base, type Page } from '@playwright/test';

import { type Backend, createBackend } from '../backend/createBackend';
import { serve } from '../backend/server';
import { APP_FOLDER } from '../scripts/browserApp';
import { openScreen, prepare } from './phone';

interface Start {
  /** A test user's id; without one, a guest. */
  user?: string;
  /** What the page's address says behind the "/", as when a link opened the app. */
  link?: string;
  /** The name of a screen to begin on, with its parameters. */
  screen?: [name: string, parameters?: object];
  /** The first launch of all, which begins with the introduction. */
  isFirst?: boolean;
  /** Values for the browser's stand-ins of outside services. */
  feed?: Record<string, unknown>;
}

interface Options {
  /** When the journey begins, for the back end and the page alike. Without it, now. */
  startsAt: string | undefined;
}

interface Journey {
  /** A back end for this journey alone, whose world the test may read and change. */
  backend: Backend;
  /** Opens the app. */
  launch: (start?: Start) => Promise<void>;
}

const DEVICE = 'journey-phone';

/** A journey through the built app, in a page of its own against a back end of its own. */
export const test = base.extend<Journey & Options>({
  startsAt: [process.env.JOURNEYS_START, { option: true }],
  geolocation: { latitude: 40.9903, longitude: 29.0291 },

  backend: async ({ startsAt }, use) =>
    use(createBackend({ now: startsAt ? new Date(startsAt) : undefined })),

  baseURL: async ({ backend }, use) => {
    const server = await serve(backend, { app: APP_FOLDER });
    await use(server.origin);
    await server.close();
  },

  launch: async ({ page, backend }, use) =>
    use(async ({ user, link = '', screen, isFirst, feed } = {}) => {
      const tokens = user ? backend.world.sessions.openUser(user, DEVICE) : undefined;
      const ahead = backend.world.clock.now() - Date.now();
      await prepare(page, { tokens, isFirst, feed, ahead, device: DEVICE });
      await page.goto(`/${link}`);
      if (screen) await openScreen(page, ...screen);
    }),
});

/** Something happens to a stand-in: a link is opened, a notification tapped. */
export const happen = (page: Page, name: string, detail: unknown): Promise<void> =>
  page.evaluate(
    ([type, value]) => void window.dispatchEvent(new CustomEvent(String(type), { detail: value })),
    [name, detail],
  );

export { expect } from '@playwright/test';
