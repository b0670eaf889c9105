import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { openScreen, press } from './phone';
import { readJumps, watchJumps } from './stillness';

// Within reach of the restaurant with the longest menu.
test.use({ geolocation: KIZILAY });

test('the tabs of a long menu and the menu itself stay together', async ({ page, launch }) => {
  await launch({ user: '4', screen: ['RestaurantDetail', { storeId: 'yesilce-kavaklidere' }] });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const isSelected = (name: string) => expect(tab(name)).toHaveAttribute('aria-selected', 'true');
  await isSelected('Avokado');

  // Far beyond what has been drawn.
  await tab('Mango').click();
  await expect(heading('Mango')).toBeInViewport();
  await isSelected('Mango');

  // The wheel counts from where the menu has come to rest.
  let place: number | undefined;
  await expect
    .poll(async () => {
      const before = place;
      place = (await heading('Mango').boundingBox())?.y;
      return place === before;
    })
    .toBe(true);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 2100);
  await isSelected('Ananas');
  await expect(tab('Ananas')).toBeInViewport();

  await press(page, /^Közlenmiş Ananas/);
  await expect(heading('Ananas')).toBeHidden();
  await page.keyboard.press('Escape');
  await isSelected('Ananas');
  await expect(page.getByRole('button', { name: /^Közlenmiş Ananas/ })).toBeInViewport();

  await press(page, 'Restoranda Ara');
  await page.keyboard.type('acılı çilek');
  await expect(page.getByRole('tab')).toHaveText(['Çilek']);
  await expect(page.getByRole('button', { name: /^Acılı Çilek/ })).toBeInViewport();
});

test('what a search of the menu finds shows above the keyboard', async ({ page, launch }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await launch({ screen: ['RestaurantDetail', { storeId: 'tombul-burger-kizilay' }] });
  await press(page, 'Restoranda Ara');
  await page.keyboard.type('soğan');
  await expect(page.getByRole('button', { name: /^Soğan Halkası/ })).toBeInViewport({ ratio: 1 });
});

test('a menu stands in its place once it can be pressed', async ({ page, launch, backend }) => {
  await launch({ user: '1' });
  await expect(page.getByTestId('splash')).toBeHidden();
  await watchJumps(page);
  backend.faults.add({ path: 'mv/', delay: 300, times: 99 });

  await openScreen(page, 'RestaurantDetail', { storeId: 'tombul-burger-kizilay' });
  await expect(page.getByRole('button', { name: /^Tombul Menü/ })).toBeVisible();
  await expect(page.getByTestId('loading')).toBeHidden();
  await page.waitForLoadState('networkidle');
  expect(await readJumps(page)).toEqual([]);
});
