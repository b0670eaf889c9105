import type { Page } from '@playwright/test';

import { KIZILAY } from '../test/places';
import { answerBank, bankButton } from './bank';
import { expect, test } from './journey';
import { openScreen, press, sees } from './phone';
import { readJumps, watchJumps } from './stillness';

test.use({ geolocation: KIZILAY });

/** From the restaurant's page to the checkout. */
async function goToCheckout(page: Page, channel: 'Delivery' | 'Pickup') {
  const salesChannelId = { Delivery: '10', Pickup: '20' }[channel];
  const store = { storeId: 'tombul-burger-kizilay', salesChannelId };
  await openScreen(page, 'RestaurantDetail', store, channel);
  await press(page, /^Soğan Halkası/);
  await press(page, /Sepete Ekle/);
  await press(page, /Sepete Git/);
  await press(page, 'Devam Et');
}

test.describe('on a phone that still has the time of Tokyo', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('Deniz orders for now, for tomorrow at noon, and to take away', async ({
    page,
    launch,
    backend,
  }) => {
    const order = async () => {
      await press(page, 'Siparişi Oluştur');
      await sees(page, 'Siparişin Alındı');
      await press(page, 'Ana Sayfaya Dön');
      return backend.world.orders.of('1')[0];
    };
    await launch({ user: '1' });
    await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();

    await goToCheckout(page, 'Delivery');
    expect(await order()).toMatchObject({ channel: 'Delivery', scheduledFor: undefined });

    await goToCheckout(page, 'Delivery');
    await press(page, 'İleri Tarihte Gelsin', 'radio');
    await press(page, 'Yarın', 'radio');
    await press(page, '12:00', 'radio');
    await press(page, 'Onayla');
    await expect(page.getByText(/yarın saat 12:00/)).toBeVisible();
    expect((await order())?.scheduledFor).toMatch(/T12:00:00.000Z$/);

    await goToCheckout(page, 'Pickup');
    await press(page, 'Paketimi Restorandan Alacağım', 'radio');
    expect(await order()).toMatchObject({ channel: 'Pickup', orderMode: 1 });
  });
});

test('an order by card ends once, whatever happens at the bank and after it', async ({
  page,
  launch,
  backend,
}) => {
  const orders = () => backend.world.orders.of('1').length;
  const before = orders();
  await launch({ user: '1' });
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  await goToCheckout(page, 'Delivery');
  await press(page, 'Seç/Değiştir');
  await page.getByText(/Maaş kartım/).click();
  await press(page, 'Seçimi Uygula');

  await press(page, 'Siparişi Oluştur');
  await answerBank(page, 'Reddet');
  await expect(page.getByText('Siparişiniz Tamamlanmadı!')).toBeVisible();
  await press(page, 'Ödemeye Geri Dön');

  await press(page, 'Siparişi Oluştur');
  await expect(bankButton(page)).toBeVisible();
  await press(page, 'Geri');
  expect(orders()).toBe(before);

  await press(page, 'Siparişi Oluştur');
  await expect(bankButton(page)).toBeVisible();
  backend.faults.add({ path: 'mv/merchant/api/v1/orders/add-order', loseAnswer: true });
  await answerBank(page);
  await sees(page, 'Siparişin Alındı');
  await expect(page.getByRole('heading', { name: 'Siparişlerim', exact: true })).toBeVisible();
  expect(orders()).toBe(before + 1);
});

test('the ways to pay stand still once they can be pressed, however late the cards are', async ({
  page,
  launch,
  backend,
}) => {
  await launch({ user: '1' });
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  backend.faults.add({ path: 'pay/api/v1/credit-card/list', delay: 1500 });
  await goToCheckout(page, 'Delivery');
  await watchJumps(page);
  await press(page, 'Seç/Değiştir');
  await expect(page.getByText(/Maaş kartım/)).toBeVisible();
  await expect(page.getByTestId('loading')).toBeHidden();
  expect(await readJumps(page)).toEqual([]);
});
