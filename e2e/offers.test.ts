import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { fillBasket, openScreen, press } from './phone';

test.use({ geolocation: KIZILAY });

test('a coupon that a link asks for lowers the price of an order, until it is taken off', async ({
  page,
  launch,
  backend,
}) => {
  await launch({ user: '1', link: 'campaigns-cupons/true/true/Delivery' });
  await page.getByPlaceholder('Kupon Kodu').fill('hosgeldin');
  await press(page, 'Kuponu Ekle');
  await expect(page.getByText('Hoş Geldin Kuponu')).toBeVisible();

  await fillBasket(backend);
  await openScreen(page, 'Checkout');
  await page.getByText('Kampanya veya kupon seç').click();
  await press(page, 'Kuponlar', 'tab');
  const coupon = page.getByRole('button', { name: /Hoş Geldin Kuponu/ }).locator('visible=true');
  await coupon.click();
  await press(page, 'Kuponu Uygula');
  await expect(page.getByText('Kupon Uygulandı')).toBeVisible();
  await expect(page.getByText('-40,00 TL')).toBeVisible();

  await page.getByText('Kaldır', { exact: true }).click();
  await expect(page.getByText('-40,00 TL')).toBeHidden();
});
