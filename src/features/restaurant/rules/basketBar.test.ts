/*
 * Checks basketBarOf row by row: a small builder makes a basket of 120, and each row pairs it with
 * a channel and the fields expected of the bar. The summary handed in is the same for all rows, so
 * its minimum of 80 shows up just where a minimum applies and the basket names none.
 */
import type { Cart, CartItem } from '#/features/basket/data/cart';
import type { Merchant } from '#/services/channel/merchant';

import { basketBarOf } from './basketBar';

/**
 * `fields` is spread last, so it can replace `amount`. Without flags the basket holds one product
 * that is on sale.
 */
const basket = (fields: Partial<Cart> = {}, minimum?: number, ...isForSale: boolean[]): Cart => ({
  amount: 120,
  cart: {
    items: (isForSale.length ? isForSale : [true]).map(
      (isEnableForPublicSale) =>
        ({
          isEnableForPublicSale,
          storeInfo: { id: '1', deliveryInfo: { minimumBasketAmount: minimum } },
        }) as CartItem,
    ),
  },
  ...fields,
});

test.each<[string, Cart | undefined, Merchant, object]>([
  [
    'below the minimum',
    basket({}, 150),
    'Delivery',
    { isEnabled: false, minimum: 150, missing: 30 },
  ],
  [
    'a discount that counts against the minimum',
    basket({ discountedAmount: 100 }, 150),
    'Delivery',
    { isEnabled: false, discounted: 100, progress: 100, missing: 50 },
  ],
  [
    'a discount to nothing',
    basket({ discountedAmount: 0 }, 150),
    'Delivery',
    { isEnabled: true, discounted: 0, progress: 120 },
  ],
  ['take-away', basket({}, 150), 'Pickup', { isEnabled: true, minimum: undefined }],
  ['a product not on sale, alone', basket({}, 150, false), 'Delivery', { minimum: undefined }],
  ['one of two not on sale', basket({}, 150, false, true), 'Delivery', { minimum: 150 }],
  ['a restaurant that tells no minimum', basket(), 'Delivery', { minimum: 80, isEnabled: true }],
  ['a guest', undefined, 'Delivery', { total: 120, discounted: undefined, isEnabled: true }],
])('the basket’s bar with %s', (_, cart, merchant, bar) => {
  const basketSummary = { itemCount: 1, totalAmount: 120, minimumBasketAmount: 80 };
  // toMatchObject compares the listed fields alone, so a row names just those that its case is
  // about.
  expect(basketBarOf({ basket: cart, basketSummary, merchant })).toMatchObject(bar);
});
