import { expect, test } from './journey';
import { drawBars, openScreen, press } from './phone';

test('people open a wallet, say who they are, and find what comes in wherever it shows', async ({
  page,
  launch,
}) => {
  await launch({ user: '3', screen: ['Profile'] });
  const tab = (name: string) => page.getByRole('menuitem', { name }).locator('visible=true');
  const balance = page.getByText(/^500,00/).locator('visible=true');

  await press(page, 'Cüzdanı Aktive Et');
  await expect(page.getByText('0,00 TL')).toBeVisible();
  await openScreen(page, 'MainTab', { screen: 'Orders' });
  await tab('Veskopay').click();
  await press(page, 'Devam Et');
  await expect(page.getByText('Hızlıca Para Yükle!')).toBeInViewport({ ratio: 1 });
  await press(page, 'Atla');
  await expect(page.getByText('0,00 TL').first()).toBeVisible();
  const [walletNumber] = (await page.getByText(/^Hesap No: \d/).innerText()).match(/\d+/) ?? [];

  // Who wanted to pay with the camera has to say who they are first, and comes back to the own code, not to the camera.
  await openScreen(page, 'WalletQrCode', { isQrCodeScanner: false });
  await page.getByText('QR Okut').click();
  await press(page, 'Hesabını Yükselt');
  await press(page, /Kimlik Bilgilerini Gir/);
  await page.getByLabel('T.C. Kimlik Numaran').fill('12345678901');
  await press(page, /Doğum Tarihin/);
  for (const [column, name] of Object.entries({ Gün: '03', Ay: 'Mayıs', Yıl: '1990' })) {
    await page.getByRole('radiogroup', { name: column }).getByRole('radio', { name }).click();
  }
  await press(page, 'Onayla');
  await press(page, 'Kaydet');
  await expect(page.getByTestId('qr-image').locator('visible=true')).toBeVisible();
  await openScreen(page, 'WalletMainTab', { screen: 'WalletHome' });
  await press(page, /Limitini artırmak için hesabını doğrula/);
  await press(page, /Veskopay Hesabına Para Gönder/);
  await expect(page.getByText('Banka Seç')).toBeVisible();

  // Money from an own bank account is the last step.
  await page.request.post('/_test/bank-transfer', { data: { walletNumber, amount: 500 } });
  await openScreen(page, 'WalletMainTab', { screen: 'WalletHome' });
  await expect(balance).toHaveCount(2);
  await expect(page.getByText('Limitini artırmak için')).toBeHidden();

  await tab('Morvanta').click();
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  await expect(balance).toBeVisible();
  await openScreen(page, 'Profile');
  await expect(balance).toBeVisible();

  // The second time, the wallet opens at once.
  await openScreen(page, 'MainTab', { screen: 'Orders' });
  await tab('Veskopay').click();
  await expect(page.getByText('Cüzdan Bakiyem')).toBeVisible();

  // The wallet belongs to no channel. A message in it may lead to one.
  const message = { userId: '3', title: 'Eve sipariş', deepLink: 'morvanta://home/Delivery' };
  await page.request.post('/_test/message', { data: message });
  await openScreen(page, 'WalletNotification', {}, 'Split');
  await press(page, /Eve sipariş/);
  await expect(page.getByText(/^250 TL ve üzeri eve siparişlerde/)).toBeVisible();
  await expect(page.getByText(/^Tüm Restoranlar \(\d+\)/)).toBeVisible();
});

test('a page that failed can be tried again on a short phone, too', async ({
  page,
  launch,
  backend,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await drawBars(page, 24, 48);
  backend.faults.add({ path: 'pay/api/v1/virtual-card', status: 500 });
  await launch({ user: '1', screen: ['WalletMainTab', { screen: 'WalletMyCards' }] });
  const retry = page.getByRole('button', { name: 'Tekrar Dene' });
  await expect(retry).toBeInViewport({ ratio: 1 });
  await retry.click();
  await expect(page.getByText('Veskopay Kartı Bulunamadı!')).toBeVisible();
});
