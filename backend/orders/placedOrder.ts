import type { UserAddress } from '../../src/features/address/data/userAddress';
import type { StorePaymentMethod } from '../../src/features/checkout/data/paymentMethod';
import type { OrderBasket, OrderItem } from '../../src/features/orders/data/order';
import type { OrderRating } from '../../src/features/orders/data/rating';
import type { MerchantType } from '../../src/services/channel/merchant';
import type { OrderStatusCodeEnum } from '../../src/services/enums/orderEnums';
import type { Shop } from '../stores/shops';
import type { Transfer } from '../wallet/ledger';

/** What somebody ordered. Amounts are lira. */
export interface OrderDraft {
  userId: string;
  shop: Shop;
  channel: MerchantType;
  items: OrderItem[];
  /** The items together, before discounts. */
  amount: number;
  discount: number;
  campaign?: OrderBasket['campaign'];
  couponCode?: string;
  serviceFee: number;
  payments: { method: StorePaymentMethod; amount: number }[];
  /** What moved between the books' accounts for it. */
  transfers?: Transfer[];
  /** Where to bring it. */
  address?: UserAddress;
  note?: string;
  dontPressDoorbell?: boolean;
  contactlessDelivery?: boolean;
  /** 0: eaten at the restaurant, 1: packed. */
  orderMode?: number;
  /** A wall-clock time written as if it were UTC. */
  scheduledFor?: string;
  preOrderId?: string;
}

export interface PlacedOrder extends OrderDraft {
  id: string;
  orderId: string;
  /** The number that take-away customers are called by. */
  queueNumber: number;
  placedAt: number;
  status: OrderStatusCodeEnum;
  statusSince: number;
  /** Time does not move it. Only a switch does, or its courier. */
  isHeld?: boolean;
  rating?: OrderRating;
  /** How often somebody has looked where the courier is. */
  courierSightings: number;
}

/** What has to be paid. */
export const totalOf = ({ amount, discount, serviceFee }: OrderDraft) =>
  Math.round((amount - discount + serviceFee) * 100) / 100;

/** Loyalty money for the order, in lira. */
export const bonusOf = (order: OrderDraft) =>
  Math.round(totalOf(order) * order.shop.brand.earnings) / 100;

/** These brands send couriers of their own. All others use the app's fleet, which can be followed. */
const WITH_COURIERS = ['luferi', 'donduren'];

export const isOwnFleet = ({ channel, shop }: OrderDraft) =>
  channel === 'Delivery' && !WITH_COURIERS.includes(shop.brand.id);

/** Here take-away orders wait in a box that the customer opens with a code. */
export const isInSmartBox = ({ channel, shop }: OrderDraft) =>
  channel === 'Pickup' && shop.id === 'fincan-sokagi-kizilay';
