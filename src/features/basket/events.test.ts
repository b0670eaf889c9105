import { recorded } from '#/platform/recorder';
import { sentEvents } from '#test/sentEvents';

import type { Cart, CartItem } from './data/cart';
import {
  beginCheckoutEvent,
  insiderCustomViewCartEvent,
  removeAllFromCartEvent,
  removeFromCartEvent,
  switchedCartViewEvent,
  viewCartEvent,
} from './events';

const line = (itemId: string, price: number, quantity = 1): CartItem => ({
  itemId,
  productId: `product-${itemId}`,
  productName: itemId,
  quantity,
  price,
  amount: price * quantity,
  storeId: 'store',
  storeInfo: { id: 'store', brandName: 'Tombul', status: 4, isActive: true },
});
const basket: Cart = {
  cart: { items: [line('a', 100), line('b', 25, 2)], userId: 'uid', serviceFee: 10 },
  amount: 149.5,
  totalAmount: 160,
  discountedAmount: 130,
  discount: 30,
};
const names = (events: unknown[][]) => events.map(([name]) => name);

test('each service gets the basket’s value in its own field', async () => {
  const viewed = await sentEvents(() => {
    viewCartEvent('Pickup', basket, true);
    insiderCustomViewCartEvent('Pickup', basket);
  });
  expect(viewed.analytics).toMatchObject([
    ['view_cart', { value: 130, cart_orginal_value: 160, items: [{ index: 0 }, { index: 1 }] }],
  ]);
  expect(viewed.engagement).toMatchObject([
    ['basket_page_visited', { basket_price: '149.5', final_price: '130', product_quantity: '2' }],
  ]);
  expect(JSON.stringify(recorded('attribution'))).toContain('["value","130"]');

  const begun = await sentEvents(() => beginCheckoutEvent('Pickup', true, basket));
  expect(begun.analytics).toMatchObject([
    ['begin_checkout', { value: 160, cart_orginal_value: 149.5 }],
  ]);
  expect(begun.recording).toMatchObject([
    ['begin_checkout', { restaurant_status: true, restaurant_scheduled_order: true }],
  ]);
  expect(begun.engagement).toMatchObject([['begin_checkout', { basket_price: '150' }]]);
  expect(recorded('attribution')).toHaveLength(2);
});

test.each([
  [210, []],
  [249.99, ['view_cart_bir']],
  [500, []],
  [999, ['view_cart_dort']],
])('a basket of %d lira also counts as %j', async (discountedAmount, bands) => {
  const { analytics } = await sentEvents(() =>
    viewCartEvent('QR', { ...basket, discountedAmount }),
  );
  expect(names(analytics)).toEqual(['view_cart', ...bands]);
});

test('removals tell one unit of one line, or each line with its worth', async () => {
  const { analytics } = await sentEvents(() => {
    removeFromCartEvent('Delivery', true, line('b', 25, 2));
    removeAllFromCartEvent('Delivery', true, basket);
  });
  expect(analytics).toMatchObject([
    ['remove_from_cart', { value: 25, items: [{ index: 1, quantity: 1 }] }],
    [
      'remove_from_cart',
      {
        items: [
          { index: 0, value: 100 },
          { index: 1, quantity: 1, value: 50 },
        ],
      },
    ],
  ]);
});

test('a move that changes no price says so in the way of each service', async () => {
  const { analytics, recording } = await sentEvents(() =>
    switchedCartViewEvent('Pickup', basket, 149.5, true),
  );
  expect(analytics[0]?.[1]).toMatchObject({
    old_usage_type: 'Dorvel',
    new_usage_type: 'Pikaro',
    cart_total_price_difference: 0,
  });
  expect(recording[0]?.[1]).toMatchObject({ cart_total_price_difference: '' });
});

test('nothing fails without a basket', async () => {
  const { analytics } = await sentEvents(() => {
    viewCartEvent('Delivery', undefined);
    beginCheckoutEvent('Delivery', false, undefined);
    removeAllFromCartEvent('Delivery', false, undefined);
  });
  expect(names(analytics)).toEqual(['begin_checkout', 'remove_from_cart']);
  expect(recorded('attribution')).toEqual([]);
});
