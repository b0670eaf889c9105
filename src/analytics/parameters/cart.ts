/*
 * Boils a basket down to flat event parameters and decides whether it may go to the checkout. The
 * first line's store speaks for the whole basket. Both builders accept a missing basket and share
 * the helpers for discounts and sums.
 */
import type { Cart, CartBlock, CartItem, CartStoreInfo } from '#/features/basket/data/cart';
import {
  type ResponseResult,
  responseResultInfoCodeMessage,
} from '#/services/enums/responseResult';

/**
 * The total price is the total less the discount: 100 - 15 = 85. Without a total it is 0 and the
 * discount is ignored, which keeps it from turning negative. cart_empty is true only for a list
 * that is there and has no lines.
 */
export function prepareCartParamsForEvents(answer?: Cart | null) {
  const lines = answer?.cart?.items;
  const store = lines?.[0]?.storeInfo;
  // Lines without a price are left out instead of counting as 0, so they do not lower the minimum
  // or the average. A price of 0 stays in.
  const prices = (lines ?? []).flatMap(({ price }) => price ?? []);
  // These are unit prices, whatever the quantity: 10, 30 and 20 give 60 and an average of 20. A
  // sum of 0 leaves the average undefined, which also avoids dividing by zero when there are no
  // prices.
  const sum = sumOf(prices);
  return {
    restaurant_name: store?.name,
    restaurant_id: store?.id,
    restaurant_status: store?.isActive === true ? 'Open' : 'Close',
    restaurant_min_amount: store?.deliveryInfo?.minimumBasketAmount,
    restaurant_distance: store?.distanceInMeters,
    restaurant_scheduled_order: store?.isScheduledOrderAvailable,
    brand_name: store?.brandInfo?.brandName,
    cart_discounted: hasDiscount(lines),
    cart_discount_amount: answer?.discount,
    cart_total_original_price: answer?.totalAmount,
    cart_total_price: answer?.totalAmount ? answer.totalAmount - (answer.discount ?? 0) : 0,
    cart_product_quantity: (lines ?? []).length,
    cart_empty: lines?.length === 0,
    cart_max_item_price: Math.max(0, ...prices),
    cart_min_item_price: prices.length > 0 ? Math.min(...prices) : undefined,
    cart_average_item_price: sum === 0 ? undefined : sum / prices.length,
    cart_original_value: answer?.amount,
    VALUE: answer?.discountedAmount,
  };
}

/**
 * Adds up the lines themselves, as a cart block is read here without the answer's totals.
 */
export function prepareItemParamsForCartEvents(cart?: CartBlock | null) {
  const lines = cart?.items ?? [];
  const store = lines[0]?.storeInfo;
  return {
    restaurant_name: store?.name,
    restaurant_id: store?.id,
    brand_name: store?.brandInfo?.brandName,
    cart_discounted: hasDiscount(lines),
    cart_total_original_price: sumOf(lines.map(({ price = 0 }) => price)),
    cart_total_price: sumOf(lines.map(({ amount = 0 }) => amount)),
  };
}

/** Whether the basket can go to the checkout. */
export function getCheckoutButtonState(
  result?: ResponseResult,
  store?: CartStoreInfo,
  totalAmount?: number,
  discountedAmount?: number,
): boolean {
  if (result?.infoCode === responseResultInfoCodeMessage.StoreCurrentlyUnavailable) return false;
  const minimum = store?.deliveryInfo?.minimumBasketAmount ?? 0;
  // Both amounts must reach the minimum: with a minimum of 100, a total of 120 reduced to 80
  // closes the checkout. An amount that is 0 or missing is not held against the basket.
  return [discountedAmount, totalAmount].every((amount) => !amount || amount >= minimum);
}

const hasDiscount = (lines?: CartItem[] | null) =>
  lines?.some(({ discount }) => (discount ?? 0) > 0) ?? false;

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);
