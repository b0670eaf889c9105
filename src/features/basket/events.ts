import {
  adjustEventForBeginCheckout,
  adjustEventForBeginCheckoutDorvel,
  adjustEventForBeginCheckoutPikaro,
  adjustEventForViewCart,
  withAmount,
} from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { insiderItemRemovedFromCart } from '#/analytics/insider';
import {
  getCheckoutButtonState,
  prepareCartParamsForEvents,
  prepareItemParamsForCartEvents,
} from '#/analytics/parameters/cart';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareProductInfoParamsForBasketEvents } from '#/analytics/parameters/product';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';
import { StoreStatus } from '#/services/enums/orderEnums';
import type { ResponseResult } from '#/services/enums/responseResult';

import type { Cart, CartBlock, CartItem, CartStoreInfo } from './data/cart';
import { isSameRecommendationID } from './data/recommendation';

const BASKET_PAGE = 'Basket Page';
const CART_PAGE = 'Cart Page';

const storeOf = (answer?: Cart | null) => answer?.cart?.items?.[0]?.storeInfo;

/** A line as the page's visits report it. */
const shownItem = (line: CartItem, index: number) => ({
  item_id: line.productId,
  item_name: line.productName,
  item_brand: line.storeInfo?.brandName ?? '',
  item_variant: (line.itemOptions ?? []).map(({ choiceItemName }) => choiceItemName).join(', '),
  item_category4: isSameRecommendationID(line.productId),
  price: line.price,
  index,
  quantity: line.quantity,
});

/** The same, as a removal reports it: one unit, whatever the line holds. */
const removedItem = (line: CartItem, index: number) => ({
  item_id: line.productId,
  item_name: line.productName,
  item_category: '',
  item_category2: '',
  item_category3: '',
  item_category5: '',
  item_variant: line.itemOptions ?? '',
  price: line.price,
  index,
  quantity: 1,
});

/** What the engagement service knows of a basket, whether it is looked at or paid for. */
const engagementBasket = (merchant: Merchant, answer?: Cart | null) => {
  const lines = answer?.cart?.items ?? [];
  const bestOffers = answer?.cart?.bestOffers;
  return {
    brand_name: storeOf(answer)?.brandName ?? '',
    brand_id: storeOf(answer)?.brandId ?? '',
    product_name: lines,
    usage_type: merchant,
    currency: 'TRY',
    final_price: String(answer?.discountedAmount ?? 0),
    Is_campaign: Boolean(bestOffers),
    product_quantity: String(lines.length),
    product_image_url: lines.map(({ productImage = '' }) => productImage),
    unit_sale_price: lines.map(({ discount = 0 }) => discount),
    campaign_id: bestOffers?.[0]?.campaignCode ?? '',
  };
};

// Looking at the basket

export function viewCartEvent(
  merchant: Merchant,
  answer: Cart | null | undefined,
  isLoggedIn?: boolean,
): void {
  if (!answer) return;
  viewCartEventForFullstory(merchant, answer, isLoggedIn);
  viewCartEventForFirebase(merchant, answer, isLoggedIn);
  adjustEventForViewCart(answer.cart?.userId, withAmount(answer));
}

export const viewCartEventForFullstory = quietly(
  (merchant: Merchant, answer: Cart, isLoggedIn?: boolean) =>
    fullstoryEvent('view_cart', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, BASKET_PAGE),
      ...prepareCartParamsForEvents(answer),
      restaurant_delivery_fee: answer.cart?.serviceFee,
    }),
);

export const viewCartEventForFirebase = quietly(
  (merchant: Merchant, answer: Cart, isLoggedIn?: boolean) => {
    const { cart, totalAmount = 0, discountedAmount = 0, discount } = answer;
    const store = storeOf(answer);
    const parameters = {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      restaurant_id: store?.id ?? '',
      restaurant_promotion: cart?.campaign ? 'campaign|coupon' : '',
      restaurant_favorited: store?.isFavorite ?? false,
      restaurant_distance: store?.distanceInMeters ?? 0,
      ab_testing: 'Default',
      cart_orginal_value: totalAmount,
      cart_discounted: Boolean(discount),
      cart_empty: cart?.items?.length === 0,
      currency: 'TRY',
      value: discountedAmount,
      items: (cart?.items ?? []).map(shownItem),
    };
    logEvent('view_cart', parameters);
    const band = AMOUNT_BANDS.find(
      ({ above, below }) => discountedAmount > above && discountedAmount < below,
    );
    if (band) logEvent(band.event, parameters);
  },
);

const AMOUNT_BANDS = [
  { event: 'view_cart_bir', above: 210, below: 250 },
  { event: 'view_cart_iki', above: 415, below: 500 },
  { event: 'view_cart_uc', above: 650, below: 750 },
  { event: 'view_cart_dort', above: 850, below: 1000 },
];

export const insiderCustomViewCartEvent = quietly((merchant: Merchant, answer?: Cart | null) =>
  tagEngagementEvent('basket_page_visited', {
    ...engagementBasket(merchant, answer),
    basket_price: String(answer?.amount ?? 0),
    product_id: (answer?.cart?.items ?? []).map(({ itemId }) => itemId),
  }),
);

// On to the checkout

export function beginCheckoutEvent(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  answer: Cart | null | undefined,
): void {
  beginCheckoutEventForFullstory(merchant, isLoggedIn, answer);
  beginCheckoutEventForFirebase(merchant, isLoggedIn, answer);
  insiderBeginCheckout(merchant, answer);
  if (!answer) return;

  const attributed = [answer.cart?.userId, withAmount(answer)] as const;
  adjustEventForBeginCheckout(...attributed);
  if (merchant === MerchantEnum.Pickup) adjustEventForBeginCheckoutPikaro(...attributed);
  if (merchant === MerchantEnum.Delivery) adjustEventForBeginCheckoutDorvel(...attributed);
}

const TAKES_SCHEDULED_ORDERS: (StoreStatus | undefined)[] = [
  StoreStatus.ActiveSales_ActiveScheduledOrder,
  StoreStatus.PassiveSales_ActiveScheduledOrder,
];

export const beginCheckoutEventForFullstory = quietly(
  (merchant: Merchant, isLoggedIn: boolean | undefined, answer: Cart | null | undefined) =>
    fullstoryEvent('begin_checkout', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, BASKET_PAGE),
      ...prepareCartParamsForEvents(answer),
      restaurant_status: storeOf(answer)?.isActive,
      restaurant_delivery_fee: answer?.cart?.serviceFee,
      restaurant_scheduled_order: TAKES_SCHEDULED_ORDERS.includes(storeOf(answer)?.status),
      cart_orginal_value: answer?.amount,
    }),
);

export const beginCheckoutEventForFirebase = quietly(
  (merchant: Merchant, isLoggedIn: boolean | undefined, answer: Cart | null | undefined) =>
    logEvent('begin_checkout', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      items: (answer?.cart?.items ?? []).map(shownItem),
      currency: 'TRY',
      value: answer?.totalAmount ?? 0,
      coupon: answer?.cart?.bestOffers?.[0]?.couponCodes ?? '',
      restaurant_id: storeOf(answer)?.id ?? '',
      ab_testing: 'Default',
      cart_orginal_value: answer?.amount ?? 0,
      cart_discounted: Boolean(answer?.discount),
    }),
);

export const insiderBeginCheckout = quietly((merchant: Merchant, answer?: Cart | null) =>
  tagEngagementEvent('begin_checkout', {
    ...engagementBasket(merchant, answer),
    basket_price: String(Math.round(answer?.amount ?? 0)),
  }),
);

// From one channel to the other. `merchant` is the one in which the basket is now.

export function switchedCartViewEvent(
  merchant: Merchant,
  answer: Cart,
  previousTotal: number | undefined,
  isLoggedIn?: boolean,
): void {
  switchedCartViewEventForFullstory(merchant, answer, previousTotal, isLoggedIn);
  switchedCartViewEventForFirebase(merchant, answer, previousTotal, isLoggedIn);
}

export const switchedCartViewEventForFullstory = quietly(
  (merchant: Merchant, answer: Cart, previousTotal: number | undefined, isLoggedIn?: boolean) =>
    fullstoryEvent('switched_cart_view', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, BASKET_PAGE),
      ...prepareCartParamsForEvents(answer),
      restaurant_name: storeOf(answer)?.name ?? '',
      brand_name: storeOf(answer)?.brandName ?? '',
      restaurant_id: storeOf(answer)?.id ?? '',
      restaurant_status: storeOf(answer)?.isActive || '',
      restaurant_delivery_fee: answer.cart?.serviceFee || '',
      cart_total_price_difference: difference(answer, previousTotal) || '',
    }),
);

export const switchedCartViewEventForFirebase = quietly(
  (merchant: Merchant, answer: Cart, previousTotal: number | undefined, isLoggedIn?: boolean) => {
    const { Delivery, Pickup } = MerchantNameForEvents;
    const isPickup = merchant === MerchantEnum.Pickup;
    logEvent('usage_type_changed', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      old_usage_type: isPickup ? Delivery : Pickup,
      new_usage_type: isPickup ? Pickup : Delivery,
      old_cart_total_price: previousTotal ?? 0,
      new_cart_total_price: answer.amount ?? 0,
      cart_total_price_difference: difference(answer, previousTotal) || 0,
    });
  },
);

const difference = ({ amount = NaN }: Cart, previousTotal = NaN) => amount - previousTotal;

// Fewer products, and more

export function removeFromCartEvent(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  line: CartItem,
): void {
  logEvent('remove_from_cart', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    currency: 'TRY',
    value: line.price,
    items: [
      {
        ...removedItem(line, 1),
        item_brand: line.storeInfo?.brandInfo?.brandName ?? '',
        item_category4: isSameRecommendationID(line.productId),
      },
    ],
    restaurant_id: line.storeInfo?.id ?? '',
    ab_testing: 'Default',
  });
  insiderItemRemovedFromCart(line.productId);
}

export const removeAllFromCartEvent = quietly(
  (merchant: Merchant, isLoggedIn: boolean | undefined, answer: Cart | null | undefined) => {
    const lines = answer?.cart?.items;
    const store = storeOf(answer);
    fullstoryEvent('remove_all_from_cart', {
      ...prepareChannelInfoParamsForEvents(merchant, undefined, CART_PAGE),
      cart_discounted: Boolean(answer?.cart?.bestOffers?.length),
      cart_total_original_price: answer?.totalAmount ?? 0,
      cart_total_price: answer?.discountedAmount ?? 0,
      restaurant_name: store?.name ?? '',
      restaurant_id: store?.id ?? '',
      brand_name: store?.brandInfo?.brandName ?? '',
      item_id: lines?.map(({ itemId }) => itemId) ?? [''],
      item_name: lines?.map(({ productName }) => productName) ?? [''],
    });
    logEvent('remove_from_cart', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      currency: 'TRY',
      items: (lines ?? []).map((line, index) => ({
        ...removedItem(line, index),
        item_brand: line.storeInfo?.brandName ?? '',
        item_category4: '',
        value: (line.price ?? 0) * line.quantity || 0,
      })),
      restaurant_id: store?.id,
      ab_testing: 'Default',
    });
  },
);

/** The swipe that deletes a line, before anything is sent. */
export const removeItemFromCartEvent = quietly(
  (merchant: Merchant, line: CartItem, cart: CartBlock | null | undefined, isLoggedIn?: boolean) =>
    fullstoryEvent('remove_item_from_cart', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, CART_PAGE),
      ...prepareItemParamsForCartEvents(cart),
      item_id: line.itemId,
      item_name: line.productName,
    }),
);

export const insiderPlusProduct = (line: CartItem): void =>
  tagEngagementEvent('cart_add_product', {
    product_name: line.productName,
    brand_name: line.storeInfo?.brandName ?? '',
    amount: String(line.discount ?? 0),
  });

export const insiderDeleteBasket = (): void => tagEngagementEvent('cart_clearance');

export const addItemButtonClickEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'add_item_button_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, CART_PAGE),
  );

export const cartAddMoreItemClickEvent = (
  merchant: Merchant,
  store: CartStoreInfo | undefined,
  result: ResponseResult | undefined,
  totalAmount: number | undefined,
  discountedAmount: number | undefined,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('cart_add_more_item_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, CART_PAGE),
    restaurant_name: store?.name ?? '',
    restaurant_id: store?.id,
    go_checkout_is_active: getCheckoutButtonState(result, store, totalAmount, discountedAmount),
  });

/** A product has been added from the menu to which the basket had led. */
export const cartAddMoreItemDoneEvent = (
  line: CartItem | undefined,
  merchant: Merchant,
  quantity: number,
  search?: string,
): void =>
  fullstoryEvent('cart_add_more_item_done', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, CART_PAGE),
    ...prepareProductInfoParamsForBasketEvents(line, quantity, search),
  });
