import type { Route } from '@playwright/test';

import { userAccount } from '../backend/wallet/ledger';
import { expect, happen, test } from './journey';
import { openScreen, press } from './phone';

const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';

test('money reaches a friend once, whatever happens on its way', async ({
  page,
  launch,
  backend,
}) => {
  const amount = page.getByLabel(/Tutar Gir/);
  const friendsMoney = () => backend.world.ledger.balance('Wallet', userAccount('2')) / 100;
  const before = friendsMoney();
  await launch({ user: '1', screen: ['WalletIntraContact'] });

  await page.getByText('Ekin Şahin').click();
  await amount.fill('2000');
  await expect(page.getByText('Tutar cüzdan bakiyenizden fazla olamaz')).toBeVisible();
  await amount.fill('100');
  await press(page, 'Gönder');

  // Whoever goes back meanwhile can open a second confirmation, but sends nothing from it.
  const onItsWay = new Promise<Route>((hold) => {
    void page.route(`**/${TRANSFER}`, hold, { times: 1 });
  });
  await press(page, 'Onayla ve Gönder');
  const transfer = await onItsWay;
  await page.keyboard.press('Escape');
  await press(page, 'Gönder');
  await press(page, 'Onayla ve Gönder');
  await transfer.continue();
  await expect(page.getByText('Başarıyla Gönderildi')).toBeVisible();
  expect(friendsMoney()).toBe(before + 100);
  await press(page, 'Cüzdana Git');

  await openScreen(page, 'WalletIntraMoney');
  await page.getByRole('textbox', { name: /Telefon Numarası/ }).fill('5554445566');
  await amount.fill('50');
  await press(page, 'Gönder');
  backend.faults.add({ path: TRANSFER, loseAnswer: true });
  await press(page, 'Onayla ve Gönder');
  await expect(page.getByText('Başarıyla Gönderildi')).toBeVisible();
  expect(friendsMoney()).toBe(before + 150);

  const openLink = (end: string) =>
    happen(page, 'messageTapped', `morvanta://wallet-money-demand/+905554445566/${end}`);
  const approve = page.getByRole('button', { name: 'Onayla', exact: true }).locator('visible=true');
  await openLink('100abc');
  await expect(page.getByText('Ekin Şahin (+905554445566)')).toBeVisible();
  await expect(approve).toBeDisabled();
  await openLink('30');
  await approve.click();
  await expect(page.getByText('Para Başarıyla Gönderildi!')).toBeVisible();
  expect(friendsMoney()).toBe(before + 180);
});

test('people pay at the till with their own code, and by scanning one', async ({
  page,
  launch,
  backend,
}) => {
  const { ledger, qrCodes } = backend.world;
  const money = () => ledger.balance('Wallet', userAccount('1')) / 100;
  const before = money();
  const payments: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('pay-by-tr-qr')) payments.push(request.postDataJSON().qrCode);
  });

  qrCodes.lifetime = 1000;
  await launch({ user: '1' });
  await page.getByText('Kod', { exact: true }).click();
  const code = page.getByTestId('qr-image');
  const first = await code.getAttribute('aria-label');
  qrCodes.lifetime = 180_000;
  await press(page, 'Tekrar QR Üret');
  await expect(code).not.toHaveAttribute('aria-label', String(first));

  const [, shown] = String(await code.getAttribute('aria-label')).split(':');
  const order = { code: shown, amount: 12.5, earned: 7.5 };
  const answer = await page.request.post('/_test/till-order', { data: order });
  await happen(page, 'messageInForeground', (await answer.json()).data.dynamicLink);
  await expect(page.getByText('Siparişin Onaylandı!')).toBeVisible();
  await expect(page.getByText('1237,50 TL').locator('visible=true')).toBeVisible();

  // The camera reports a code for as long as it is in view.
  const camera = page.getByTestId('camera').locator('visible=true');
  const hold = async (text: string) => {
    await expect(camera).toBeVisible();
    for (let report = 0; report < 5; report += 1) await happen(page, 'codeInView', text);
  };
  // A link's camera pays nothing before a press.
  await happen(page, 'messageTapped', 'morvanta://wallet-with-qr/Delivery/true');
  await hold('till:e2e:999.90');
  await expect(
    page.getByRole('button', { name: 'QR ile Öde' }).locator('visible=true'),
  ).toBeVisible();
  expect(payments).toEqual([]);
  await page.getByText('QR Üret').locator('visible=true').click();
  await page.getByText('QR Okut').locator('visible=true').click();
  await hold('till:e2e:40');
  await expect(page.getByText('İşlem Gerçekleşti!')).toBeVisible();
  await page.keyboard.press('Escape');
  await hold('till:e2e:40');
  await hold('refuse:311');
  await expect(page.getByText('Yetersiz Bakiye!')).toBeVisible();
  await page.getByRole('button', { name: "Veskopay Cüzdan'a Git" }).click();
  await expect(page.getByText('Cüzdan Bakiyem')).toBeVisible();
  expect(payments).toEqual(['till:e2e:40', 'refuse:311']);
  expect(money()).toBe(before - 52.5);
});

test('what was confirmed is sent also when the connection is gone for a moment', async ({
  page,
  context,
  launch,
  backend,
}) => {
  const friendsMoney = () => backend.world.ledger.balance('Wallet', userAccount('2')) / 100;
  const before = friendsMoney();
  await launch({ user: '1' });
  await openScreen(page, 'WalletIntraSummary', {
    values: { amount: 10, phoneNumber: '5554445566' },
  });
  const confirm = page.getByRole('button', { name: 'Onayla ve Gönder' });
  await expect(confirm).toBeEnabled();

  // The app looks at something else before it sends money.
  const asked = new Promise<Route>((hold) => {
    void page.route('**/pay/**', hold, { times: 1 });
  });
  await confirm.click();
  const question = await asked;
  await context.setOffline(true);
  await expect(page.getByText('İnternet Bağlantısı Yok')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('İnternet Bağlantısı Yok')).toBeHidden();
  await question.continue();

  await expect(page.getByText('Başarıyla Gönderildi')).toBeVisible();
  expect(friendsMoney()).toBe(before + 10);
});

test('nobody sends the same money again unasked after the app has ended in between', async ({
  page,
  launch,
  backend,
}) => {
  const friendsMoney = () => backend.world.ledger.balance('Wallet', userAccount('2')) / 100;
  const before = friendsMoney();
  const values = { amount: 100, phoneNumber: '5554445566' };
  const send = async () => {
    await openScreen(page, 'WalletIntraSummary', { values });
    await press(page, 'Onayla ve Gönder');
  };
  await launch({ user: '1' });
  backend.faults.add({ path: TRANSFER, answerDelay: 600_000 });
  await send();
  await expect.poll(friendsMoney).toBe(before + 100);
  await page.reload();

  await send();
  await press(page, 'Vazgeç');
  expect(friendsMoney()).toBe(before + 100);
  await press(page, 'Onayla ve Gönder');
  await press(page, 'Yeniden Gönder');
  await expect(page.getByText('Başarıyla Gönderildi')).toBeVisible();
  await press(page, 'Cüzdana Git');
  // What people have read the outcome of may go out again at once.
  await send();
  await expect(page.getByText('Başarıyla Gönderildi')).toBeVisible();
  expect(friendsMoney()).toBe(before + 300);
});
