import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Order } from '../data/order';
import { deliveryTerms, logoOf } from './orderTexts';

/** Who cooks an order, as the restaurant's card says it. */
export const restaurantOf = (order: Order, merchant: Merchant) => ({
  imageUrl: logoOf(order),
  name: order.storeInfo?.b2BInfo?.storeName,
  rate: order.storeInfo?.averagePoint,
  information: merchant === MerchantEnum.Delivery ? deliveryTerms(order) : undefined,
  distance: order.storeInfo?.distanceInMeters,
  isFavorite: order.storeInfo?.isFavorite,
});

/** What an order costs, as its summary says it. */
export const costsOf = ({ paymentInfo, basketInfo }: Order, merchant: Merchant) => ({
  basketAmount: paymentInfo?.originalAmount,
  deliveryFee: merchant === MerchantEnum.Delivery ? Number(paymentInfo?.serviceFee) : undefined,
  campaign: basketInfo?.campaign,
  totalAmount: paymentInfo?.totalAmount,
});
