/*
 * Suggests extra menu items for the viewer's basket in one sales channel. The basket names the
 * store, the store's menu gives the candidates, and products that are already in the basket or not
 * for public sale drop out. Without a basket, store or channel the list is empty.
 */
import type { RecommendedProduct } from '../../src/features/basket/data/recommendation';
import { channelOf, menuOf } from '../stores/products';
import type { CartViewer } from './cartAnswer';

/** What the basket's restaurant sells besides: three products to add at once, and three with options. */
export function recommendationsFor(viewer: CartViewer): RecommendedProduct[] {
  const { world, session, salesChannelId } = viewer;
  const cart = world.carts.find(session, salesChannelId);
  const shop = cart && world.stores.find(cart.storeId);
  const channel = channelOf(salesChannelId);
  if (!shop || !channel) return [];

  const isTaken = (id: string) => cart.lines.some(({ productId }) => productId === id);
  // A product that the lookup doesn't find counts as one without options.
  const hasOptions = (id: string) =>
    Boolean(world.stores.product(shop, id, salesChannelId)?.choiceGroups?.length);
  const products = menuOf(shop, channel)
    .categories.flatMap(({ products: own, categories }) => [
      ...own,
      ...categories.flatMap((section) => section.products),
    ])
    .filter(
      ({ productId }) => !isTaken(productId) && world.stores.isForPublicSale(shop, productId),
    );

  // Each half is cut on its own and not filled up from the other: one plain product and five with
  // options give four entries.
  return [
    ...products.filter(({ productId }) => !hasOptions(productId)).slice(0, 3),
    ...products.filter(({ productId }) => hasOptions(productId)).slice(0, 3),
  ].map(({ productId, name, price, discountedPrice, imageUri, currency }) => ({
    productId,
    name,
    price,
    discountedAmount: discountedPrice,
    imageUri,
    currency,
  }));
}
