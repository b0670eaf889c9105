import type { Cart, CartItem } from '#/features/basket/data/cart';
import { handleRecommendation } from '#/features/basket/data/recommendation';
import { recorded } from '#/platform/recorder';
import { sentEvents } from '#test/sentEvents';

import { addToCartEvent } from './productEvents';

const line = (more: Partial<CartItem>): CartItem => ({
  itemId: '1',
  productId: 'menu',
  productName: 'Menü',
  quantity: 2,
  price: 40,
  amount: 80,
  storeId: 'store',
  storeInfo: { id: 'store', brandName: 'Tombul' },
  ...more,
});
const menu = { productId: 'menu', name: 'Menü', price: 40 };
const answer = (...items: CartItem[]): Cart => ({
  totalAmount: 200,
  discount: 10,
  cart: { items },
});

test('an added product is reported with what the basket knows of it', async () => {
  handleRecommendation(menu);
  const lines = [
    line({ discountedPrice: 35 }),
    line({ itemId: '2' }),
    line({ productId: 'water' }),
  ];
  const { analytics, recording } = await sentEvents(() =>
    addToCartEvent('Pickup', answer(...lines), true, menu, 3, 'uid'),
  );
  const item = { item_id: 'menu', item_category4: 'DS', quantity: 3 };
  expect(analytics).toMatchObject([
    [
      'add_to_cart',
      {
        value: 70,
        items: [
          { ...item, index: 0 },
          { ...item, index: 1 },
        ],
      },
    ],
  ]);
  expect(recording).toMatchObject([
    ['add_to_cart', { item_quantity: 3, item_total_price: 200, item_discounted: true }],
  ]);
  expect(recorded('attribution').map(({ values }) => values)).toMatchObject(
    Array(2).fill([{ parameters: expect.arrayContaining([['quantity', '3']]) }]),
  );
});

test.each([
  ['without a discount', answer(line({})), 80],
  ['not in the basket', answer(), 0],
  ['without an answer', undefined, 0],
])('its value, %s', async (_, given, value) => {
  const { analytics } = await sentEvents(() => addToCartEvent('QR', given, false, menu, 1));
  expect(analytics).toMatchObject([['add_to_cart', { value }]]);
  expect(recorded('attribution')).toHaveLength(1);
});
