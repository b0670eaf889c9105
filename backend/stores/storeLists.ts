import type { Position } from '../../src/platform/position.types';
import type { Store } from '../../src/features/discovery/data/store';
import type { MerchantType } from '../../src/services/channel/merchant';
import type { Fields } from '../core/fields';
import { folded } from '../core/folded';
import { distanceBetween } from '../places/distance';
import { CHANNEL_IDS } from '../tenant/tenant';
import { kitchenByCode } from './kitchens';
import { channelOf, dishesOf, isSoldIn } from './products';
import type { Shop } from './shops';
import { type Viewer, listEntry } from './views';

/** Somebody who collects an order goes this far, in metres. */
const PICKUP_RADIUS = 10_000;

/** A restaurant in the channel in which a list offers it. */
export interface Offer {
  shop: Shop;
  channel: MerchantType;
}

/** What makes a restaurant belong to each of the named lists. */
const KINDS: Record<string, (shop: Shop, distance: number) => boolean> = {
  'get-popular': (shop) => shop.isPopular,
  'get-gourmet': (shop) => shop.isGourmet,
  'free-service-fee': (shop) => shop.serviceFee === 0,
  'get-fast-delivery': (shop) => shop.deliveryMinutes <= 25,
  'get-nearest': (_, distance) => distance <= 500,
  'at-stores': (_, distance) => distance <= 100,
  'get-by-location': () => true,
  'explore-on-map': () => true,
  'all-restaurants': () => true,
  qr: (shop) => shop.channels.includes('QR'),
};

export const isKindOfList = (slug: string): boolean => Object.hasOwn(KINDS, slug);

/**
 * The restaurants that somebody can order from, the nearest first. Without a channel each one stands in the
 * list for delivery when it comes to the position, else for take-away; a few stand there for both.
 */
export function offersFor(viewer: Viewer, salesChannelId: string): Offer[] {
  const channels: MerchantType[] = salesChannelId
    ? [channelOf(salesChannelId) ?? []].flat()
    : ['Delivery', 'Pickup'];
  return viewer.world.stores.shops
    .filter(({ isActive }) => isActive)
    .flatMap((shop) => {
      const offered = channels.filter((channel) => isOffered(shop, channel, viewer));
      return (shop.isListedForEachChannel ? offered : offered.slice(0, 1)).map((channel) => ({
        shop,
        channel,
      }));
    })
    .sort((a, b) => distanceTo(a.shop, viewer.position) - distanceTo(b.shop, viewer.position));
}

/** Whether anybody comes to where the viewer is. */
export const isServed = (viewer: Viewer, salesChannelId: string): boolean =>
  !viewer.position || offersFor(viewer, salesChannelId).length > 0;

export const ofKind = (offers: Offer[], slug: string, { position }: Viewer): Offer[] =>
  offers.filter(({ shop }) => KINDS[slug]?.(shop, distanceTo(shop, position)));

/** Keeps what a filter leaves, in the order that it asks for. Lists and the search name kitchens apart. */
export function filtered(offers: Offer[], filter: Fields): Offer[] {
  const payments = filter.texts('paymentMethods');
  const kitchens = [...filter.texts('commerceAreas'), ...filter.texts('CommerceAreas')];
  const point = filter.number('minAveragePoint') ?? 0;
  const amount = filter.number('minBasketAmount') ?? Infinity;

  const left = offers.filter(
    ({ shop }) =>
      (payments.length === 0 || shop.paymentMethods.some(({ id }) => payments.includes(id))) &&
      (kitchens.length === 0 || kitchens.some((kitchen) => hasKitchen(shop, kitchen))) &&
      shop.averagePoint >= point &&
      shop.minimumBasketAmount <= amount,
  );
  const order = ORDERS[filter.number('sortBy') ?? -1];
  return order ? left.sort((a, b) => order(a.shop) - order(b.shop)) : left;
}

/** The values of `sortBy`. The fourth, by distance, is the order in which lists stand anyway. */
const ORDERS: Record<number, (shop: Shop) => number> = {
  0: (shop) => -shop.averagePoint,
  1: (shop) => shop.deliveryMinutes,
  2: (shop) => shop.minimumBasketAmount,
};

/** Kitchens are named by their code or their id. */
export function hasKitchen({ brand }: Shop, kitchen: string): boolean {
  return brand.kitchens
    .map(kitchenByCode)
    .some(({ id, code }) => kitchen === id || kitchen === code);
}

/** Finds restaurants by their name, their kitchen and their dishes. */
export function matching(offers: Offer[], searchText: string): Offer[] {
  const wanted = folded(searchText.trim());
  return offers.filter(({ shop, channel }) =>
    [
      shop.name,
      ...shop.brand.kitchens.map((code) => kitchenByCode(code).name),
      ...dishesOf(shop.brand)
        .filter((dish) => isSoldIn(dish, channel))
        .map(({ name }) => name),
    ].some((name) => folded(name).includes(wanted)),
  );
}

export const listed = (offers: Offer[], viewer: Viewer): Store[] =>
  offers.map(({ shop, channel }) => listEntry(shop, channel, viewer));

function isOffered(shop: Shop, channel: MerchantType, { world, position }: Viewer): boolean {
  if (!world.stores.serves(shop, CHANNEL_IDS[channel], position)) return false;
  return channel === 'Delivery' || !position || distanceTo(shop, position) <= PICKUP_RADIUS;
}

const distanceTo = (shop: Shop, position?: Position) =>
  position ? distanceBetween(shop, position) : 0;
