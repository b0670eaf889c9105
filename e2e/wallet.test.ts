import { expect, test } from './journey';
import { openScreen } from './phone';

test('people open a wallet, get to know it once, and find what comes in', async ({
  page,
  launch,
}) => {
  await launch({ user: '3', screen: ['MainTab', { screen: 'Orders' }] });
  const tab = (name: string) => page.getByRole('menuitem', { name }).locator('visible=true');
  const press = (name: string) =>
    page.getByRole('button', { name }).locator('visible=true').click();

  await tab('Veskopay').click();
  await press('Cüzdanı Aktive Et');
  // The tab opens by itself where the answer comes before the sheet has closed.
  await expect(async () => {
    if (await tab('Veskopay').isVisible()) await tab('Veskopay').click({ timeout: 1000 });
    await expect(page.getByText('Veskopay’e Hoş Geldin!')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await press('Devam Et');
  await expect(page.getByText('Hızlıca Para Yükle!')).toBeInViewport();
  await press('Atla');
  await expect(page.getByText('0,00 TL').first()).toBeVisible();

  const [walletNumber] = (await page.getByText(/^Hesap No: \d/).innerText()).match(/\d+/) ?? [];
  await page.request.post('/_test/bank-transfer', { data: { walletNumber, amount: 500 } });
  await tab('Kampanyalar').click();
  await tab('Ana Sayfa').click();
  await expect(page.getByText('500,00 TL').locator('visible=true')).toHaveCount(2);

  // The second time, the wallet opens at once.
  await tab('Morvanta').click();
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  await openScreen(page, 'MainTab', { screen: 'Orders' });
  await tab('Veskopay').click();
  await expect(page.getByText('Cüzdan Bakiyem')).toBeVisible();
});
