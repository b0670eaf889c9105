import { expect, test } from './journey';
import { fillBasket, press } from './phone';

test('a guest signs in from the basket and finds it again', async ({ page, launch, backend }) => {
  await launch();
  await press(page, /^Dorvel/);
  await fillBasket(backend, { deviceId: 'journey-phone' });

  await press(page, 'Sepetim', 'menuitem');
  await page.getByLabel('Telefon Numaran*').fill('5551112233');
  await press(page, 'Devam Et');
  await page.getByLabel(/1\/6$/).fill('123456');
  await press(page, 'Onayla');

  await expect(
    page.getByText('Tombul Menü', { exact: true }).locator('visible=true'),
  ).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menuitem', { name: 'Ana Sayfa' })).toBeVisible();
});
