import type { NavigationState } from '@react-navigation/native';

import {
  type Merchant,
  MerchantEnum,
  MerchantOrderOperationTypeEnum,
} from '#/services/channel/merchant';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';

import type { RestaurantFilter } from '../data/restaurantFilter';

/** How many reviews a restaurant has, in round steps: "(99)", "(950+)", "(7000+)". */
export function formatCommentCount(count: unknown): string {
  if (typeof count !== 'number' || Number.isNaN(count)) return '';
  if (count < 100) return `(${count})`;
  const step = count < 1000 ? 50 : count < 5000 ? 500 : 1000;
  return `(${Math.floor(count / step) * step}+)`;
}

export const formatRate = (rate: number): string =>
  Number.isInteger(rate) ? rate.toFixed(1) : String(rate);

/** Takes the seconds off the first time in a text. */
export const formatTime = (text?: string): string | undefined =>
  text?.replace(/(\d+:\d+):\d+/, '$1');

interface DeliveryTerms {
  minimumBasketAmount?: number;
  averageDeliveryTime?: number;
}

/** The terms of delivery in a restaurant's header: as many as are known. */
export function getRestaurantDescription(
  { minimumBasketAmount = 0, averageDeliveryTime = 0 }: DeliveryTerms,
  merchant: Merchant,
): string | undefined {
  if (merchant !== MerchantEnum.Delivery) return undefined;
  const parts = [
    minimumBasketAmount > 0 && `Min ${minimumBasketAmount} TL`,
    averageDeliveryTime > 0 && `${averageDeliveryTime} dk`,
  ];
  return parts.filter(Boolean).join(' · ') || undefined;
}

/** The same on a card, where half of it would not do. */
export const getRestaurantDescriptionByMerchant = (
  { minimumBasketAmount, averageDeliveryTime }: DeliveryTerms,
  merchant: Merchant,
): string | undefined =>
  merchant === MerchantEnum.Delivery && minimumBasketAmount && averageDeliveryTime
    ? `Min ${minimumBasketAmount} TL  ·  ${averageDeliveryTime} dk`
    : undefined;

/** In metres. Whoever is nearer would read "0.0 km". */
const NEXT_DOOR = 50;

/** How far somebody has to go to collect an order. */
export const getRestaurantDistance = (
  distanceInMeters: number | string | undefined,
  merchant: Merchant,
): string | undefined =>
  merchant === MerchantEnum.Pickup && Number(distanceInMeters) >= NEXT_DOOR
    ? `${(Number(distanceInMeters) / 1000).toFixed(1)} km`
    : undefined;

export const getDistanceByMerchant = getRestaurantDistance;

/** The loyalty money that an order earns, unless nothing can be ordered. */
export const getRestaurantVPTextNew = (
  earnings?: number | string,
  isDisabled?: boolean,
): string | undefined => (isDisabled || !earnings ? undefined : `%${earnings} VP`);

/** The channel for which a restaurant's card acts: while none is chosen, the restaurant's own. */
export function getMerchantByOrderOperationType(
  orderOperationType: number | undefined,
  merchant: Merchant,
): Merchant {
  if (merchant !== MerchantEnum.Split) return merchant;
  return orderOperationType === MerchantOrderOperationTypeEnum.Pickup
    ? MerchantEnum.Pickup
    : MerchantEnum.Delivery;
}

/** How events name the page in front. */
export function formatMerchantName(
  merchant: Merchant,
  { routes, index }: Pick<NavigationState, 'routes' | 'index'>,
): string {
  const name = routes[index]?.name ?? '';
  if (name === MerchantEnum.Split) return name;
  const isPickup = merchant === MerchantEnum.Pickup;
  return `${isPickup ? MerchantNameForEvents.Pickup : MerchantNameForEvents.Delivery} ${name}`;
}

/** How many choices a filter holds: the badge on the filter icon. An amount from a link doesn't count. */
export function calculateTotalCount(filter?: RestaurantFilter): number {
  if (!filter) return 0;
  const { sortBy, minAveragePoint, minBasketAmount, paymentMethods, commerceAreaId } = filter;
  const single = [
    typeof sortBy === 'number',
    Boolean(minAveragePoint),
    typeof minBasketAmount === 'string' && minBasketAmount !== '',
  ].filter(Boolean).length;
  return single + (paymentMethods?.length ?? 0) + (commerceAreaId?.length ?? 0);
}
