import { KIZILAY } from '../test/places';
import { expect, happen, test } from './journey';
import { fillBasket, press } from './phone';

const START = 'Bugün canın ne çekiyor?';

test.describe('a link that opens the app', () => {
  const cases = [
    { link: 'campaign-detail/1/Delivery', guest: 'Kampanyalar', user: 'Kampanyalar' },
    { link: 'home/Pickup', guest: 'Ana Sayfa', user: 'Ana Sayfa' },
    { link: 'settings/Delivery', guest: START, user: 'Ayarlar' },
    { link: 'login', guest: 'Üye Ol veya Giriş Yap', user: START },
    { link: 'nothing-like-that', guest: START, user: START },
  ];
  for (const { link, guest, user } of cases) {
    test(`leads a guest from ${link} to “${guest}”`, async ({ page, launch }) => {
      await launch({ link });
      await expect(page.getByText(guest).locator('visible=true').first()).toBeVisible();
    });
    test(`leads a user from ${link} to “${user}”`, async ({ page, launch }) => {
      await launch({ link, user: '1' });
      await expect(page.getByText(user).locator('visible=true').first()).toBeVisible();
    });
  }
});

test('a notification leads to its page, at the start and while the app runs', async ({
  page,
  launch,
}) => {
  await launch({ user: '1', feed: { launchMessageLink: 'morvanta://settings/Delivery' } });
  await expect(page.getByText('Ayarlar').first()).toBeVisible();

  await happen(page, 'messageTapped', 'morvanta://basket/Delivery');
  await expect(page.getByText('Sepetim').first()).toBeVisible();

  // What comes while somebody is busy must not take them away, unless it completes what they are doing.
  await happen(page, 'messageInForeground', 'morvanta://settings/Delivery');
  await happen(page, 'messageInForeground', 'morvanta://wallet-qr-order-complete/QR/12.5/7.5');
  await expect(page.getByText('Ayarlar').locator('visible=true')).toHaveCount(0);
});

test('a restaurant opens when the phone is found at last, though the link came before', async ({
  page,
  launch,
  backend,
}) => {
  // Umut has no address: orders go to where the phone is.
  const path = 'mv/merchant/api/v1/user-address/set-active-near-address';
  backend.faults.add({ path, delay: 7000, status: 500 });
  await launch({ user: '3', link: 'restaurant-detail?storeId=kozbasi-kofte-caferaga' });
  await expect(page.getByText(START)).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole('button', { name: 'Restoranda Ara' })).toBeVisible({
    timeout: 15_000,
  });
  await expect(page.getByText(START)).toBeHidden();
});

test.describe('a guest whose basket is in another town', () => {
  test.beforeEach(async ({ backend }) => {
    const deviceId = 'journey-phone';
    backend.world.addresses.setDevicePosition({ kind: 'guest', deviceId }, KIZILAY);
    await fillBasket(backend, { deviceId });
  });

  test('is asked about it above the page of a link', async ({ page, launch }) => {
    await launch({ link: 'home/Delivery' });
    await expect(page.getByText('Sepetinde Ürünler Var')).toBeVisible();
    await press(page, 'Onayla');
    await expect(page.getByText('Caferağa').locator('visible=true').first()).toBeVisible();
    await expect(page.getByRole('menuitem', { name: 'Ana Sayfa' })).toBeVisible();
  });

  test('is still asked when the link leads on only then', async ({ page, launch, backend }) => {
    const path = 'mv/user/api/v1/device-address/get-device-address';
    backend.faults.add({ path, delay: 9000 });
    await launch({ link: 'restaurant-detail?storeId=kozbasi-kofte-caferaga' });
    const question = page.getByText('Sepetinde Ürünler Var');
    await expect(question).toBeVisible();
    await expect(page.getByText('Közbaşı Köfte Caferağa').first()).toBeVisible();
    await expect(question).toBeVisible();
    await press(page, 'Vazgeç');
    await expect(question).toBeHidden();
    await expect(page.getByRole('button', { name: 'Restoranda Ara' })).toBeVisible();
  });
});

test('a look at another order costs nobody their basket', async ({ page, launch, backend }) => {
  await fillBasket(backend);
  await launch({ user: '1', screen: ['Checkout'] });
  const amount = page.getByText('330,00 TL').locator('visible=true').first();
  await expect(amount).toBeVisible();
  await happen(page, 'messageTapped', 'morvanta://order-detail/810004/Pickup');
  await expect(page.getByText('Siparişin Hazırlanıyor').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(amount).toBeVisible();
  await expect(page.getByRole('button', { name: 'Siparişi Oluştur' })).toBeVisible();
});

test('a question goes with the page that asked it', async ({ page, launch }) => {
  await launch({ user: '1', screen: ['EditAddress', { addressId: '101' }] });
  await press(page, 'Sil');
  const question = page.getByText('Adres silinecektir onaylıyor musun?');
  await expect(question).toBeVisible();
  await happen(page, 'messageTapped', 'morvanta://settings/Delivery');
  await expect(page.getByText('Ayarlar').first()).toBeVisible();
  await expect(question).toBeHidden();
});

test('going back closes a sheet, leaves a tab, and always ends at the start route', async ({
  page,
  launch,
}) => {
  await launch({ user: '1' });
  const back = () => page.keyboard.press('Escape');
  const tab = (name: string) => page.getByRole('menuitem', { name });
  const start = page.getByText(START);
  await expect(page.getByTestId('splash')).toBeHidden();
  await press(page, /^Dorvel/);
  // The phone is at none of the user's addresses.
  const question = page.getByText('Konumu Onaylayabilir Misin?');
  await expect(question).toBeVisible();
  await back();
  await expect(question).toBeHidden();
  await tab('Siparişlerim').click();

  // F2 stands for a shake, which opens the developers' sheet.
  await page.keyboard.press('F2');
  const sheet = page.getByPlaceholder('Search');
  await expect(sheet).toBeVisible();
  await back();
  await expect(sheet).toBeHidden();
  await expect(tab('Siparişlerim')).toHaveAttribute('aria-selected', 'true');

  await back();
  await expect(tab('Ana Sayfa')).toHaveAttribute('aria-selected', 'true');
  await back();
  await expect(start).toBeVisible();

  // The wallet takes the place of everything beneath it.
  await press(page, /^Dorvel/);
  await page.evaluate(() => {
    localStorage.setItem('mmkv.default\\isShowedWalletOnboarding', 'true');
  });
  await tab('Veskopay').click();
  await expect(page.getByRole('heading', { name: 'Veskopay Cüzdanım' })).toBeVisible();
  await expect(start).toHaveCount(0);
  await back();
  await expect(start).toBeVisible();
});
