import { expect, test } from './journey';
import { openScreen } from './phone';

test.use({ geolocation: { latitude: 39.9208, longitude: 32.8541 } });

test('a filter narrows a list, survives a look at a restaurant, and goes when it is cleared', async ({
  page,
  launch,
}) => {
  const restaurant = (name: string) =>
    page.getByText(`Taşova Pizza ${name}`).locator('visible=true');
  const openFilter = () =>
    page.getByRole('button', { name: 'Filtre' }).locator('visible=true').click();
  await launch({ user: '1', link: 'kitchenlist-restaurants/Pizza/2/Delivery' });
  await expect(restaurant('Kızılay')).toBeVisible();

  await openFilter();
  await page.getByRole('radio', { name: '4.5 ve üstü' }).click();
  await page.getByRole('button', { name: 'Uygula' }).click();
  await expect(restaurant('Kızılay')).toBeHidden();
  await restaurant('Bahçelievler').click();
  await expect(page.getByText('Sepete Git').or(page.getByText('Pizzalar')).first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(restaurant('Bahçelievler')).toBeVisible();
  await expect(restaurant('Kızılay')).toBeHidden();

  await openFilter();
  await page.getByRole('button', { name: 'Temizle' }).click();
  await page.keyboard.press('Escape');
  await expect(restaurant('Kızılay')).toBeVisible();
});

test('a heart pressed in one list shows in the others', async ({ page, launch }) => {
  await launch({ user: '1', link: 'kitchenlist-restaurants/Pizza/2/Delivery' });
  await page.getByRole('checkbox', { name: 'Favori Restoranlar' }).first().click();
  await openScreen(page, 'FavoriteRestaurants');
  await expect(page.getByText('Taşova Pizza Kızılay').locator('visible=true')).toBeVisible();
});
