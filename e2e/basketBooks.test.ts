import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { onTop, press } from './phone';

test.use({ geolocation: KIZILAY });

const CART = 'mv/merchant/api/v1/cart';
const STORE = { storeId: 'tombul-burger-kizilay', salesChannelId: '10' };

test('the basket holds what people wanted, however slow the line and whatever gets lost', async ({
  page,
  launch,
  backend: { world, faults },
}) => {
  const session = { kind: 'user', userId: '1', deviceId: '' } as const;
  const quantities = () =>
    world.carts.find(session, '10')?.lines.map(({ productId, quantity }) => [productId, quantity]);

  // A link has opened the product: the app has never seen the basket.
  faults.add({ path: `${CART}/create`, loseAnswer: true });
  const slug = 'tombul-burger-onion-rings';
  await launch({ user: '1', screen: ['RestaurantProduct', { ...STORE, slug }] });
  await press(page, /^Sepete Ekle/);
  await expect(onTop(page, /^Sepete Ekle/)).toBeHidden();
  expect(quantities()).toEqual([[slug, 1]]);

  // Whoever doesn't wait goes back and adds something else.
  await page.evaluate(
    (store) => Reflect.get(window, 'openScreen')('RestaurantDetail', store),
    STORE,
  );
  faults.add({ path: `${CART}/create`, delay: 1500 });
  await press(page, /^Ayran/);
  await press(page, /^Sepete Ekle/);
  await page.keyboard.press('Escape');
  await press(page, /^Su /);
  await press(page, /^Sepete Ekle/);
  await expect(onTop(page, /^Sepete Ekle/)).toBeHidden();
  expect(quantities()).toEqual([
    [slug, 1],
    ['tombul-burger-ayran', 1],
    ['tombul-burger-water', 1],
  ]);

  await press(page, 'Sepete Git');
  faults.add({ path: `${CART}/update`, delay: 1500, times: 9 });
  const plus = page.getByRole('button', { name: 'Artır' }).locator('visible=true').first();
  for (let taps = 0; taps < 6; taps += 1) await plus.click();
  await expect(page.getByText('7', { exact: true }).locator('visible=true')).toBeVisible();
  await press(page, 'Devam Et');
  await expect(page.getByText('715,00 TL').locator('visible=true').last()).toBeVisible();
  expect(quantities()?.[0]).toEqual([slug, 7]);
});
