/*
 * Turns a stored basket, which holds only ids, quantities and chosen options, into the priced
 * answer that the app shows. `cartItem` prices each line from the menu, `paidFor` picks what is
 * really paid for it, and `offersFor` gets those sums as a purchase to work out the discount. The
 * service fee and the discount are applied last, to the whole basket. Sums are made in kuruş and
 * turned back into lira for the answer. Nothing here changes the basket, so a new menu price shows
 * the next time it is read.
 */
import { type Cart, type CartItem, StoreSwitchCartType } from '../../src/features/basket/data/cart';
import type { ChoiceGroup, ItemOption } from '../../src/features/restaurant/data/product';
import type { ResponseResult } from '../../src/services/enums/responseResult';
import { userIdOf } from '../accounts/sessions';
import { type OfferChoice, offersFor } from '../campaigns/offersFor';
import type { Shop } from '../stores/shops';
import { fullPriceIn, priceIn } from '../stores/stores';
import { cartStoreInfo, type Viewer } from '../stores/views';
import { CHANNEL_IDS } from '../tenant/tenant';
import { toKurus, toLira } from '../wallet/ledger';
import type { CartLine } from './carts';

/** Whose basket, in which channel, and what is to be taken off it. */
export interface CartViewer extends Viewer {
  /**
   * Together with the session this picks the basket; it also decides which products are sold,
   * their prices and whether a service fee is due.
   */
  salesChannelId: string;
  choice?: OfferChoice;
}

/**
 * The basket as the app reads it, priced now. `discountedAmount` is what an order costs. Without a basket
 * only the result is left.
 */
export function cartAnswer(viewer: CartViewer, responseResult: ResponseResult): Cart {
  const { world, session, salesChannelId, choice = {} } = viewer;
  const stored = world.carts.find(session, salesChannelId);
  const shop = stored && world.stores.find(stored.storeId);
  // Holds both without a basket and when the basket's restaurant is no longer found. Past this
  // point `stored` is set too, because `shop` is only looked up through it.
  if (!shop) {
    const nothing = { cart: undefined, discount: undefined, storeSwitchCartType: undefined };
    return { ...nothing, totalAmount: 0, discountedAmount: 0, amount: 0, responseResult };
  }

  // A line whose product the channel doesn't sell drops out of the answer and its sums but stays
  // stored, so there can be fewer items than lines.
  const items = stored.lines.flatMap((line) => cartItem(line, shop, viewer) ?? []);
  const userId = userIdOf(session);
  // Offers are measured against the sale price, so a campaign's percentage comes on top of a sale
  // and not on the full price.
  const bought = items.map((item) => ({ productId: item.productId, amount: paidFor(item) }));
  const purchase = { salesChannelId, storeId: shop.id, brandId: shop.brand.id, items: bought };
  const { discount, bestOffers, campaign, couponCode } = offersFor(world, userId, purchase, choice);
  const serviceFee = salesChannelId === CHANNEL_IDS.Delivery ? shop.serviceFee : 0;
  const amount = bought.reduce((sum, item) => sum + toKurus(item.amount), 0);
  // The fee joins after the offers are worked out, so it doesn't help to reach a minimum amount.
  // With products of 95, a fee of 10 and a discount of 20, `amount` is 95, `totalAmount` 105 and
  // `discountedAmount` 85.
  const total = amount + toKurus(serviceFee);
  const totalAmount = toLira(total);

  return {
    cart: { items, campaign, bestOffers, totalAmount, serviceFee, userId, couponCode },
    amount: toLira(amount),
    totalAmount,
    discount,
    discountedAmount: toLira(total - toKurus(discount)),
    responseResult,
    ...conversionOf(shop),
  };
}

/** What a line costs: a product on sale has both prices. */
const paidFor = ({ amount = 0, discountedAmount = amount }: CartItem) => discountedAmount;

/** One line with everything that the app shows of it; nothing when the channel doesn't sell the product. */
export function cartItem(line: CartLine, shop: Shop, viewer: CartViewer): CartItem | undefined {
  const { world, salesChannelId } = viewer;
  const product = world.stores.product(shop, line.productId, salesChannelId);
  if (!product) return undefined;

  const itemOptions = withPrices(line.itemOptions, product.choiceGroups, shop, viewer);
  const price = priceIn(product.pricesBasedOnSalesChannel, salesChannelId);
  const paid = (toKurus(price) + extrasOf(itemOptions)) * line.quantity;
  // Only the product itself can be on sale, not its extras. With a full price of 100, a price of
  // 80, extras of 5 and a quantity of 2, `paid` is 170 and `saved` 40, so the line shows 210 and
  // 170.
  const saved =
    toKurus(fullPriceIn(product.pricesBasedOnSalesChannel, salesChannelId) - price) * line.quantity;
  return {
    itemId: line.itemId,
    productId: product.productId,
    productName: product.name,
    productImage: product.imageUri,
    quantity: line.quantity,
    price,
    amount: toLira(paid + saved),
    discountedAmount: saved > 0 ? toLira(paid) : undefined,
    discount: toLira(saved),
    itemOptions,
    storeId: shop.id,
    brandId: shop.brand.id,
    storeInfo: cartStoreInfo(shop, salesChannelId, viewer),
    isEnableForPublicSale: world.stores.isForPublicSale(shop, product.productId),
    isPackagedProduct: product.isPackagedProduct,
  };
}

/** The options as the menu knows them. A request decides which ones, never what they cost. */
function withPrices(
  options: ItemOption[],
  groups: ChoiceGroup[] = [],
  shop: Shop,
  viewer: CartViewer,
): ItemOption[] {
  return options.flatMap((option) => {
    const group = groups.find(({ id }) => id === option.choiceGroupId);
    const item = group?.choiceItems?.find(({ id }) => id === option.choiceItemId);
    // An option that the menu doesn't list under its group is left out, and so costs nothing.
    if (!group || !item) return [];
    // An option can stand for a product with choices of its own. These are looked up in that
    // product's groups, not in the groups of the outer one.
    const nested =
      option.subItemOptions &&
      viewer.world.stores.product(shop, item.productOrOptionProductId ?? '', viewer.salesChannelId);
    return {
      choiceGroupId: group.id,
      choiceGroupName: group.name,
      choiceItemId: item.id,
      choiceItemName: item.name,
      actionWayInfoValue: group.actionWayInfo?.value,
      isSelected: option.isSelected,
      price: priceIn(item.pricesBasedOnSalesChannel, viewer.salesChannelId),
      quantity: 1,
      subItemOptions:
        nested && withPrices(option.subItemOptions ?? [], nested.choiceGroups, shop, viewer),
    };
  });
}

/** In kuruş. */
const extrasOf = (options: ItemOption[]): number =>
  options
    .filter(({ isSelected }) => isSelected)
    .reduce(
      (sum, { price = 0, subItemOptions = [] }) => sum + toKurus(price) + extrasOf(subItemOptions),
      0,
    );

/** These restaurants let a basket move in one direction only. */
const ONE_WAY: Record<string, StoreSwitchCartType> = {
  'wokino-kizilay': StoreSwitchCartType.Delivery,
  'serbetli-kizilay': StoreSwitchCartType.Pickup,
};

/**
 * Both texts go out whenever the restaurant sells both ways, even if `ONE_WAY` allows one
 * direction only; the type tells which move is possible.
 */
function conversionOf({ id, channels }: Shop): Partial<Cart> {
  const sellsBothWays = channels.includes('Delivery') && channels.includes('Pickup');
  if (!sellsBothWays) return { storeSwitchCartType: StoreSwitchCartType.Off };
  return {
    storeSwitchCartType: ONE_WAY[id] ?? StoreSwitchCartType.DeliveryPickup,
    dvCartConversionFeatureText: 'Sepetini Dorvel’e taşı, siparişin kapına gelsin.',
    pkCartConversionFeatureText: 'Sepetini Pikaro’ya taşı, gelip al ve daha az öde.',
  };
}
