import { sentEvents } from '#test/sentEvents';

import { BrandStoreStatus } from '../discovery/data/store';
import type { MenuTab } from './data/storeCatalog';
import type { StoreDetail } from './data/storeDetail';
import {
  goToCartButtonClickedEvent,
  goToCartButtonViewEvent,
  restaurantInfoEvent,
  restaurantShareEvent,
  selectItemEvent,
  viewItemListEvent,
} from './restaurantEvents';

const restaurant: StoreDetail = {
  id: 's',
  name: 'Şube',
  isActive: true,
  status: BrandStoreStatus.PassiveForScheduledOrder,
  isNewRestaurant: true,
  isQROrderAvailable: true,
  latitude: 1,
  longitude: 1,
  minimumBasketAmount: 90,
  deliveryInfo: { minimumBasketAmount: 100, averageDeliveryTime: 25 },
};
const product = { id: 'p', productName: 'Ayran', price: 35, search: 'ayran' };
const tab: MenuTab = {
  id: 't',
  label: 'İçecekler',
  direction: 'horizontal',
  data: [{ id: 'a', label: 'Soğuk', direction: 'horizontal', data: [product] }],
};
const scene = { merchant: 'Pickup', isLoggedIn: true, restaurant } as const;

test.each<[string, () => void, string[], string[]]>([
  [
    'the menu',
    () => viewItemListEvent({ ...scene, menu: [tab] }),
    ['view_item_list'],
    ['view_item_list'],
  ],
  [
    'a dish',
    () => selectItemEvent({ ...scene, product, tab, tabIndex: 0 }),
    ['select_item'],
    ['select_item'],
  ],
  ['sharing', () => restaurantShareEvent(scene), ['restaurant_share'], ['restaurant_share']],
  [
    'the information from the sheet',
    () => restaurantInfoEvent(scene, { item: 'Info Icon' }),
    ['restaurant_info'],
    ['restaurant_info'],
  ],
  [
    'the information from the header',
    () => restaurantInfoEvent(scene, { item: 'Tümü' }),
    ['restaurant_info'],
    [],
  ],
  [
    'a button in it',
    () => restaurantInfoEvent(scene, { button: 'Kapat' }),
    ['restaurant_info_click'],
    [],
  ],
])('%s is reported to whom it concerns', async (_, report, recording, analytics) => {
  const sent = await sentEvents(report);
  expect(sent.recording.map(([name]) => name)).toEqual(recording);
  expect(sent.analytics.map(([name]) => name)).toEqual(analytics);
  for (const [, parameters] of sent.analytics) expect(parameters).not.toHaveProperty('page');
});

test('the two services are told different things of a dish', async () => {
  const { recording, analytics } = await sentEvents(() =>
    selectItemEvent({ ...scene, product, tab, tabIndex: 1, isFromTheCartScreen: true }),
  );
  expect(recording[0]?.[1]).toMatchObject({
    page: 'Cart Page',
    usage_type: 'Pikaro',
    restaurant_status: 'Close',
    restaurant_scheduled_order: true,
    restaurant_marked: 'Yeni,Qr',
    restaurant_min_amount: 100,
    item_subcategory_name: null,
    searched_term: 'ayran',
  });
  expect(analytics[0]?.[1]).toMatchObject({ searched_term: '', items: [{ item_id: 'p' }] });
});

test('a basket that says nothing of a discount is discounted for one event only', async () => {
  const { recording } = await sentEvents(() => {
    goToCartButtonClickedEvent('Delivery', true, { amount: 80, totalAmount: 80 });
    goToCartButtonViewEvent('Delivery', true, { amount: 80, totalAmount: 80 });
  });
  expect(recording.map(([, event]) => event)).toMatchObject([
    { cart_discounted: false, cart_total_original_price: 80 },
    { cart_discounted: true, cart_total_original_price: 80 },
  ]);
});
