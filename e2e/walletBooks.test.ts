import type { Page } from '@playwright/test';

import type { Backend } from '../backend/createBackend';
import { walletMoves } from '../test/books';
import { KIZILAY } from '../test/places';
import { answerBank, bankButton } from './bank';
import { tap } from './finger';
import { expect, happen, test } from './journey';
import { fillBasket, openScreen, press, sees } from './phone';

test.use({ geolocation: KIZILAY });

const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';
const PAY = 'pay/api/v1/payment/pay-by-tr-qr';
const TOP_UP = 'pay/api/v1/payment/pay-topup';

const goBack = (page: Page) => page.keyboard.press('Escape');

/** Presses while the history is not to be had, and has gone back when it comes. */
async function leaveWhileSlow(page: Page, backend: Backend, act: () => Promise<unknown>) {
  const letGo = backend.faults.hold(HISTORY, { times: 9 });
  await act();
  await goBack(page);
  letGo();
}

test('the books hold what people wanted to send, and nothing else', async ({
  page,
  launch,
  backend,
}) => {
  const moved = walletMoves(backend);
  await launch({ user: '1', screen: ['WalletIntraMoney'] });
  await page.getByRole('textbox', { name: /Telefon Numarası/ }).fill('5554445566');
  await page.getByLabel(/Tutar Gir/).fill('100');
  const send = page.getByRole('button', { name: 'Gönder', exact: true }).locator('visible=true');
  for (const pause of [80, 300, 700, 1000]) {
    await tap(page, send, [pause]);
    await sees(page, 'Ekin Şahin (5554445566)');
    await goBack(page);
  }
  await press(page, 'Gönder');
  await sees(page, 'Ekin Şahin (5554445566)');
  await leaveWhileSlow(page, backend, () => press(page, 'Onayla ve Gönder'));

  // A silent history holds nothing up, and a lost answer is looked into.
  await press(page, 'Gönder');
  await sees(page, 'Ekin Şahin (5554445566)');
  const letGo = backend.faults.hold(HISTORY);
  await press(page, 'Onayla ve Gönder');
  await sees(page, 'Başarıyla Gönderildi');
  letGo();
  // The filled form has gone with the money.
  await goBack(page);
  await expect(page.getByRole('button', { name: /Gönder/ }).locator('visible=true')).toHaveCount(0);

  await openScreen(page, 'WalletMoneyDemand', { phoneNumber: '+905554445566', amount: '30' });
  backend.faults.add({ path: TRANSFER, loseAnswer: true });
  await press(page, 'Onayla');
  await sees(page, 'Para Başarıyla Gönderildi!');
  expect(moved()).toEqual([-100, -30]);
});

test('the books hold what people wanted to pay at the till, and nothing else', async ({
  page,
  launch,
  backend,
}) => {
  const moved = walletMoves(backend);
  const camera = page.getByTestId('camera').locator('visible=true');
  const hold = async (code: string) => {
    await camera.waitFor();
    for (let report = 0; report < 3; report += 1) await happen(page, 'codeInView', code);
  };
  const openScanner = async () => {
    await openScreen(page, 'WalletMainTab', { screen: 'WalletPayWithQr' });
    await page.getByText('QR Okut').locator('visible=true').click();
  };

  await launch({ user: '1', screen: ['Settings'] });
  await openScanner();
  await camera.waitFor();
  await leaveWhileSlow(page, backend, () => hold('till:cash:40'));
  await openScreen(page, 'Settings');

  await openScanner();
  backend.faults.add({ path: PAY, loseAnswer: true });
  await hold('till:app:50');
  await sees(page, 'İşlem Gerçekleşti!');
  await press(page, "Veskopay Cüzdan'a Git");
  await sees(page, 'Cüzdan Bakiyem');
  await press(page, 'QR ile Öde', 'menuitem');
  await hold('till:app:50');
  await hold('till:next:60');
  await sees(page, 'İşlem Gerçekleşti!');
  expect(moved()).toEqual([-50, -60]);
});

test('the books hold what people wanted to load, and nothing else', async ({
  page,
  launch,
  backend,
}) => {
  const moved = walletMoves(backend);
  const load = async (amount: string) => {
    await press(page, `${amount} TL`, 'radio');
    await press(page, 'Para Yükle');
  };
  await launch({ user: '1', screen: ['Settings'] });
  await openScreen(page, 'WalletTopUp');
  await leaveWhileSlow(page, backend, () => load('500'));

  await openScreen(page, 'WalletTopUp');
  await load('250');
  await bankButton(page).waitFor();
  await goBack(page);
  await load('150');
  // The answer after the bank's page is the one to lose.
  await bankButton(page).waitFor();
  backend.faults.add({ path: TOP_UP, loseAnswer: true });
  await answerBank(page);
  await sees(page, /^150,00 TL .* Yüklendi/);
  expect(moved()).toEqual([150]);
});

test('a transfer that ends late leaves people at their bank for an order, and is told after both', async ({
  page,
  launch,
  backend,
}) => {
  const moved = walletMoves(backend);
  const orders = () => backend.world.orders.of('1').length;
  const before = orders();
  await launch({ user: '1' });
  await sees(page, 'Bugün canın ne çekiyor?');
  await openScreen(page, 'WalletIntraSummary', {
    values: { amount: 100, phoneNumber: '5554445566' },
  });
  const letGo = backend.faults.hold(TRANSFER);
  const isSent = page.waitForRequest(`**/${TRANSFER}`);
  await press(page, 'Onayla ve Gönder');
  await isSent;

  await fillBasket(backend);
  await openScreen(page, 'Checkout');
  await press(page, 'Seç/Değiştir');
  await press(page, /^Maaş kartım/, 'radio');
  await press(page, 'Seçimi Uygula');
  await press(page, 'Siparişi Oluştur');
  await bankButton(page).waitFor();
  const isAnswered = page.waitForResponse(`**/${TRANSFER}`);
  letGo();
  await isAnswered;
  await answerBank(page);
  await sees(page, '🚀 Siparişin Alındı');
  await press(page, 'Siparişlerime Git');
  await sees(page, 'Başarıyla Gönderildi');
  expect([moved(), orders() - before]).toEqual([[-100], 1]);
});
