import { OrderStatusCodeEnum as Status } from '../src/services/enums/orderEnums';
import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { press } from './phone';
import { type Event, eventsOf, expectUntold, linesOf, recordedCalls } from './recordedEvents';

test.use({ geolocation: KIZILAY });

const GUEST = { usage_type: 'Dorvel', login_status: 'Logout' };
const USER = { usage_type: 'Dorvel', login_status: 'Login' };
const RINGS = { item_id: 'tombul-burger-onion-rings' };
const TWO_RINGS = { ...RINGS, quantity: '2', value: '190' };

/** From the introduction to the rated order. Only the order within each service counts. */
const expected = (orderId: string): Event[] => [
  ['sessionRecording', 'onboarding_view', { page: 'Onboarding Page' }],
  ['sessionRecording', 'onboarding_next_click', { step: 1 }],
  ['sessionRecording', 'onboarding_success'],

  ['engagement', 'visitHomePage'],
  ['engagement', 'home_page_visit', { neighbourhood: 'Kızılay' }],
  ['eventAnalytics', 'split_screen_view', { login_status: 'Logout', address_added: true }],
  ['engagement', 'view_home_screen'],
  ['sessionRecording', 'split_screen_view', { usage_type: 'Split', user_city: 'Ankara' }],
  ['eventAnalytics', 'usage_type_selection', { ...GUEST, address_added: true }],
  ['engagement', 'usage_type_selected', { login_type: 'Delivery' }],
  ['sessionRecording', 'usage_type_selection', GUEST],
  ['sessionRecording', 'home_page_view', { ...GUEST, page: 'Home Page' }],

  ['eventAnalytics', 'restaurant_selected', { ...GUEST, restaurant_id: 'tombul-burger-kizilay' }],
  ['attribution', 'restaurantSelected', { user_id: '' }],
  ['sessionRecording', 'restaurant_selected', GUEST],
  ['eventAnalytics', 'view_item_list', GUEST],
  ['sessionRecording', 'view_item_list', { page: 'Item Listing Page' }],

  ['eventAnalytics', 'select_item', GUEST],
  ['sessionRecording', 'select_item', RINGS],
  ['engagement', 'visitProductPage', { id: 'tombulburgeronionrings', price: 95 }],
  ['eventAnalytics', 'view_item', { value: 95, currency: 'TRY' }],
  ['attribution', 'viewItem', RINGS],
  ['attribution', 'viewItemDorvel', RINGS],
  ['appEvents', 'ViewedContent', { ContentID: RINGS.item_id }],
  ['sessionRecording', 'view_item', { ...RINGS, item_price: 95 }],
  ['sessionRecording', 'increase_item_quantity', { page: 'item detaıl page' }],

  ['engagement', 'addedToCart'],
  ['appEvents', 'AddedToCart', { Content: `[{"id":"${RINGS.item_id}","quantity":2}]` }],
  ['eventAnalytics', 'add_to_cart', { value: 190 }],
  ['engagement', 'cart_add_new_product', { brand_name: 'Tombul Burger' }],
  ['attribution', 'addToCart', { ...RINGS, quantity: '2', value: '95' }],
  ['attribution', 'addToCartDorvel', { ...RINGS, quantity: '2', value: '95' }],
  ['sessionRecording', 'add_to_cart', { item_quantity: 2, item_total_price: 190 }],
  ['sessionRecording', 'go_back_button_click', { page: 'Product Detail' }],
  ['sessionRecording', 'go_to_cart_button_view', { cart_total_price: 190 }],
  ['sessionRecording', 'go_to_cart_button_click', { cart_total_price: 190 }],

  ...everywhere('view_login_screen'),
  ...everywhere('login_phone_filled').slice(0, 2),
  ['eventAnalytics', 'login_confirm', { method: 'mobile_number' }],
  ['engagement', 'login_start', { login_type: 'mobile_number' }],
  ['sessionRecording', 'login_confirm', { country_code: '+90', user_phone: '5551112233' }],
  ...everywhere('login_phone_auth'),
  ...everywhere('confirm_otp_button_click').slice(0, 2),
  ...everywhere('login_successful'),
  ['attribution', 'login', { user_id: '1' }],

  ['appEvents', 'view_cart'],
  ['engagement', 'visitCartPage'],
  ['engagement', 'basket_page_visited', { basket_price: '190', final_price: '190' }],
  ['eventAnalytics', 'view_cart', { ...USER, value: 190, cart_empty: false }],
  ['attribution', 'viewCart', TWO_RINGS],
  ['sessionRecording', 'view_cart', { ...USER, VALUE: 190 }],

  ['sessionRecording', 'begin_checkout', { page: 'Basket Page', cart_orginal_value: 190 }],
  ['eventAnalytics', 'begin_checkout', { ...USER, value: 190 }],
  ['engagement', 'begin_checkout', { basket_price: '190' }],
  ['attribution', 'beginCheckout', TWO_RINGS],
  ['attribution', 'beginCheckoutDorvel', TWO_RINGS],
  ['appEvents', 'begin_checkout'],
  ['engagement', 'begin_checkout', { basket_price: '190' }],
  ['sessionRecording', 'checkout_page_view', { checkout_total_price: 190 }],

  ['sessionRecording', 'create_order_click', { user_uid: '1', order_type: 'Order' }],
  ['engagement', 'begin_checkout', { basket_price: '190' }],
  ['sessionRecording', 'purchase', { order_id: orderId, order_total_price: 190 }],
  ['eventAnalytics', 'purchase', { ...USER, transaction_id: orderId, value: 190 }],
  ['attribution', 'purchase', { ...TWO_RINGS, revenue: 190 }],
  ['attribution', 'purchaseDorvel', { ...TWO_RINGS, revenue: 190 }],
  ['appEvents', 'Purchase'],
  ['sessionRecording', 'order_progress_view', USER],
  ['sessionRecording', 'order_success_screen_view', { order_id: orderId, order_total_price: 190 }],
  ['engagement', 'purchase', { id: orderId, price: 190 }],

  ['sessionRecording', 'my_orders_page_view', { myorders_has_order: true }],
  ['sessionRecording', 'scoring_button_click', { page: 'Orders Page' }],
  ['sessionRecording', 'give_point_bottom_sheet_view'],
  ['sessionRecording', 'give_point_bottom_sheet_click'],
  ['eventAnalytics', 'restaurant_scoring', { service_rate: 5, taste_rate: 4, delivery_rate: 3 }],
  ['engagement', 'restaurant_point', { service_point: '5', food_point: '4', delivery_point: '3' }],
  ['sessionRecording', 'give_point_to_order', { service_rate: 5, taste_rate: 4 }],
  ['sessionRecording', 'my_orders_page_view', { myorders_has_order: true }],
];

/** Steps of the sign-in that go to several services by one name. */
function everywhere(name: string): Event[] {
  return [
    ['sessionRecording', name],
    ['eventAnalytics', name],
    ['engagement', name],
  ];
}

/** Tell what has arrived on a page, or whose phone it is, whenever that is known. */
const AT_ANY_TIME = [
  'restaurant_view',
  'view_promotion',
  'campaign_page_view',
  'campaigns_page_listed',
  'campaigns_visited',
  'active_order_view',
  'explore_restaurants_from_map_view',
  'view_information',
  'view_tooltip',
  'SignUp',
];

test('every service can follow a customer from the introduction to the rated order', async ({
  page,
  launch,
  backend,
}) => {
  test.slow();
  const seen = (text: string) =>
    page.getByText(text, { exact: true }).locator('visible=true').first();

  const generalSettings = { isFullStoryActive: true };
  await page.request.post('/_test/app-settings', { data: { generalSettings } });
  await launch({ isFirst: true });
  // Before the operator's settings are there, nothing is recorded.
  await expect.poll(async () => JSON.stringify(await recordedCalls(page))).toContain('onboarding_');
  await press(page, 'Devam Et');
  await expect(page.getByText('Fırsatları Kaçırma!')).toBeInViewport();
  await press(page, 'Devam Et');

  await expect(seen('Kızılay')).toBeVisible();
  await expect(seen('Popüler Restoranlar')).toBeVisible();
  await press(page, /^Dorvel/);
  await seen('Tombul Burger Kızılay').click();
  await seen('Soğan Halkası').click();
  await press(page, 'Artır');
  await press(page, /^Sepete Ekle/);
  await press(page, 'Sepete Git');

  await page.getByLabel('Telefon Numaran*').fill('5551112233');
  await press(page, 'Devam Et');
  await page.getByLabel(/1\/6$/).fill('123456');
  await press(page, 'Onayla');
  await press(page, 'Devam Et');
  await press(page, 'Siparişi Oluştur');
  await expect(seen('Siparişin Alındı')).toBeVisible();

  const [order] = backend.world.orders.of('1');
  if (!order) throw new Error('Nothing was ordered.');
  backend.world.orders.move(order, Status.Delivered);
  await press(page, 'Siparişlerime Git');
  await press(page, 'Değerlendir');
  for (const answer of ['Servis 5', 'Lezzet 4', 'Teslimat 3']) {
    await press(page, answer, 'radio');
  }
  await press(page, 'Değerlendir');
  await expect(seen('Puanlamanı Gör')).toBeVisible();

  const table = expected(order.orderId);
  const told = async () =>
    eventsOf(await recordedCalls(page)).filter(([, name]) => !AT_ANY_TIME.includes(name));
  await expect.poll(async () => linesOf(await told(), table)).toEqual(linesOf(table, table));
  await expectUntold(page, /\b123456\b/);
});
