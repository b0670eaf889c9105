import type { Page } from '@playwright/test';

import { BATIKENT, KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { press } from './phone';
import { readJumps, watchJumps } from './stillness';

test.describe('where nobody delivers', () => {
  test.use({ geolocation: BATIKENT });

  test('people are led to another place, and find its restaurants', async ({ page, launch }) => {
    await launch();
    await press(page, /^Dorvel/);
    const notice = page.getByText(/^Yeni lezzetler yakında burada/);
    await expect(notice).toBeVisible();

    await press(page, 'Yeni Adres Seç');
    await page.getByText('İl, ilçe veya sokağını ara').locator('visible=true').click();
    await page.getByPlaceholder('İl, ilçe veya sokağını ara').fill('Karanfil');
    await page.getByText(/^Karanfil Sokak, Kızılay/).click();
    await press(page, 'Konumu Onayla');
    await expect(page.getByText(/^Tüm Restoranlar/)).toBeVisible();
    await expect(notice).toBeHidden();
  });
});

for (const user of [undefined, '3']) {
  test(`a phone that takes long to find itself leads to the home, not to the map (${user ?? 'guest'})`, async ({
    page,
    launch,
  }) => {
    await page.addInitScript((coords) => {
      const getCurrentPosition = (found: PositionCallback) =>
        void setTimeout(() => found({ coords } as GeolocationPosition), 12_000);
      Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition } });
    }, KIZILAY);
    await launch({ user });
    await expect(page.getByTestId('splash')).toBeHidden();
    await press(page, /^Dorvel/);
    await expect(page.getByTestId('loading')).toBeVisible();
    await expect(page.getByText(/^Tüm Restoranlar/)).toBeAttached();
  });
}

test.describe('with slow answers', () => {
  test.use({ geolocation: KIZILAY });

  for (const delay of [300, 1000]) {
    test(`the home stands still once it can be pressed, after ${delay} ms each`, async ({
      page,
      launch,
      backend,
    }) => {
      await launch({ user: '1' });
      await expect(page.getByTestId('splash')).toBeHidden();
      await watchJumps(page);
      for (const path of ['mv/', 'pay/']) backend.faults.add({ path, delay, times: 999 });

      await press(page, /^Dorvel/);
      await expect(page.getByText(/^Tüm Restoranlar/)).toBeAttached();
      await expect(page.getByTestId('loading')).toBeHidden();
      await page.waitForLoadState('networkidle');
      expect(await readJumps(page)).toEqual([]);
    });
  }

  test('the start page stands still when the running orders come last', async ({
    page,
    launch,
    backend,
  }) => {
    backend.faults.add({ path: 'mv/merchant/api/v1/orders', delay: 2000, times: 9 });
    await launch({ user: '1' });
    await expect(page.getByTestId('splash')).toBeHidden();
    await watchJumps(page);
    await expect(page.getByText('Siparişin Alındı').first()).toBeVisible();
    await expect(page.getByText('Popüler Restoranlar')).toBeVisible();
    await page.waitForLoadState('networkidle');
    expect(await readJumps(page)).toEqual([]);
  });

  test('a stamp card that never comes keeps nobody from the home', async ({
    page,
    launch,
    backend,
  }) => {
    await launch({ user: '1' });
    const letGo = backend.faults.hold('mv/merchant/api/v1/gamification/get-user-gamifications');
    await press(page, /^Dorvel/);
    await page.getByText('Bugün ne yemek istersin?').click();
    await expect(page.getByRole('textbox')).toBeVisible();
    letGo();
  });
});

test.describe('with a connection that fails', () => {
  test.use({ geolocation: KIZILAY });

  /** Waits until the pull has ended. */
  async function pull(page: Page) {
    const spinner = page.getByTestId('refreshing');
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, -150);
    await expect(spinner).toBeVisible();
    await expect(spinner).toBeHidden();
    await expect(page.getByTestId('loading')).toBeHidden();
  }

  test('a pull takes nothing away from start and home', async ({ page, launch, backend }) => {
    const failing = () =>
      backend.faults.add({ path: 'mv/merchant', delay: 500, hangUp: true, times: 50 });
    const restaurant = page.getByText('Tombul Burger Kızılay').locator('visible=true').first();
    await launch({ user: '1' });
    await expect(restaurant).toBeAttached();
    await expect(page.getByTestId('splash')).toBeHidden();

    failing();
    await pull(page);
    await expect(restaurant).toBeAttached();

    backend.faults.clear();
    await press(page, /Pikaro.*gel al/);
    await press(page, 'Hayır, Değilim');
    await expect(page.getByTestId('bottom-sheet')).toBeHidden();
    await expect(page.getByText(/^Tüm Restoranlar/)).toBeAttached();
    failing();
    await pull(page);
    await expect(page.getByText(/^Tüm Restoranlar/)).toBeAttached();
  });
});
