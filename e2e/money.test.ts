import type { Page } from '@playwright/test';

import type { Backend } from '../backend/createBackend';
import { toLira, userAccount } from '../backend/wallet/ledger';
import { KIZILAY } from '../test/places';
import { answerBank, bankButton } from './bank';
import { expect, test } from './journey';
import { fillBasket, onTop, openScreen, press, sees } from './phone';

test.use({ geolocation: KIZILAY });

/** Of Deniz, in lira. */
const balance = ({ world }: Backend) => toLira(world.ledger.balance('Wallet', userAccount('1')));

async function typeCard(page: Page, number: string, { isSaved }: { isSaved: boolean }) {
  await page.getByLabel('Kart Üzerindeki Adın Soyadın').fill('Ada Işık');
  await page.getByLabel('Kart Numaran').pressSequentially(number);
  await page.getByLabel('Son Kullanma Tarihi').pressSequentially('1290');
  await page.getByLabel('CVV', { exact: true }).fill('012');
  if (!isSaved) await page.getByRole('checkbox').locator('visible=true').last().click();
  await press(page, 'Kartı Ekle');
}

/** Calls arrive, but their answers wait, and are lost in the end. */
async function loseAnswers(page: Page, path: string) {
  let count = 0;
  let lose = () => {};
  const areLost = new Promise<void>((resolve) => (lose = resolve));
  await page.route(`**/${path}`, async (route) => {
    count += 1;
    await route.fetch();
    await areLost;
    await route.abort();
  });
  return { asked: () => count, lose };
}

test('the wallet is loaded on the way to an order, once each time, whatever happens', async ({
  page,
  launch,
  backend,
}) => {
  await fillBasket(backend, { userId: '1' });
  await launch({ user: '1', screen: ['Checkout'] });
  await press(page, 'Seç/Değiştir');
  await sees(page, '1.250,00 TL');

  await press(page, 'Para Yükle');
  await press(page, /1111$/);
  await press(page, 'Yeni Kart Ekle');
  await typeCard(page, '30569309025904', { isSaved: false });
  await sees(page, 'Ada Işık **** 5904');
  await press(page, '250 TL', 'radio');
  await press(page, 'Para Yükle');
  // This bank's page says five times that it is done.
  await bankButton(page).evaluate((confirm: HTMLElement) => {
    const phone = Reflect.get(window, 'ReactNativeWebView');
    const post = phone.postMessage;
    phone.postMessage = (message: string) => [1, 2, 3, 4, 5].forEach(() => post(message));
    confirm.click();
  });
  await sees(page, /^250,00 TL .* Yüklendi/);
  await page.keyboard.press('Escape');
  await sees(page, '1.500,00 TL');

  await press(page, 'Para Yükle');
  await press(page, '150 TL', 'radio');
  await press(page, 'Para Yükle');
  await expect(bankButton(page)).toBeVisible();
  const { asked, lose } = await loseAnswers(page, 'pay/api/v1/payment/pay-topup');
  await answerBank(page);
  await expect.poll(() => balance(backend)).toBe(1650);
  await page.keyboard.press('Escape');
  await press(page, 'Para Yükle');
  lose();
  await sees(page, /^150,00 TL .* Yüklendi/);
  await press(page, 'Cüzdana Dön');
  await sees(page, '1.650,00 TL');
  expect(asked()).toBe(1);
});

test('a card is saved once its bank agrees, and pays an order without being saved', async ({
  page,
  launch,
  backend,
}) => {
  const cards = () => backend.world.wallets.find('4')?.cards.length;
  await fillBasket(backend, { userId: '4' });
  await launch({ user: '4', screen: ['Checkout'] });
  await press(page, 'Seç/Değiştir');

  await press(page, 'Kredi / Banka Kartı Online');
  await typeCard(page, '371449635398431', { isSaved: true });
  await answerBank(page, 'Reddet');
  await sees(page, 'Beklenmeyen bir hata oluştu.');
  expect(cards()).toBe(0);
  await answerBank(page);
  await sees(page, /3714\*+31/);
  expect(cards()).toBe(1);

  await press(page, 'Kredi / Banka Kartı Online');
  await typeCard(page, '371449635398431', { isSaved: true });
  await sees(page, 'Bu kart zaten kayıtlı.');
  await page.getByRole('checkbox').locator('visible=true').last().click();
  await press(page, 'Kartı Ekle');
  await sees(page, 'Eklenen Kredi Kartım');
  await press(page, 'Seçimi Uygula');
  await press(page, 'Siparişi Oluştur');
  await answerBank(page);
  await sees(page, 'Siparişin Alındı');
  expect(cards()).toBe(1);
});

test('the wallet has a card that obeys, and fills itself when an order empties it', async ({
  page,
  launch,
  backend,
}) => {
  const wallet = backend.world.wallets.open('1');
  await launch({ user: '1', screen: ['WalletMainTab', { screen: 'WalletMyCards' }] });
  await press(page, 'Sanal Kart Oluştur');
  await press(page, 'Kartımı Oluştur');
  await press(page, /^Veskopay Sanal Kart/);
  await press(page, /^Harcama Limiti/);
  await page.getByLabel('Tutarı Kendin Belirle').fill('250');
  await press(page, 'Onayla');
  await expect(onTop(page, /^Harcama Limiti/)).toContainText('250,00 TL');
  await press(page, 'Kart Durumu', 'switch');
  await expect(page.getByRole('switch', { name: 'Kart Durumu' })).not.toBeChecked();
  expect(wallet.virtualCard).toMatchObject({ monthlyMaxAmount: 250, isActive: false });

  await openScreen(page, 'WalletMainTab', { screen: 'WalletHome' });
  await press(page, 'Yükle');
  await press(page, 'Otomatik Talimat ile');
  await press(page, /^Otomatik Talimat Oluştur/);
  await page.getByLabel('Tutar Belirle').first().fill('1200');
  await page.getByLabel('Tutar Belirle').last().fill('300');
  await press(page, 'Onayla');
  await sees(page, '1.200,00 TL altında 300,00 TL yükle');

  await fillBasket(backend, { userId: '1' });
  await openScreen(page, 'Checkout');
  await sees(page, 'Veskopay Cüzdanım');
  await press(page, 'Siparişi Oluştur');
  await sees(page, 'Siparişin Alındı');
  expect(balance(backend)).toBe(1250 - 330 + 300);
});
