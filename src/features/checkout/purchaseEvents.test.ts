import { adjustEventTokens } from '#/analytics/adjustEventTokens';
import type { Cart } from '#/features/basket/data/cart';
import type { Order } from '#/features/orders/data/order';
import { recorded } from '#/platform/recorder';
import { sentEvents } from '#test/sentEvents';

import { paymentChoice } from './data/paymentChoice';
import { orderSuccessScreenViewEvents, purchaseEvent } from './purchaseEvents';

const { config } = paymentChoice.read();
const cart = {
  cart: {
    userId: '1',
    items: [{ productId: 'x', storeInfo: { brandInfo: { brandName: 'Belkora' } } }],
  },
  totalAmount: 120,
  discount: 20,
  discountedAmount: 100,
} as Cart;
const order: Order = {
  orderId: '7',
  scheduledOrderDate: '2027-01-02T12:30:00.000Z',
  basketInfo: { items: [{ price: 30 }, { price: 10 }, { price: 20 }] },
  paymentInfo: {
    originalAmount: 120,
    totalAmount: 100,
    payments: [{ paymentTypeName: 'Vesko Para', amount: 40 }, { amount: 60 }],
    b2BInfo: { paymentMethodName: 'Yemek Kartı' },
  },
};
const given = { isLoggedIn: true, checkout: config, order, preOrderId: 'p' };

test('a purchase reports what was paid, to the general event first', async () => {
  const { recording, analytics } = await sentEvents(() =>
    purchaseEvent({ ...given, merchant: 'Pickup', cart }),
  );
  const { purchase, purchasePikaro, purchaseBelkora } = adjustEventTokens;
  expect(recorded('attribution', 'trackEvent').map(({ values }) => values)).toMatchObject(
    [purchase, purchasePikaro, purchaseBelkora].map((token) => [
      { token, revenue: { amount: 100, currency: 'TRY' } },
    ]),
  );
  const prices = {
    order_max_item_price: 30,
    order_min_item_price: 10,
    order_average_item_price: 20,
  };
  expect(recording).toMatchObject([
    ['purchase', { ...prices, order_vp_use: true, order_vp_amount: 40, order_discount_amount: 20 }],
  ]);
  expect(analytics).toMatchObject([
    ['purchase', { value: 100, payment_type: 'Yemek Kartı', takeaway_type: 'Restaurant' }],
  ]);
});

test('what is not known stops no report', async () => {
  const { recording, analytics } = await sentEvents(() => {
    purchaseEvent({ ...given, merchant: 'Delivery', order: undefined });
    orderSuccessScreenViewEvents('Delivery', true);
  });
  expect([...recording, ...analytics].map(([name]) => name)).toEqual([
    'purchase',
    'order_success_screen_view',
    'purchase',
  ]);
  expect(recorded('attribution', 'trackEvent')).toEqual([]);
});

test('a sale that one service cannot be told reaches the others', async () => {
  const malformed = { ...order, paymentInfo: { payments: null } } as unknown as Order;
  const { recording, analytics } = await sentEvents(() =>
    purchaseEvent({ ...given, merchant: 'QR', cart, order: malformed }),
  );
  expect(recording).toEqual([]);
  expect(analytics).toMatchObject([['purchase', { transaction_id: '7', value: 100 }]]);
  expect(recorded('attribution', 'trackEvent')).toHaveLength(2);
});

test('a planned order is reported with the time that was chosen', async () => {
  const { recording } = await sentEvents(() =>
    orderSuccessScreenViewEvents('Delivery', true, order),
  );
  expect(recording).toMatchObject([
    ['order_success_screen_view', { order_preorder_time: '12:30' }],
  ]);
});
