import type { Position } from '../../src/platform/position.types';
import type { BrandStoreStatus } from '../../src/features/discovery/data/store';
import type { ChannelPrice, Product } from '../../src/features/restaurant/data/product';
import type { Clock } from '../core/clock';
import { distanceBetween } from '../places/distance';
import { Favourites } from './favourites';
import { isOpen, shiftsOf, statusAt, takesScheduledOrders } from './openingHours';
import { channelOf, dishesOf, isSoldIn, productIdOf, productOf } from './products';
import { SearchHistory } from './searchHistory';
import { createWidgetPages } from './widgetPages';
import { createShops, type Shop } from './shops';

/**
 * The restaurants of the town and what they sell. Channels are named by their sales-channel id, as requests
 * name them. Rules about baskets and orders ask here; what an answer looks like stands in `views.ts`.
 */
export class Stores {
  readonly shops: Shop[] = createShops();
  readonly favourites = new Favourites();
  readonly searches = new SearchHistory();
  readonly widgetPages = createWidgetPages();

  constructor(private readonly clock: Clock) {}

  find(storeId: string): Shop | undefined {
    return this.shops.find(({ id }) => id === storeId);
  }

  offers(shop: Shop, salesChannelId: string): boolean {
    const channel = channelOf(salesChannelId);
    return channel !== undefined && shop.channels.includes(channel);
  }

  /**
   * Whether somebody at this position can order there. Only delivery has a limit; without a position nobody
   * can be refused yet.
   */
  serves(shop: Shop, salesChannelId: string, position?: Position): boolean {
    if (!this.offers(shop, salesChannelId)) return false;
    if (channelOf(salesChannelId) !== 'Delivery') return true;
    return !position || distanceBetween(shop, position) <= shop.deliveryRadius;
  }

  /** A restaurant with hours of its own is closed outside of them. */
  statusOf(shop: Shop): BrandStoreStatus {
    return statusAt(shop, this.clock.now());
  }

  isOpen(shop: Shop): boolean {
    return shop.isActive && isOpen(this.statusOf(shop));
  }

  takesScheduledOrders(shop: Shop): boolean {
    return shop.isActive && takesScheduledOrders(this.statusOf(shop));
  }

  /** The next periods in which it sells, where it tells them. */
  shiftsOf(shop: Shop) {
    return shiftsOf(shop, this.clock.now());
  }

  /** A product with its prices and options, if the restaurant sells it in this channel. */
  product(shop: Shop, productId: string, salesChannelId: string): Product | undefined {
    const channel = channelOf(salesChannelId);
    const dish = dishesOf(shop.brand).find((one) => productIdOf(shop.brand, one) === productId);
    return dish && channel && isSoldIn(dish, channel) ? productOf(shop, dish) : undefined;
  }

  /** False for products that only the restaurant's own people may buy. */
  isForPublicSale(shop: Shop, productId: string): boolean {
    return !dishesOf(shop.brand).some(
      (dish) => productIdOf(shop.brand, dish) === productId && dish.isForPublicSale === false,
    );
  }
}

/** What a product or an option costs in a channel, after its discount. */
export const priceIn = (prices: ChannelPrice[] | undefined, salesChannelId: string): number =>
  entryOf(prices, salesChannelId)?.discountedPrice || fullPriceIn(prices, salesChannelId);

export const fullPriceIn = (prices: ChannelPrice[] | undefined, salesChannelId: string): number =>
  entryOf(prices, salesChannelId)?.price ?? 0;

const entryOf = (prices: ChannelPrice[] | undefined, salesChannelId: string) =>
  prices?.find((price) => price.salesChannelId === salesChannelId);
