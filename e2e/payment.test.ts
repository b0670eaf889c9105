import type { Page } from '@playwright/test';

import { answerBank } from './bank';
import { expect, test } from './journey';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();

const isPlaced = (page: Page) => expect(page.getByText('🚀 Siparişin Alındı')).toBeVisible();

test.beforeEach(async ({ page, launch, backend }) => {
  const body = JSON.stringify({ userId: '1', channel: 'Delivery' });
  await backend.handle({ method: 'POST', path: '_test/basket', headers: {}, body, origin: '' });
  await launch({ user: '1', screen: ['Checkout'] });
  await button(page, 'Seç/Değiştir').click();
});

test('the card network’s wallet is linked by a code, and pays by way of the bank', async ({
  page,
}) => {
  await button(page, 'MasterPass Hesabını Etkinleştir').click();
  await button(page, 'Etkinleştir').click();
  await page.getByLabel('Doğrulama Kodu').fill('123456');
  await button(page, 'Onayla').click();
  await page.getByRole('radio', { name: /^Güvenli/ }).click();
  await button(page, 'Seçimi Uygula').click();
  await button(page, 'Siparişi Oluştur').click();
  await answerBank(page);
  await isPlaced(page);
});

test('a new meal card pays with a code, from one of its wallets', async ({ page }) => {
  await button(page, 'Yemek Kartları (Online)').click();
  await button(page, 'Metropol Online').click();
  await page.getByLabel('Kart Numaran').fill('1234567890123456');
  await button(page, 'Devam Et').click();
  await button(page, 'Siparişi Oluştur').click();
  await page.getByLabel(/1\/5$/).fill('12345');
  await page.getByRole('radio', { name: /Hediye/ }).click();
  await button(page, 'Onayla').click();
  await isPlaced(page);
});

test('a meal card pays on its provider’s page', async ({ page }) => {
  await button(page, 'Yemek Kartları (Online)').click();
  await button(page, 'Multinet Online').click();
  await button(page, 'Siparişi Oluştur').click();
  await answerBank(page);
  await isPlaced(page);
});
