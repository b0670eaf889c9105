import { expect, test } from './journey';

test('a guest signs in from the basket and finds it again', async ({ page, launch, backend }) => {
  await launch();
  await page.getByRole('button', { name: /^Dorvel/ }).click();
  const body = JSON.stringify({ deviceId: 'journey-phone', channel: 'Delivery' });
  await backend.handle({ method: 'POST', path: '_test/basket', headers: {}, body, origin: '' });

  await page.getByRole('menuitem', { name: 'Sepetim' }).click();
  await page.getByLabel('Telefon Numaran*').fill('5551112233');
  await page.getByRole('button', { name: 'Devam Et' }).click();
  await page.getByLabel(/1\/6$/).fill('123456');
  await page.getByRole('button', { name: 'Onayla' }).click();

  await expect(
    page.getByText('Tombul Menü', { exact: true }).locator('visible=true'),
  ).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menuitem', { name: 'Ana Sayfa' })).toBeVisible();
});
