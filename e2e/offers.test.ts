import { expect, test } from './journey';
import { openScreen } from './phone';

test.use({ geolocation: { latitude: 39.9208, longitude: 32.8541 } });

test('a coupon that a link asks for lowers the price of an order, until it is taken off', async ({
  page,
  launch,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await launch({ user: '1', link: 'campaigns-cupons/true/true/Delivery' });
  await page.getByPlaceholder('Kupon Kodu').fill('hosgeldin');
  await press('Kuponu Ekle');
  await expect(page.getByText('Hoş Geldin Kuponu')).toBeVisible();

  await page.request.post('/_test/basket', { data: { userId: '1', channel: 'Delivery' } });
  await openScreen(page, 'Checkout');
  await page.getByText('Kampanya veya kupon seç').click();
  await page.getByRole('tab', { name: 'Kuponlar' }).locator('visible=true').click();
  const coupon = page.getByRole('button', { name: /Hoş Geldin Kuponu/ }).locator('visible=true');
  await coupon.click();
  await press('Kuponu Uygula');
  await expect(page.getByText('Kupon Uygulandı')).toBeVisible();
  await expect(page.getByText('-40,00 TL')).toBeVisible();

  await page.getByText('Kaldır', { exact: true }).click();
  await expect(page.getByText('-40,00 TL')).toBeHidden();
});
