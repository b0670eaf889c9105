/*
 * Pins down the event parameters built from channels, restaurants, baskets, orders and products,
 * along with the small labels and date helpers around them. The builders are called directly with
 * small fixtures and their results compared, without a recorder. Where a field must be absent and
 * not merely undefined, the test uses toStrictEqual or not.toHaveProperty, as toMatchObject looks
 * only at the fields it is given. A frozen clock stands behind all tests, since days, ages and
 * waits are counted from now.
 */
import type { CartItem } from '#/features/basket/data/cart';
import type { PaymentConfig } from '#/features/checkout/data/paymentChoice';
import type { Store } from '#/features/discovery/data/store';
import type { ItemOption } from '#/features/restaurant/data/product';
import type { CatalogTab } from '#/features/restaurant/data/storeCatalog';
import type { StoreDetail } from '#/features/restaurant/data/storeDetail';
import type { SalesChannel } from '#/services/channel/salesChannel';
import { convertToIsoDate } from '#/services/format/date';

import {
  getCheckoutButtonState,
  prepareCartParamsForEvents,
  prepareItemParamsForCartEvents,
} from './cart';
import { prepareChannelInfoParamsForEvents } from './channel';
import { getOrderStatusText, prepareOrderParamsInfo } from './order';
import {
  prepareItemVariantsForEvents,
  prepareProductDataForFirebase,
  prepareProductInfoParamsForEvents,
} from './product';
import {
  prepareCampaignPromotionBadgeForEvent,
  prepareCouponPromotionBadgeForEvent,
} from './promotion';
import {
  prepareRestaurantParamsWithOrderType,
  prepareRestaurantParamsWithRestaurantDetail,
  prepareRestaurantParamsWithRestaurantType,
} from './restaurant';
import { findMerchantIndex, prepareSplitScreenViewParams } from './salesChannels';
import { generateBottomPageNameFromIndex, getClickedItemLabel } from './tabs';
import { getCurrentDate, getDifferenceBetweenTwoDates, getDifferentKeys } from './tools';
import { calculateUserAge, userTeamName } from './user';

// Now is 5 March 2027, 22:30 at +03:00. The expected days, ages and minutes below are counted from
// this moment, so moving it changes them.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-05T22:30:00+03:00') }));

describe('channel parameters', () => {
  it.each([
    ['the channel alone', ['QR'], { usage_type: 'Dorvel' }],
    [
      'a guest on a product',
      ['Pickup', false, 'RestaurantProduct'],
      { page: 'Product Detail', usage_type: 'Pikaro', login_status: 'Logout' },
    ],
    [
      'a user on the start screen',
      ['Split', true, 'Split'],
      { page: 'Split', usage_type: 'Split', login_status: 'Login' },
    ],
  ] as const)('for %s', (_, [merchant, isLoggedIn, page], expected) => {
    // The strict comparison matters for the first row: page and login_status must be missing as
    // keys, since a key holding undefined would fail.
    expect(prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page)).toStrictEqual(expected);
  });
});

/**
 * The smallest list entry, which the tests spread and extend with what they need.
 */
const store: Store = {
  id: 's1',
  name: 'Moda',
  status: 2,
  orderOperationType: 0,
  latitude: 40.98,
  longitude: 29.02,
};
/**
 * isActive stays true while the status changes, so the rows that expect 'Close' show that the
 * status decides here.
 */
const detail: StoreDetail = { ...store, isActive: true };

describe('restaurant parameters', () => {
  // One status answers two questions: 1 and 2 are open, 3 and 4 are closed, and the even ones take
  // scheduled orders. The three builders must agree on this.
  it.each([
    [1, 'Open', false],
    [2, 'Open', true],
    [3, 'Close', false],
    [4, 'Close', true],
  ])('tell status %p as %s', (status, open, isScheduled) => {
    const expected = { restaurant_status: open, restaurant_scheduled_order: isScheduled };
    expect(prepareRestaurantParamsWithRestaurantType({ ...store, status })).toMatchObject(expected);
    expect(prepareRestaurantParamsWithRestaurantDetail({ ...detail, status })).toMatchObject(
      expected,
    );
    // An order keeps its store in storeInfo. Here that holds nothing but a status, so the builder
    // must manage without the other fields.
    const order = { storeInfo: { status } };
    expect(prepareRestaurantParamsWithOrderType(order)).toMatchObject(expected);
  });

  it('tell a list entry, with more on request', () => {
    // The distance comes as text and is expected as the number 350.5. The areas are joined into
    // one text, and the missing rating is told as 0.
    const entry = {
      ...store,
      isNewRestaurant: true,
      isQROrderAvailable: true,
      distanceInMeters: '350.5',
      commerceAreas: [{ name: 'Burger' }, { name: 'Döner' }],
    };
    const brief = prepareRestaurantParamsWithRestaurantType(entry, 3, 'get-popular');
    expect(brief).toMatchObject({
      restaurant_index: 3,
      restaurant_category_name: 'get-popular',
      restaurant_kitchen_name: 'Burger, Döner',
      restaurant_marked: 'Yeni,Qr',
      restaurant_distance: 350.5,
      restaurant_stars: 0,
      restaurant_lat_long: { latitude: 40.98, longitude: 29.02 },
    });
    // Without the fourth argument the bonus fields must not be there at all.
    expect(brief).not.toHaveProperty('restaurant_vp_earning');
    // Passing true asks for the longer form, in which missing bonus and review data become false
    // and 0.
    expect(prepareRestaurantParamsWithRestaurantType(entry, 3, '', true)).toMatchObject({
      restaurant_vp_earning: false,
      restaurant_vp_amount: 0,
      restaurant_qr_available: true,
      number_of_reviews: 0,
    });
  });

  // No bonus value and a value of 0 both earn nothing, but the amount keeps them apart as
  // undefined and 0. The list entry above, which has no bonus info whatsoever, is told as 0.
  it.each([
    [undefined, false, undefined],
    [0, false, 0],
    [5, true, 5],
  ])('tell a bonus of %p', (bonusEarningValue, earns, amount) => {
    const earning = { ...detail, brandBonusEarningInfo: { bonusEarningValue } };
    const parameters = prepareRestaurantParamsWithRestaurantDetail(earning, '', true);
    expect(parameters.restaurant_vp_earning).toBe(earns);
    expect(parameters.restaurant_vp_amount).toBe(amount);
  });

  // One page is enough for campaigns to count, even an empty object, while an empty list of pages
  // does not. An empty coupon code counts as no coupon.
  it.each([
    [{ pages: [{}] }, 'WELCOME', 'Campaign and Coupon'],
    [{ pages: [{}] }, undefined, 'Campaign'],
    [{ pages: [] }, 'WELCOME', 'Coupon'],
    [undefined, '', ''],
  ])('tell the offers of %p and coupon %p', (campaigns, coupon, expected) => {
    expect(
      prepareRestaurantParamsWithRestaurantDetail(detail, '', false, campaigns, coupon),
    ).toMatchObject({ restaurant_promotions: expected });
  });
});

/**
 * The ids are made from the price, so lines with different prices stay distinct. With a quantity
 * of 1 the amount equals the price unless a test overrides it.
 */
const line = (price: number, more: Partial<CartItem> = {}): CartItem => ({
  itemId: `line-${price}`,
  productId: `product-${price}`,
  productName: 'Tost',
  quantity: 1,
  price,
  amount: price,
  storeId: 's1',
  ...more,
});

describe('cart parameters', () => {
  it('sum up the lines', () => {
    // The prices add up to 60, which gives the average of 20 over three lines. The first line's
    // amount is 8 after its discount of 2, so the amounts add up to 58.
    const items = [line(10, { discount: 2, amount: 8 }), line(30), line(20)];
    const answer = { cart: { items }, totalAmount: 100, discount: 15, discountedAmount: 85 };
    expect(prepareCartParamsForEvents(answer)).toMatchObject({
      cart_discounted: true,
      cart_total_price: 85,
      cart_product_quantity: 3,
      cart_empty: false,
      cart_max_item_price: 30,
      cart_min_item_price: 10,
      cart_average_item_price: 20,
      VALUE: 85,
    });
    expect(prepareItemParamsForCartEvents(answer.cart)).toMatchObject({
      cart_total_original_price: 60,
      cart_total_price: 58,
    });
  });

  // Only a cart that is there and has no lines is called empty; a missing cart and a null list are
  // not. The first row also sets a discount of 15 against a total of 0, and the price must stay 0
  // instead of falling to -15.
  it.each([
    ['an empty cart', { cart: { items: [] }, totalAmount: 0, discount: 15 }, true],
    ['no cart', undefined, false],
    ['a cart without lines', JSON.parse('{"cart":{"items":null}}'), false],
  ])('tell %s', (_, answer, isEmpty) => {
    expect(prepareCartParamsForEvents(answer)).toMatchObject({
      restaurant_status: 'Close',
      cart_total_price: 0,
      cart_product_quantity: 0,
      cart_empty: isEmpty,
      cart_max_item_price: 0,
      cart_min_item_price: undefined,
      cart_average_item_price: undefined,
    });
  });

  // The minimum is 100. In the first two rows one of the amounts falls short, which is enough to
  // close the checkout, while amounts of 0 leave it open. The last row has enough in both amounts
  // and is refused for its result code alone.
  it.each([
    [0, 120, 80, false],
    [0, 80, 120, false],
    [0, 100, 100, true],
    [0, 0, 0, true],
    [6, 120, 120, false],
  ])('result %p, total %p, reduced to %p: checkout open %p', (infoCode, total, reduced, isOpen) => {
    const shop = { id: 's1', deliveryInfo: { minimumBasketAmount: 100 } };
    expect(getCheckoutButtonState({ infoCode }, shop, total, reduced)).toBe(isOpen);
  });
});

describe('order parameters', () => {
  // Has no scheduled date: the preorder test adds one, and the test of an order for now relies on
  // its absence.
  const checkout: PaymentConfig = {
    paymentType: 'single',
    orderMode: '0',
    orderNote: {
      note: '',
      isCheckbox: false,
      isContactlessDelivery: true,
      isRingTheBell: false,
      isService: true,
    },
  };

  // Day 1 is today and day 2 is tomorrow. At 22:30, tomorrow's 09:05 is less than eleven hours
  // away, so the label must follow the calendar day and not the hours that pass.
  it.each([
    [1, '23:15', 'Today'],
    [2, '09:05', 'Tomorrow'],
    [2, '23:15', 'Tomorrow'],
  ])('tell day %p at %s as it was chosen', (day, time, label) => {
    // toISOString writes the moment in UTC, so the chosen time survives only if the builder
    // converts it back to local clock time.
    const scheduledOrderDate = convertToIsoDate(day, time).toISOString();
    expect(prepareOrderParamsInfo({ ...checkout, scheduledOrderDate })).toMatchObject({
      order_type: 'Preorder',
      order_preorder_day: label,
      order_preorder_time: time,
    });
  });

  it('tell an order for now', () => {
    // The strict comparison demands order_validation as a key even though its value is undefined.
    expect(prepareOrderParamsInfo(checkout)).toStrictEqual({
      order_type: 'Order',
      order_preorder_day: '',
      order_preorder_time: '',
      order_validation: undefined,
      order_contactlessDelivery: true,
      order_dontPressDoorbell: false,
      order_dontWantService: true,
      order_note: '',
      order_has_note: false,
      takeaway_type: 'Restaurant',
    });
  });
});

describe('product parameters', () => {
  // The product's price of 0 counts as none, so the channel's 90 is taken. The channel's
  // discounted price of 0 likewise does not make the product discounted.
  const product = {
    productId: 'p1',
    name: 'Tost',
    price: 0,
    pricesBasedOnSalesChannel: [{ salesChannelId: 'c', price: 90, discountedPrice: 0 }],
    choiceGroups: [],
  };

  it('take the channel price where the product has none', () => {
    expect(prepareProductInfoParamsForEvents(product)).toMatchObject({
      item_price: 90,
      item_has_image: false,
      item_has_options: true,
      item_discounted: false,
    });
  });

  it('list a menu by the product at the place of each tab', () => {
    // The three helpers build a menu from the inside out: products, sections that hold them, and
    // tabs that hold sections.
    const dish = (productName: string) => ({ id: productName, productName, price: 5, search: '' });
    const section = (label: string, names: string[]) => ({
      id: label,
      label,
      direction: 'vertical' as const,
      data: names.map(dish),
    });
    const tab = (id: string, data: CatalogTab['data']): CatalogTab => ({
      id,
      label: id.toUpperCase(),
      direction: 'vertical',
      data,
    });
    // A tab's position picks both the section and the product within it. Tab 1 takes its section
    // 1, 'b2', and there product 1, 'Poğaça'. Tab 2 has no section 2, so its product fields are
    // undefined.
    const menu = [
      tab('a', [section('a1', ['Çay', 'Ayran'])]),
      tab('b', [section('b1', ['Tost']), section('b2', ['Simit', 'Poğaça'])]),
      tab('c', [section('c1', ['Lokum'])]),
    ];
    // For arrays toMatchObject compares the length too, so a tab without a matching product must
    // still yield an entry.
    expect(prepareProductDataForFirebase(menu, detail, 'Menu')).toMatchObject([
      { item_id: 'a', item_list_name: 'A', item_name: 'Çay', item_category2: 'a1', index: 0 },
      { item_id: 'b', item_name: 'Poğaça', item_category2: 'b2', item_category5: 'Ürün Detay' },
      { item_id: 'c', item_name: undefined, price: undefined, item_category2: undefined },
    ]);
  });

  it('name the options of an option', () => {
    const option = (choiceItemName: string, subItemOptions?: ItemOption[]): ItemOption => ({
      choiceGroupId: 'g',
      choiceGroupName: 'İçecek',
      choiceItemId: choiceItemName,
      choiceItemName,
      actionWayInfoValue: 0,
      isSelected: true,
      subItemOptions,
    });
    // The inner list of options comes back as an object keyed by name, here with 'Buzlu' as the
    // key.
    const variants = prepareItemVariantsForEvents([option('Ayran', [option('Buzlu')])]);
    expect(variants).toMatchObject([
      { choiceItemName: 'Ayran', subItemOptions: { Buzlu: { choiceItemId: 'Buzlu' } } },
    ]);
    // Not every field of an option is carried over to the event, and this one must be dropped.
    expect(variants?.[0]).not.toHaveProperty('actionWayInfoValue');
  });
});

/**
 * The code doubles as the id, and only the code and the active flag vary between the rows that use
 * this.
 */
const channel = (salesChannelCode: SalesChannel['salesChannelCode'], isActive = true) => ({
  salesChannelId: salesChannelCode,
  salesChannelCode,
  salesChannelName: '',
  isActive,
  isDisplay: true,
  description: '',
  image: '',
});

/**
 * Meets the conditions for the user's, the store's and the QR mark at once, so the row that uses
 * it also fixes the order of the marks.
 */
const campaign = {
  isUserSpecialCampaign: true,
  deliveryInfo: { storeSpecific: true },
  salesChannelIds: ['qr'],
};

describe('labels and small values', () => {
  // Each row holds a title, a function and its result. The function runs inside the test, after
  // the clock was set; a value worked out in the table itself would use the real date. Positions
  // of cards count from 1, and without channels the delivery card is expected second. From
  // 22:10:30 to 22:30 are 19 and a half minutes, told as 19. A birthday counts from its own day:
  // 36 the day before, 37 on the day.
  it.each<[string, () => unknown, unknown]>([
    ['the second card', () => findMerchantIndex([channel('Delivery')], 'Pickup'), 2],
    ['the first card', () => findMerchantIndex([channel('Delivery')], 'Delivery'), 1],
    ['a card without channels', () => findMerchantIndex(undefined, 'Delivery'), 2],
    [
      'the start screen',
      () =>
        prepareSplitScreenViewParams([channel('Pickup'), channel('Delivery', false)], true, false),
      {
        dv_status: false,
        pk_status: true,
        dv_location: 2,
        user_location_permission: false,
        pk_location: 1,
        address_added: true,
        location_approve: false,
      },
    ],
    [
      'the marks of a campaign',
      () => prepareCampaignPromotionBadgeForEvent(campaign, 'qr'),
      ['Sana Özel', 'Dorvel', 'Restorana Özel', 'QR'],
    ],
    [
      'the marks of a coupon',
      () => prepareCouponPromotionBadgeForEvent({ salesChannelIds: ['d', 'x', 'p'] }, 'd', 'p'),
      ['Dorvel', '', 'Pikaro'],
    ],
    ['the last tab', () => generateBottomPageNameFromIndex(4), 'Veskopay'],
    ['no tab', () => generateBottomPageNameFromIndex(5), ''],
    ['a tapped tab', () => getClickedItemLabel('orders'), 'Siparişlerim'],
    ['an unknown tab', () => getClickedItemLabel('profile'), 'Unknown Item'],
    ['an order status', () => getOrderStatusText(11), 'RestaurantPreparedOrderSmartBox'],
    ['an unknown order status', () => getOrderStatusText(12), 'Unknown Status'],
    ['the day before a birthday', () => calculateUserAge('1990-03-06'), '36'],
    ['a birthday', () => calculateUserAge('1990-03-05'), '37'],
    ['no birthday', () => calculateUserAge(), ''],
    ['a team', () => userTeamName([{ teamId: 4, name: 'Moda' }], 4), 'Moda'],
    ['no team', () => userTeamName([{ teamId: 4, name: '' }], 4), 'Belirtmek istemiyorum'],
    ['changed fields', () => getDifferentKeys({ a: 1, b: 2 }, { a: 1, b: 3 }), ['b']],
    ['nothing to compare with', () => getDifferentKeys({ a: 1 }), []],
    ['today', getCurrentDate, '5/3/2027'],
    ['a wait', () => getDifferenceBetweenTwoDates('2027-03-05T22:10:30+03:00'), 19],
  ])('%s', (_, read, expected) => expect(read()).toStrictEqual(expected));
});
