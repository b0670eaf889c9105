import { sentEvents } from '#test/sentEvents';

import {
  activeOrderClickEvent,
  activeOrderViewEvent,
  courierTrackPageViewEvent,
  givePointToOrderEvent,
  orderDetailPageViewEvent,
  repeatOrderButtonClickEvent,
} from './events';

const channel = { usage_type: 'Pikaro', login_status: 'Login' };

test('a rating goes to each service with what it says of service, taste and delivery', async () => {
  const complaint = (name: string) => ({ name, isSelected: true }) as const;
  const order = {
    id: '7',
    pointInfoV2: {
      pointInfoV2Detail: [
        {
          code: 'flavor',
          point: 2,
          pointInfoV2SubDetail: [complaint('Soğuk'), complaint('Tuzlu')],
        },
        { code: 'service', point: 4, pointInfoV2SubDetail: [complaint('Yavaş')] },
      ],
    },
  };
  const rates = { comment: '', service_rate: 4, taste_rate: 2 };

  expect(await sentEvents(() => givePointToOrderEvent('Pickup', order, true, 'Sağ ol'))).toEqual({
    analytics: [
      [
        'restaurant_scoring',
        { page: 'Checkout Page', ...channel, ...rates, complain: 'Yavaş, Soğuk, Tuzlu' },
      ],
    ],
    recording: [
      [
        'give_point_to_order',
        {
          ...channel,
          ...rates,
          order_type: 'Order',
          point_has_comment: false,
          suborderpoint_service: ['Yavaş'],
          suborderpoint_taste: ['Soğuk', 'Tuzlu'],
          viewed_toast_message: 'Sağ ol',
        },
      ],
    ],
    engagement: [
      ['restaurant_point', { order_id: '7', s_: 'Pickup', service_point: '4', food_point: '2' }],
    ],
  });
});

test('an active order tells how long it has been waited for', async () => {
  const createdAt = new Date(Date.now() - 760_000).toISOString();
  const { recording } = await sentEvents(() =>
    activeOrderClickEvent('Delivery', { createdAt }, 'Home Page', true),
  );
  expect(recording).toMatchObject([['active_order_click', { order_wait_duration: '12dk' }]]);
});

test.each([
  [undefined, 'Yola Çıktı'],
  [{ isDelivered: true }, 'Teslim Edildi'],
  [{ isDelivered: true, isAtAddress: true }, 'Adreste'],
])('a courier with %p is "%s"', async (courier, status) => {
  const { recording } = await sentEvents(() => courierTrackPageViewEvent('Delivery', courier));
  expect(recording).toMatchObject([['courier_track_page_view', { courier_status: status }]]);
});

test('events go out for an order that failed to load', async () => {
  const { recording } = await sentEvents(() => {
    orderDetailPageViewEvent('Delivery');
    repeatOrderButtonClickEvent('Delivery', 'Order Page');
    activeOrderViewEvent(undefined, undefined, 'Home Page');
    givePointToOrderEvent('Delivery', undefined, true, undefined);
  });
  expect(recording).toHaveLength(4);
});
