import type { Page } from '@playwright/test';

import { answerBank } from './bank';
import { expect, test } from './journey';
import { fillBasket, press } from './phone';

const isPlaced = (page: Page) => expect(page.getByText('🚀 Siparişin Alındı')).toBeVisible();

test.beforeEach(async ({ page, launch, backend }) => {
  await fillBasket(backend);
  await launch({ user: '1', screen: ['Checkout'] });
  await press(page, 'Seç/Değiştir');
});

test('the card network’s wallet is linked by a code, and pays by way of the bank', async ({
  page,
}) => {
  await press(page, 'MasterPass Hesabını Etkinleştir');
  await press(page, 'Etkinleştir');
  await page.getByLabel('Doğrulama Kodu').fill('123456');
  await press(page, 'Onayla');
  await press(page, /^Güvenli/, 'radio');
  await press(page, 'Seçimi Uygula');
  await press(page, 'Siparişi Oluştur');
  await answerBank(page);
  await isPlaced(page);
});

test('a new meal card pays with a code, from one of its wallets', async ({ page }) => {
  await press(page, 'Yemek Kartları (Online)');
  await press(page, 'Metropol Online');
  await page.getByLabel('Kart Numaran').fill('1234567890123456');
  await press(page, 'Devam Et');
  await press(page, 'Siparişi Oluştur');
  await page.getByLabel(/1\/5$/).fill('12345');
  await press(page, /Hediye/, 'radio');
  await press(page, 'Onayla');
  await isPlaced(page);
});

test('a meal card pays on its provider’s page', async ({ page }) => {
  await press(page, 'Yemek Kartları (Online)');
  await press(page, 'Multinet Online');
  await press(page, 'Siparişi Oluştur');
  await answerBank(page);
  await isPlaced(page);
});
