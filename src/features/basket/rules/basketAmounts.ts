import type { CartSummary } from '#/features/basket/data/basketSummary';
import type { Cart } from '#/features/basket/data/cart';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';

/** What the bar below a basket says of its sums, in lira. */
export interface BasketAmounts {
  total?: number;
  /** What is to be paid instead of the total. 0 is an amount, too. */
  discounted?: number;
  /** What is missing to the restaurant's minimum, and that minimum. */
  minimum?: { amount: number; reached: number };
  canContinue: boolean;
}

/** What is to be paid. Without a discount, some back ends name only the total. */
export const payableAmount = (cart: Cart | undefined): number | undefined =>
  cart?.discountedAmount ?? cart?.totalAmount;

/**
 * An order that costs nothing needs no minimum, and neither does one that is collected. The bar beneath a menu hands in
 * the summary: that is all there is of a guest's basket, and knows a minimum where the restaurant tells none.
 */
export function basketAmounts(
  cart: Cart | undefined,
  merchant: Merchant,
  summary?: CartSummary,
): BasketAmounts {
  const total = summary?.totalAmount ?? cart?.totalAmount ?? cart?.discountedAmount;
  const lines = cart?.cart?.items ?? [];
  const { discountedAmount = -1 } = cart ?? {};
  const discounted =
    discountedAmount >= 0 && discountedAmount !== total ? discountedAmount : undefined;

  const isForPublicSale = lines[0]?.isEnableForPublicSale ?? !summary;
  const isPrivateProduct = lines.length === 1 && !isForPublicSale;
  const hasMinimum = merchant !== MerchantEnum.Pickup && !isPrivateProduct && discounted !== 0;
  const ownMinimum = lines[0]?.storeInfo?.deliveryInfo?.minimumBasketAmount;
  const amount = hasMinimum ? ownMinimum || summary?.minimumBasketAmount : undefined;
  const reached = discounted ?? total;
  const minimum =
    amount !== undefined && reached !== undefined && reached < amount
      ? { amount, reached }
      : undefined;

  const isClosed = cart?.responseResult?.infoCode === Code.StoreCurrentlyUnavailable;
  return { total, discounted, minimum, canContinue: !isClosed && !minimum };
}
