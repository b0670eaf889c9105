/*
 * Turns a stored order into the record that the app reads, for lists and single orders alike. The
 * order supplies its state, basket and payments, while the restaurant's details are worked out
 * anew for whoever is looking, including distance and favourite mark. Nothing is changed on the
 * way, so the same order can be rendered any number of times.
 */
import type { StorePaymentMethod } from '../../src/features/checkout/data/paymentMethod';
import type { Order } from '../../src/features/orders/data/order';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { listEntry, type Viewer } from '../stores/views';
import { CHANNEL_IDS } from '../tenant/tenant';
import { bonusOf, isInSmartBox, isOwnFleet, type PlacedOrder, totalOf } from './placedOrder';
import { isActive, isCancelable } from './progress';

/**
 * The `Record` type demands an entry for each status, so a new status does not compile until it
 * has a headline here.
 */
const HEADLINES: Record<Status, string> = {
  [Status.OrderReceived]: 'Siparişin Alındı',
  [Status.OrderAwaitingConfirmation]: 'Siparişin Onay Bekliyor',
  [Status.OrderPreparing]: 'Siparişin Hazırlanıyor',
  [Status.OrderOnTheWay]: 'Siparişin Yolda',
  [Status.OrderCancelled]: 'Siparişin İptal Edildi',
  [Status.OrderReturned]: 'Siparişin İade Edildi',
  [Status.Delivered]: 'Siparişin Teslim Edildi',
  [Status.OrderForwardedToRestaurant]: 'Siparişin Restorana İletildi',
  [Status.RestaurantPreparedOrder]: 'Siparişin Hazır',
  [Status.CourierReceivedOrder]: 'Kurye Siparişini Aldı',
  [Status.RestaurantPreparedOrderSmartBox]: 'Siparişin Kutuda Seni Bekliyor',
};

/** What is prepared for a box is ready for its customer, and the app says so in the same words. */
const headlineOf = (order: PlacedOrder) =>
  isInSmartBox(order) && order.status === Status.OrderPreparing
    ? 'Siparişin Hazır!'
    : HEADLINES[order.status];

/** An order as the app reads it. */
export function orderRecord(order: PlacedOrder, viewer: Viewer): Order {
  const { channel, status, scheduledFor, rating } = order;
  // Order matters in the campaign block: `isApplied` is a default that the order's campaign may
  // replace, while the amount comes last and so wins over the campaign's own. An order for 240
  // with a coupon of 36 shows 36 there without any campaign. Without an address, `userInfo` is
  // left undefined.
  return {
    id: order.id,
    orderId: order.orderId,
    orderNumber: order.queueNumber,
    createdAt: new Date(order.placedAt).toISOString(),
    isScheduled: scheduledFor !== undefined,
    scheduledOrderDate: scheduledFor,
    isCancelable: isCancelable(order),
    isRepeatableOrder: !isActive(order) && channel !== 'QR',
    isPointedV2: rating !== undefined,
    pointInfoV2: rating,
    isQrOrder: channel === 'QR',
    smartBox: isInSmartBox(order),
    orderMode: order.orderMode,
    orderNote: order.note ?? '',
    dontPressDoorbell: order.dontPressDoorbell ?? false,
    contactlessDelivery: order.contactlessDelivery ?? false,
    preOrderId: order.preOrderId ?? order.id,
    salesChannelCode: channel,
    salesChannelName: viewer.world.tenant.salesChannels.find(
      ({ salesChannelCode }) => salesChannelCode === channel,
    )?.salesChannelName,
    salesChannelId: CHANNEL_IDS[channel],
    statusInfo: { status, description: headlineOf(order) },
    ...storeBlocks(order, viewer),
    paymentInfo: paymentInfo(order),
    basketInfo: {
      items: order.items,
      // The app shows this amount as the discount, also when a coupon has brought it.
      campaign: { isApplied: false, ...order.campaign, amount: order.discount },
      serviceFee: order.serviceFee,
      couponCode: order.couponCode,
    },
    userInfo: order.address && {
      latitude: order.address.latitude,
      longitude: order.address.longitude,
      addressName: order.address.name,
      openAddress: order.address.openAddress,
      addressType: order.address.type,
      isLoyalUser: false,
    },
    courierInfo:
      channel === 'Delivery'
        ? { courierType: isOwnFleet(order) ? 'Morvanta' : 'Restaurant' }
        : undefined,
  };
}

function storeBlocks({ shop, channel }: PlacedOrder, viewer: Viewer) {
  // Depends on the viewer's position and favourites, so two readings of one order can differ here.
  const { distanceInMeters, isFavorite, averagePoint } = listEntry(shop, channel, viewer);
  const { id: brandId, name: brandName } = shop.brand;
  // An unknown distance becomes 0, because the app's field is a number. Minimum amount and
  // delivery time are the shop's present ones, not those from when the order was placed.
  return {
    storeInfo: {
      id: shop.id,
      name: shop.name,
      address: shop.address,
      averagePoint,
      isFavorite,
      distanceInMeters: Number(distanceInMeters ?? 0),
      brandName,
      deliveryInfo: {
        minimumBasketAmount: shop.minimumBasketAmount,
        averageDeliveryTime: shop.deliveryMinutes,
      },
      b2BInfo: { storeId: shop.id, storeName: shop.name },
    },
    brandInfo: {
      b2BInfo: {
        brandName,
        brandLogo: `picture:brands/${brandId}-logo.png`,
        brandImage: `picture:brands/${brandId}-cover.webp`,
      },
    },
  };
}

/**
 * The first payment gives the order its single payment name and code. When 240 is split into 40,
 * 100 and 100, the part of 40 does so, and the full split stands in `payments`. An order without
 * payments leaves both undefined.
 */
function paymentInfo(order: PlacedOrder): Order['paymentInfo'] {
  const payments = order.payments.map(({ method, amount }) => ({
    paymentTypeName: nameInOrders(method),
    amount,
    b2BInfo: { paymentTypeGroupNameCode: method.groupName },
  }));
  // `originalAmount` is the price before the discount and `totalAmount` what was really paid, such
  // as 240 and 204 with a coupon of 15 per cent.
  return {
    totalAmount: totalOf(order),
    originalAmount: order.amount,
    serviceFee: order.serviceFee,
    earnedBonus: bonusOf(order),
    paymentTypeName: payments[0]?.paymentTypeName,
    paymentType: order.payments[0]?.method.code,
    payments,
  };
}

/** Orders name what was paid at the door without saying so. */
const nameInOrders = ({ name, groupName }: StorePaymentMethod) =>
  groupName === 'Offline' ? name?.replace('Kapıda ', '') : name;
