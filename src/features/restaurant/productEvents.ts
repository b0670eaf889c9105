import {
  adjustEventForAddToCart,
  adjustEventForAddToCartForDorvel,
  adjustEventForAddToCartForPikaro,
} from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { metaEventAddtoCart } from '#/analytics/meta';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import {
  type FoundProduct,
  prepareItemVariantsForEvents,
  prepareProductInfoParamsForEvents,
} from '#/analytics/parameters/product';
import type { Cart, CartItem } from '#/features/basket/data/cart';
import { isSameRecommendationID } from '#/features/basket/data/recommendation';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

const PRODUCT_PAGE = 'Item Detail Page';

/** A product as its page knows it, or a line of the basket. Only the line says how many there are. */
type AddedProduct = Partial<FoundProduct> & { quantity?: number; price?: number };

/** `quantity` is how many have been added, whatever the basket holds now. */
export const addToCartEvent = quietly(
  (
    merchant: Merchant,
    answer: Cart | undefined,
    isLoggedIn: boolean | undefined,
    product: AddedProduct | undefined,
    quantity: number,
    uid?: string,
  ) => {
    const lines = (answer?.cart?.items ?? []).filter(
      (line) => line.productId === product?.productId,
    );
    const count = product?.quantity ?? quantity;
    addToCartEventForFullstory(merchant, answer, lines, isLoggedIn, product, quantity);
    if (product) metaEventAddtoCart(product.price, [{ id: product.productId, quantity: count }]);
    addToCartEventForFirebase(merchant, lines, isLoggedIn, quantity);
    tagEngagementEvent('cart_add_new_product', {
      product_name: answer?.cart?.items,
      brand_name: answer?.cart?.items?.[0]?.storeInfo?.brandName,
      amount: answer?.discount?.toString(),
    });

    const attributed = [uid, product?.productId, product?.price, count] as const;
    adjustEventForAddToCart(...attributed);
    if (merchant === MerchantEnum.Pickup) adjustEventForAddToCartForPikaro(...attributed);
    if (merchant === MerchantEnum.Delivery) adjustEventForAddToCartForDorvel(...attributed);
  },
);

export const addToCartEventForFullstory = (
  merchant: Merchant,
  answer: Cart | undefined,
  [line]: CartItem[],
  isLoggedIn: boolean | undefined,
  product: AddedProduct | undefined,
  quantity: number,
): void =>
  fullstoryEvent('add_to_cart', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PRODUCT_PAGE),
    ...prepareProductInfoParamsForEvents(product),
    item_has_options: Boolean(line?.itemOptions),
    item_quantity: quantity,
    item_total_price: answer?.totalAmount,
    item_discounted: Boolean(answer?.discount),
    item_discount_amount: line?.discountedAmount,
  });

export function addToCartEventForFirebase(
  merchant: Merchant,
  lines: CartItem[],
  isLoggedIn: boolean | undefined,
  quantity: number,
): void {
  const [first] = lines;
  const item_variant = prepareItemVariantsForEvents(first?.itemOptions);
  logEvent('add_to_cart', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    items: lines.map((line, index) => ({
      item_id: line.productId,
      item_name: line.productName,
      item_brand: line.storeInfo?.brandName,
      item_variant,
      item_category: '',
      item_category2: '',
      item_category3: '',
      item_category4: isSameRecommendationID(line.productId),
      item_category5: 'Ürün Detay',
      price: line.price,
      index,
      quantity,
    })),
    item_list_id: '',
    item_list_name: '',
    currency: 'TRY',
    value: (first?.discountedPrice || first?.price || 0) * (first?.quantity ?? 0),
    restaurant_id: first?.storeId,
    ab_testing: 'Default',
  });
}

/** `page` is where the button stands. */
export const increaseItemQuantityEvent = quantityEvent('increase_item_quantity');
export const decreaseItemQuantityEvent = quantityEvent('decrease_item_quantity');

function quantityEvent(name: string) {
  return (
    merchant: Merchant,
    isLoggedIn: boolean | undefined,
    page: string,
    productId: string,
    productName?: string,
  ): void =>
    fullstoryEvent(name, {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
      item_id: productId,
      item_name: productName,
    });
}
