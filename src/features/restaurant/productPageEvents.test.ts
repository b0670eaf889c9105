import { recorded } from '#/platform/recorder';
import type { Merchant } from '#/services/channel/merchant';
import { sentEvents } from '#test/sentEvents';

import type { Product } from './data/product';
import { itemShareEvent, viewItemEvent } from './productPageEvents';

const group = (...names: string[]) => ({
  id: names.join(),
  name: names.join(),
  actionWayInfo: { value: 1 },
  choiceItems: names.map((name) => ({ id: name, name })),
});
const menu: Product = {
  productId: 'menu',
  name: 'Menü',
  price: 50,
  pricesBasedOnSalesChannel: [{ salesChannelId: '10', price: 40 }],
  choiceGroups: [group('Kola', 'Ayran'), group('Turşu')],
};

test.each<[Merchant, number]>([
  ['Delivery', 2],
  ['Pickup', 2],
  ['QR', 1],
  ['Split', 1],
])('a look at a product in the channel %s is attributed %i times', async (merchant, times) => {
  const { analytics } = await sentEvents(() => viewItemEvent(merchant, menu, true, 'uid', 'men'));
  const item = { item_id: 'menu', item_variant: 'Kola, Ayran, Turşu', price: 40 };
  expect(analytics).toMatchObject([
    ['view_item', { value: 40, searched_term: 'men', items: [item] }],
  ]);
  expect(recorded('attribution')).toHaveLength(times);
});

test('a shared product is told with the blank that the services know', async () => {
  const { analytics, recording } = await sentEvents(() => itemShareEvent('QR', false, menu));
  expect(analytics).toMatchObject([
    ['item_share', { item_category2: ' ', item_category4: 'Default' }],
  ]);
  expect(recording).toMatchObject([['item_share', { item_price: 40 }]]);
});

test('a product that is missing is told without its parts', async () => {
  const { analytics } = await sentEvents(() => viewItemEvent('QR', undefined));
  expect(analytics).toMatchObject([['view_item', { items: [{ item_variant: '' }] }]]);
});
