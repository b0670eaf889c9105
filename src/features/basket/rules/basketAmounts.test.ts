import type { Cart, CartItem } from '#/features/basket/data/cart';
import type { Merchant } from '#/services/channel/merchant';

import { basketAmounts } from './basketAmounts';

const line = {
  storeInfo: { id: '1', deliveryInfo: { minimumBasketAmount: 150 } },
} as CartItem;
const staffMeal = { ...line, isEnableForPublicSale: false };

const missing = (reached: number) => ({ minimum: { amount: 150, reached }, canContinue: false });

test.each<[string, Cart, Merchant, object]>([
  ['below the minimum', { totalAmount: 120 }, 'Delivery', missing(120)],
  ['at the minimum', { totalAmount: 150 }, 'Delivery', { canContinue: true }],
  ['no discount', { totalAmount: 150, discountedAmount: 150 }, 'QR', { discounted: undefined }],
  [
    'below it by a discount',
    { totalAmount: 160, discountedAmount: 140 },
    'Delivery',
    { discounted: 140, ...missing(140) },
  ],
  [
    'for nothing',
    { totalAmount: 25, discountedAmount: 0 },
    'Delivery',
    { discounted: 0, minimum: undefined, canContinue: true },
  ],
  ['to be collected', { totalAmount: 25 }, 'Pickup', { canContinue: true }],
  [
    'closed',
    { totalAmount: 200, responseResult: { infoCode: 6 } },
    'Delivery',
    { minimum: undefined, canContinue: false },
  ],
])('a basket %s', (_, cart, merchant, expected) => {
  const amounts = basketAmounts({ ...cart, cart: { items: [line] } }, merchant);
  expect(amounts).toMatchObject(expected);
});

test('what is not on public sale needs no minimum, unless something lies beside it', () => {
  const basket = (...items: CartItem[]) =>
    basketAmounts({ totalAmount: 25, cart: { items } }, 'Delivery').canContinue;
  expect(basket(staffMeal)).toBe(true);
  expect(basket(staffMeal, line)).toBe(false);
});

test.each<[string, Cart | undefined, Merchant, object]>([
  ['a guest’s', undefined, 'Delivery', { total: 120, minimum: undefined }],
  ['below the minimum', { cart: { items: [line, line] } }, 'Delivery', missing(120)],
  [
    'of a restaurant that tells none',
    { cart: { items: [{ ...line, storeInfo: {} }, line] } },
    'Delivery',
    { minimum: { amount: 130, reached: 120 } },
  ],
  [
    'of one line that may not be for sale',
    { cart: { items: [line] } },
    'Delivery',
    { minimum: undefined },
  ],
  ['to be collected', { cart: { items: [line, line] } }, 'Pickup', { minimum: undefined }],
])('the bar beneath a menu with a basket %s', (_, cart, merchant, expected) => {
  const minimumBasketAmount = cart ? 130 : 0;
  const amounts = basketAmounts(cart, merchant, { totalAmount: 120, minimumBasketAmount });
  expect(amounts).toMatchObject({ total: 120, ...expected });
});
