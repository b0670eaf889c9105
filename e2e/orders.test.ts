import type { Page } from '@playwright/test';

import { OrderStatusCodeEnum as Status } from '../src/services/enums/orderEnums';
import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { onTop, openScreen, press } from './phone';

test.use({ geolocation: KIZILAY });

/** Of all orders that a list shows, the newest stands first. */
const pressNewest = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).locator('visible=true').first().click();

/** From the page of a product to the list of orders. */
async function order(page: Page) {
  await press(page, /Sepete Ekle/);
  await press(page, /Sepete Git/);
  await press(page, 'Devam Et');
  await press(page, 'Siparişi Oluştur');
  await press(page, 'Siparişlerime Git');
}

test('Deniz orders, watches the courier come, rates the meal and has it again', async ({
  page,
  launch,
  backend,
}) => {
  // The app looks for the courier every five seconds.
  test.slow();
  const { orders } = backend.world;
  await launch({ user: '1' });
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  const store = { storeId: 'tombul-burger-kizilay', salesChannelId: '10' };
  await openScreen(page, 'RestaurantDetail', store);
  await page.getByText('Soğan Halkası').locator('visible=true').first().click();
  await order(page);

  const [placed] = orders.of('1');
  if (!placed) throw new Error('Nothing was ordered.');
  await pressNewest(page, /^Siparişin Alındı/);
  await expect(page.getByText(/Sipariş Saati/)).toBeVisible();
  await press(page, 'Kapat');

  orders.move(placed, Status.OrderOnTheWay);
  await openScreen(page, 'CourierTracking', { orderId: placed.orderId });
  await expect(page.getByText('Kurye Yola Çıktı')).toBeVisible();
  // Each look moves the courier on. The last ones are left to the app.
  for (let looks = 0; looks < 5; looks += 1) orders.lookForCourier(placed);
  await expect(page.getByText('Kurye Adreste')).toBeVisible();
  await expect(onTop(page, 'Siparişi Tekrarla')).toBeVisible();

  // The order takes the courier's place, and the tabs take the order's.
  await press(page, 'Geri');
  await pressNewest(page, 'Değerlendir');
  for (const question of ['Servis', 'Lezzet', 'Teslimat']) {
    await press(page, `${question} 5`, 'radio');
  }
  await pressNewest(page, 'Değerlendir');
  await expect(onTop(page, 'Puanlamanı Gör')).toBeVisible();
  expect(placed.rating?.pointInfoV2Detail).toHaveLength(3);

  await pressNewest(page, 'Tekrarla');
  await expect(onTop(page, 'Devam Et')).toBeVisible();
  await expect(page.getByText('Soğan Halkası').locator('visible=true').first()).toBeVisible();
});

test('what Deniz orders after a look at a meal at the restaurant is brought home', async ({
  page,
  launch,
  backend,
}) => {
  const { orders, clock } = backend.world;
  const atRestaurant = orders.of('1').find(({ channel }) => channel === 'QR');
  Object.assign(atRestaurant ?? {}, { placedAt: clock.now() - 2 * 3_600_000 });
  await launch({ user: '1' });
  await press(page, /^Tombul Burger Kavaklıdere Hamburger/);
  await expect(page.getByText('Sipariş Detayı').locator('visible=true').first()).toBeVisible();
  await press(page, /^Tombul Burger Kavaklıdere/);
  await press(page, /^Hamburger/);
  await order(page);

  expect(orders.of('1')[0]).toMatchObject({ channel: 'Delivery', address: { name: 'Ev' } });
  await expect(onTop(page, /^Siparişin Alındı Tombul Burger Kavaklıdere/)).toBeVisible();
});
