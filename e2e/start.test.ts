import { type Page } from '@playwright/test';

import { expect, test } from './journey';
import { press } from './phone';

const startRoute = (page: Page) => page.getByText('Bugün canın ne çekiyor?');

test('the first launch of a guest leads from the introduction to the tabs', async ({
  page,
  launch,
}) => {
  await launch({ isFirst: true });
  await press(page, 'Devam Et');
  await expect(page.getByText('Fırsatları Kaçırma!')).toBeInViewport();
  await press(page, 'Devam Et');

  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(startRoute(page)).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await press(page, /^Dorvel/);
  await expect(page.getByRole('menuitem', { name: 'Ana Sayfa' })).toBeVisible();

  await page.reload();
  await expect(startRoute(page)).toBeVisible();
});

test('a user whose session has ended comes back as a guest', async ({ page, backend, launch }) => {
  await launch({ user: '1' });
  await expect(startRoute(page)).toBeVisible();

  backend.world.sessions.expireAll();
  await page.reload();
  await expect(startRoute(page)).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await press(page, /^Dorvel/);
  await press(page, 'Siparişlerim', 'menuitem');
  await expect(page.getByText('Üye Ol veya Giriş Yap')).toBeVisible();
});

test('a closed service keeps everybody out and says why', async ({ page, backend, launch }) => {
  const popupInformation = { header: 'Kısa bir mola', content: 'Birazdan buradayız.' };
  backend.world.tenant.serverStatus = { moveOnNextStep: false, popupInformation };
  await launch();
  await expect(page.getByText('Kısa bir mola')).toBeVisible();
  await expect(page.getByText('Birazdan buradayız.')).toBeVisible();
});

test('a service that says late that it is closed takes everything down', async ({
  page,
  backend,
  launch,
}) => {
  const popupInformation = { header: 'Kısa bir mola', content: 'Birazdan buradayız.' };
  backend.world.tenant.serverStatus = { moveOnNextStep: false, popupInformation };
  backend.faults.add({ path: 'mv/merchant/api/v1/server-status', delay: 12_000 });
  await launch();
  await expect(page.getByTestId('splash')).toBeHidden();
  // F2 stands for a shake, which opens the developers' sheet.
  await page.keyboard.press('F2');
  const sheet = page.getByPlaceholder('Search');
  await expect(sheet).toBeVisible();
  await expect(page.getByText('Kısa bir mola')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a required update cannot be passed, an optional one can', async ({ page, launch }) => {
  await launch({ feed: { remoteFlags: { update_modal: true, is_update_required: true } } });
  const update = page.getByRole('button', { name: 'Güncelle' });
  await expect(update).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(1);
  await update.click();
  await expect(update).toBeVisible();

  await page.addInitScript(() => {
    Object.assign(window, { feed: { remoteFlags: { update_modal: true } } });
  });
  await page.reload();
  await press(page, 'Şimdi Değil');
  await expect(startRoute(page)).toBeVisible();
});

test('without its channels the app says so, and starts when asked again', async ({
  page,
  backend,
  launch,
}) => {
  backend.faults.add({ path: 'mv/merchant/api/v1/v2/tenant/sales-channels', status: 500 });
  await launch();
  await expect(page.getByText('Beklenmeyen bir hata oluştu')).toBeVisible();
  await press(page, 'Tekrar Dene');
  await expect(startRoute(page)).toBeVisible();
});

test('a start without a connection waits for the user to try again', async ({ page, launch }) => {
  await page.addInitScript(() => {
    const isOnline = () => sessionStorage.getItem('online') !== null;
    Object.defineProperty(navigator, 'onLine', { get: isOnline });
  });
  await page.route(/\/(mv|pay)\//, (route) => route.abort());
  await launch();
  await expect(page.getByText('İnternet Bağlantısı Yok')).toBeVisible();

  await page.unroute(/\/(mv|pay)\//);
  await page.evaluate(() => sessionStorage.setItem('online', 'yes'));
  await press(page, 'Tekrar Dene');
  await expect(startRoute(page)).toBeVisible();
});

test('a lost connection covers the page until it is back', async ({ page, context, launch }) => {
  await launch();
  await expect(startRoute(page)).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();

  await context.setOffline(true);
  await expect(page.getByRole('button', { name: 'Tekrar Dene' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Tekrar Dene' })).toBeHidden();
  await expect(startRoute(page)).toBeVisible();
});

test('a silent token service keeps no user from the start page', async ({
  page,
  launch,
  backend,
}) => {
  backend.faults.add({ path: 'mv/user/api/v1/auth/refresh-token', delay: 25_000 });
  await launch({ user: '1' });
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByTestId('splash')).toBeHidden();
});
