import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareCartParamsForEvents } from '#/analytics/parameters/cart';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareOrderParamsInfo } from '#/analytics/parameters/order';
import type { Cart, CartBlock } from '#/features/basket/data/cart';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import type { Merchant } from '#/services/channel/merchant';
import { OrderModeEnum, StoreStatus } from '#/services/enums/orderEnums';

import type { PaymentConfig } from './data/paymentChoice';
import type { ChosenPaymentMethod } from './data/paymentMethod';

const PAGE = 'Checkout Page';

const onPage = (merchant: Merchant, isLoggedIn?: boolean) =>
  prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PAGE);

const offersOf = (cart?: CartBlock | null) => ({
  coupon_used: Boolean(cart?.couponCode),
  coupon_name: cart?.couponCode,
  campaign_used: cart?.campaign?.isApplied,
  campaign_name: cart?.campaign?.campaignName,
});

// The page

export const checkoutPageViewEvent = quietly(
  (
    merchant: Merchant,
    isLoggedIn: boolean | undefined,
    answer: Cart,
    isNothingChosen: boolean,
    methods: readonly ChosenPaymentMethod[] = [],
  ) => {
    const lines = answer.cart?.items ?? [];
    const store = lines[0]?.storeInfo;
    tagEngagementEvent('begin_checkout', {
      ...basketForEngagement(merchant, answer),
      currency: 'TRY',
      product_quantity: String(lines.length),
      product_image_url: lines.map(({ productImage }) => productImage),
      unit_sale_price: lines.map(({ discount }) => discount),
    });
    fullstoryEvent('checkout_page_view', {
      ...onPage(merchant, isLoggedIn),
      ...prepareCartParamsForEvents(answer),
      checkout_total_original_price: answer.totalAmount,
      checkout_total_price: answer.discountedAmount,
      restaurant_delivery_fee: store?.serviceFeeAmount,
      checkout_has_available_payment: isNothingChosen,
      checkout_available_payment_name: methods.map(({ name }) => name),
      ...offersOf(answer.cart),
      preorder_active: store?.isScheduledOrderAvailable,
      order_active:
        store?.status === StoreStatus.ActiveSalesPassiveScheduledOrder ||
        store?.status === StoreStatus.ActiveSales_ActiveScheduledOrder,
    });
  },
);

/** A press on the order button, whatever comes of it. */
export const createOrderClickEvent = quietly(
  (
    merchant: Merchant,
    isLoggedIn: boolean | undefined,
    checkout: PaymentConfig,
    uid: string | undefined,
    answer?: Cart,
  ) => {
    const store = answer?.cart?.items?.[0]?.storeInfo;
    fullstoryEvent('create_order_click', {
      ...onPage(merchant, isLoggedIn),
      ...prepareCartParamsForEvents(answer),
      user_uid: uid,
      restaurant_name: store?.name,
      brand_name: store?.brandInfo?.brandName,
      restaurant_id: store?.id,
      checkout_total_original_price: answer?.cart?.totalAmount,
      checkout_total_price: answer?.amount,
      restaurant_delivery_fee: answer?.cart?.serviceFee,
      ...offersOf(answer?.cart),
      ...prepareOrderParamsInfo(checkout),
    });
    tagEngagementEvent('begin_checkout', basketForEngagement(merchant, answer));
  },
);

function basketForEngagement(merchant: Merchant, answer?: Cart) {
  const lines = answer?.cart?.items ?? [];
  const bestOffers = answer?.cart?.bestOffers;
  const textOf = (amount?: number) => (amount ? String(amount) : '');
  return {
    brand_name: lines[0]?.storeInfo?.brandName ?? '',
    brand_id: lines[0]?.storeInfo?.brandId ?? '',
    product_name: lines,
    usage_type: merchant,
    basket_price: textOf(answer?.amount),
    final_price: textOf(answer?.discountedAmount),
    Is_campaign: Boolean(bestOffers),
    campaign_id: bestOffers?.[0]?.campaignCode ?? '',
  };
}

// Its sections

export function checkoutAddressClickEvent(merchant: Merchant, cart?: CartBlock | null): void {
  const [line] = cart?.items ?? [];
  fullstoryPageEvent('checkout_address_click', merchant, 'Dorvel Checkout Page', {
    user_uid: cart?.userId,
    restaurant_id: line?.storeId,
    restaurant_status: line?.storeInfo?.isActive === true ? 'Open' : 'Close',
    restaurant_scheduled_order: line?.storeInfo?.isScheduledOrderAvailable === true,
  });
}

export const orderTypeClickEvent = (
  merchant: Merchant,
  time: 'now' | 'future',
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('order_type_click', {
    ...onPage(merchant, isLoggedIn),
    clicked_order_type: time === 'now' ? 'Order' : 'Preorder',
  });

/** `orderMode` is a value of `OrderModeEnum`. */
export const takeAwayTypeClicekEvent = (
  merchant: Merchant,
  orderMode: string,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('takeaway_type_click', {
    ...onPage(merchant, isLoggedIn),
    clicked_takeaway_type: orderMode === OrderModeEnum.EatIn ? 'Restaurant' : 'Package',
  });

export const changePaymentTypeClickEvent = (merchant: Merchant, page: string): void =>
  fullstoryPageEvent('change_payment_type_click', merchant, page);

export const goCheckoutPromotionsEvent = (merchant: Merchant): void =>
  fullstoryPageEvent('go_checkout_promotions', merchant, PAGE);

export const mySavedNotesClickEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent('my_saved_notes_click', onPage(merchant, isLoggedIn));

export const savedNotesBottomSheetViewEvent = (
  merchant: Merchant,
  noteCount: number,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('saved_notes_bottom_sheet_view', {
    ...onPage(merchant, isLoggedIn),
    note_amount: noteCount,
  });

export const savedNotesBottomSheetClickEvent = (
  button: 'Seç' | 'Sil',
  note: string,
  noteCount: number,
  merchant: Merchant,
): void =>
  fullstoryPageEvent('saved_notes_bottom_sheet_click', merchant, PAGE, {
    notes_clicked_button: button,
    note_content: note,
    note_amount: noteCount,
  });
