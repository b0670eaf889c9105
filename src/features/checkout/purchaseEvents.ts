import {
  adjustEventForPurchase,
  adjustEventForPurchaseBelkora,
  adjustEventForPurchaseDorvel,
  adjustEventForPurchasePikaro,
  withAmount,
} from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { insiderProductIdClear } from '#/analytics/insider';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import {
  getHoursFromDate,
  handleScheduleOrderDay,
  prepareOrderParamsInfo,
} from '#/analytics/parameters/order';
import type { Cart } from '#/features/basket/data/cart';
import { isSameRecommendationID } from '#/features/basket/data/recommendation';
import type { Order } from '#/features/orders/data/order';
import { quietly, report } from '#/platform/attempt';
import { reportPurchase } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import { AddressDeliveryType, type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { PaymentTypeEventEnum } from '#/services/enums/eventEnums';
import { OrderModeEnum } from '#/services/enums/orderEnums';
import { wallClockDate } from '#/services/format/date';

import { type PaymentConfig, PaymentManagementEnum } from './data/paymentChoice';

/** A placed order, with what the checkout knew of it before it forgot. */
export interface Purchase {
  merchant: Merchant;
  isLoggedIn: boolean | undefined;
  cart?: Cart;
  checkout: PaymentConfig;
  order?: Order;
  /** Of the address that it goes to. */
  addressType?: number;
  preOrderId: string;
  /** Absent where nobody knows. */
  isRepeated?: boolean;
}

/** One that cannot be told of it must not cost the others the sale. */
export const purchaseEvent = (purchase: Purchase): void =>
  [purchaseEventForFullstory, purchaseEventForFirebase, purchaseEventForAdjust].forEach((tell) =>
    report(() => tell(purchase)),
  );

/** The service wants the general event first, then the channel's, then the brand's. */
function purchaseEventForAdjust({ merchant, cart: answer }: Purchase): void {
  if (!answer) return;
  const { cart } = answer;
  const given = [cart?.userId, withAmount(answer)] as const;
  adjustEventForPurchase(...given);
  if (merchant === MerchantEnum.Pickup) adjustEventForPurchasePikaro(...given);
  if (merchant === MerchantEnum.Delivery) adjustEventForPurchaseDorvel(...given);
  const brandName = cart?.items?.[0]?.storeInfo?.brandInfo?.brandName;
  if (brandName === 'Belkora') adjustEventForPurchaseBelkora(...given);
}

function purchaseEventForFullstory(purchase: Purchase): void {
  const { merchant, isLoggedIn, cart: answer, checkout, order, addressType } = purchase;
  const campaign = answer?.cart?.campaign;
  fullstoryEvent('purchase', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Checkout Page'),
    ...prepareOrderParamsInfo(checkout),
    campaign_used: campaign?.isApplied,
    campaign_name: campaign?.campaignName ?? '',
    campaign_id: campaign?.campaignId ?? '',
    order_preorder_id: purchase.preOrderId,
    ...itemPrices(order),
    ...orderParameters(order),
    payment_type: order?.paymentInfo?.paymentTypeName,
    restaurant_stars: order?.storeInfo?.averagePoint,
    restaurant_distance: order?.storeInfo?.distanceInMeters,
    restaurant_favorited: order?.storeInfo?.isFavorite,
    restaurant_status: answer?.cart?.items?.[0]?.storeInfo?.isActive === true ? 'Open' : 'Close',
    address_type: deliveryTypeOf(addressType),
  });
}

function purchaseEventForFirebase(purchase: Purchase): void {
  const { merchant, isLoggedIn, cart: answer, checkout, order, addressType } = purchase;
  const lines = answer?.cart?.items ?? [];
  const store = lines[0]?.storeInfo;
  const isDiscounted = Boolean(answer?.discount);
  logEvent('purchase', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    items: lines.map((line, index) => ({
      item_id: line.productId,
      item_name: line.productName,
      item_category4: isSameRecommendationID(line.productId),
      item_brand: line.storeInfo?.brandInfo?.brandName ?? '',
      item_variant: (line.itemOptions ?? []).map(({ choiceItemName }) => choiceItemName).join(', '),
      price: line.price,
      index,
      quantity: line.quantity,
    })),
    transaction_id: order?.orderId ?? '',
    currency: 'TRY',
    value: isDiscounted ? answer?.discountedAmount : answer?.totalAmount,
    coupon: answer?.cart?.campaign?.campaignCode ?? '',
    tax: store?.financialInfo?.taxInfo?.taxNumber ?? 0,
    shipping: answer?.cart?.serviceFee ?? 0,
    restaurant_id: store?.id ?? '',
    ab_testing: 'Default',
    cart_orginal_value: answer?.totalAmount ?? 0,
    cart_discounted: isDiscounted,
    payment_type: paymentTypeOf(checkout, order),
    takeaway_type: merchant === MerchantEnum.Pickup ? takeAwayType(checkout) : '',
    address_type: deliveryTypeOf(addressType),
    order_type: checkout.scheduledOrderDate === undefined ? 'Order' : 'Preorder',
    order_has_note: checkout.orderNote.note !== '',
    Order_repeat_status: purchase.isRepeated,
  });
}

function paymentTypeOf({ paymentType }: PaymentConfig, order?: Order): string {
  if (paymentType === PaymentManagementEnum.door_payment) return PaymentTypeEventEnum.door;
  if (paymentType === PaymentManagementEnum.single) return PaymentTypeEventEnum.single;
  return order?.paymentInfo?.b2BInfo?.paymentMethodName ?? '';
}

const takeAwayType = ({ orderMode }: PaymentConfig) =>
  orderMode === OrderModeEnum.EatIn ? 'Restaurant' : 'Package';

/** Each add-order call that was answered, whatever the answer. */
export const orderProgressViewEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'order_progress_view',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Order Success Page'),
  );

// The page of the placed order

export const orderSuccessScreenViewEvents = quietly(
  (merchant: Merchant, isLoggedIn: boolean | undefined, order?: Order) => {
    const { storeInfo, basketInfo, paymentInfo, scheduledOrderDate } = order ?? {};
    const plannedFor = scheduledOrderDate ? wallClockDate(scheduledOrderDate) : undefined;
    const prices = itemPrices(order);
    fullstoryEvent('order_success_screen_view', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Order Progress Page'),
      ...orderParameters(order),
      order_max_item_price: prices.order_max_item_price ?? 0,
      order_min_item_price: prices.order_min_item_price ?? 0,
      order_average_item_price: prices.order_average_item_price ?? 0,
      restaurant_favorited: storeInfo?.isFavorite ?? false,
      restaurant_stars: storeInfo?.averagePoint ?? 0,
      restaurant_distance: storeInfo?.distanceInMeters ?? 0,
      campaign_used: basketInfo?.campaign?.isApplied,
      campaign_name: basketInfo?.campaign?.campaignName ?? '',
      campaign_id: basketInfo?.campaign?.campaignId ?? '',
      order_has_note: Boolean(order?.orderNote),
      order_preorder_id: order?.preOrderId ?? '',
      order_dontPressDoorbell: order?.dontPressDoorbell,
      order_dontWantService: order?.contactlessDelivery ?? false,
      order_type: order?.isScheduled === true ? 'Preorder' : 'Order',
      order_preorder_day: plannedFor ? handleScheduleOrderDay(plannedFor) : '',
      order_preorder_time: plannedFor ? getHoursFromDate(plannedFor) : '',
      payment_type: paymentInfo?.paymentTypeName,
      order_contactlessDelivery: order?.contactlessDelivery === true,
      address_type: deliveryTypeOf(order?.userInfo?.addressType),
      takeaway_type: order?.orderMode ? 'Package' : 'Restaurant',
    });
  },
);

/** The whole order counts as one product of the engagement service. */
export function insiderItemPurchased(merchant: Merchant, order?: Order): void {
  const { storeInfo, brandInfo, paymentInfo } = order ?? {};
  const orderId = String(order?.orderId ?? '');
  reportPurchase(orderId, {
    id: insiderProductIdClear(orderId),
    name: storeInfo?.name,
    imageUrl: brandInfo?.b2BInfo?.brandImage,
    price: paymentInfo?.totalAmount,
    currency: 'TRY',
    attributes: {
      channel_name: merchant,
      brand_name: storeInfo?.brandName,
      restaurant_id: storeInfo?.id,
      payment_type: paymentInfo?.paymentType,
      // The blank at the end is part of the service's name.
      'delivery_time ': Boolean(order?.scheduledOrderDate),
    },
  });
}

// What several of them say of an order

/** Orders write it both ways. */
const LOYALTY_MONEY = ['Vesko Para', 'VeskoPara'];

function orderParameters(order?: Order) {
  const { storeInfo, brandInfo, basketInfo, paymentInfo } = order ?? {};
  const { originalAmount = 0, totalAmount = 0, payments = [] } = paymentInfo ?? {};
  const isShared = payments.length > 1;
  const loyaltyMoney = payments.find(({ paymentTypeName = '' }) =>
    LOYALTY_MONEY.includes(paymentTypeName),
  );
  return {
    order_id: order?.orderId ?? '',
    order_discounted: Boolean(basketInfo?.items?.[0]?.discount),
    coupon_used: Boolean(basketInfo?.couponCode),
    coupon_name: basketInfo?.couponCode ?? '',
    restaurant_name: storeInfo?.name ?? '',
    restaurant_id: storeInfo?.id ?? '',
    restaurant_min_amount: storeInfo?.deliveryInfo?.minimumBasketAmount ?? 0,
    restaurant_vp_earning: Boolean(Number(paymentInfo?.earnedBonus ?? 0)),
    restaurant_delivery_fee: basketInfo?.serviceFee ?? 0,
    brand_name: brandInfo?.b2BInfo?.brandName ?? '',
    order_total_original_price: originalAmount,
    order_total_price: totalAmount,
    order_discount_amount: originalAmount ? originalAmount - totalAmount : 0,
    order_vp_use: isShared,
    order_vp_amount: isShared ? (loyaltyMoney?.amount ?? 0) : 0,
  };
}

/** What cannot be worked out is absent. */
function itemPrices(order?: Order) {
  const prices = order?.basketInfo?.items?.map(({ price = 0 }) => price);
  const sum = (prices ?? []).reduce((total, price) => total + price, 0);
  return {
    order_max_item_price: prices && Math.max(0, ...prices),
    order_min_item_price: prices?.length ? Math.min(...prices) : undefined,
    order_average_item_price: prices && sum !== 0 ? sum / prices.length : undefined,
  };
}

const deliveryTypeOf = (addressType?: number) =>
  addressType === 0 ? AddressDeliveryType.DELIVERY_IN : AddressDeliveryType.DELIVERY_OUT;
