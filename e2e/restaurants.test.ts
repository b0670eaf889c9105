import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { openScreen, press } from './phone';

test.use({ geolocation: KIZILAY });

test('a filter narrows a list, survives a look at a restaurant, and goes when it is cleared', async ({
  page,
  launch,
}) => {
  const restaurant = (name: string) =>
    page.getByText(`Taşova Pizza ${name}`).locator('visible=true');
  const openFilter = () => press(page, 'Filtre');
  await launch({ user: '1', link: 'kitchenlist-restaurants/Pizza/2/Delivery' });
  await expect(restaurant('Kızılay')).toBeVisible();

  await openFilter();
  await press(page, '4.5 ve üstü', 'radio');
  await press(page, 'Uygula');
  await expect(restaurant('Kızılay')).toBeHidden();
  await restaurant('Bahçelievler').click();
  await expect(page.getByText('Sepete Git').or(page.getByText('Pizzalar')).first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(restaurant('Bahçelievler')).toBeVisible();
  await expect(restaurant('Kızılay')).toBeHidden();

  await openFilter();
  await press(page, 'Temizle');
  await page.keyboard.press('Escape');
  await expect(restaurant('Kızılay')).toBeVisible();
});

test('a heart pressed in one list shows in the others', async ({ page, launch }) => {
  await launch({ user: '1', link: 'kitchenlist-restaurants/Pizza/2/Delivery' });
  await page.getByRole('checkbox', { name: 'Favori Restoranlar' }).first().click();
  await openScreen(page, 'FavoriteRestaurants');
  await expect(page.getByText('Taşova Pizza Kızılay').locator('visible=true')).toBeVisible();
});
