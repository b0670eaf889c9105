import { expect, type Locator, type Page } from '@playwright/test';
import { setTimeout as sleep } from 'node:timers/promises';

/** The page's clock stands still at this time, or runs again. */
const setClock = (page: Page, time?: number) =>
  page.evaluate((now) => {
    const running = Reflect.get(Date, 'running') ?? Date.now;
    Object.assign(Date, { running, now: now === undefined ? running : () => now });
  }, time);

/**
 * A finger that comes down at one place again and again, after pauses in milliseconds. The page's clock counts exactly
 * these, however slow the machine is.
 */
export async function tap(page: Page, target: Locator, pauses: number[] = []) {
  await expect(target).toBeEnabled();
  // Whoever begins has looked at the page.
  await sleep(500);
  const place = await target.boundingBox();
  if (!place) throw new Error('Nothing to tap');
  let now = await page.evaluate(() => Date.now());
  for (const pause of [0, ...pauses]) {
    await sleep(pause);
    now += pause;
    await setClock(page, now);
    await page.touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2);
  }
  await sleep(200);
  await setClock(page);
}
