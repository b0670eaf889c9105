import type { Cart } from '#/features/basket/data/cart';
import type { CartSummary } from '#/features/basket/data/basketSummary';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

interface BarInput {
  basket?: Cart;
  basketSummary?: CartSummary;
  merchant: Merchant;
}

/** What the bar beneath a menu says about the basket, and whether it lets people on. */
export function basketBarOf({ basket, basketSummary, merchant }: BarInput) {
  const total = basketSummary?.totalAmount ?? 0;
  const discounted = discountedAmountOf(basket);
  const minimum = minimumOf({ basket, basketSummary, merchant });
  const isBelowMinimum = minimum !== undefined && (discounted ?? total) < minimum;
  return {
    total,
    /** Shown beside the total, which is struck through then. */
    discounted: discounted === total ? undefined : discounted,
    minimum,
    /** What counts towards the minimum. */
    progress: discounted || total,
    missing: minimum === undefined ? 0 : minimum - (discounted ?? total),
    // A basket that costs nothing any more can always be ordered.
    isEnabled: discounted === 0 || !isBelowMinimum,
  };
}

function discountedAmountOf({ discountedAmount, amount }: Cart = {}): number | undefined {
  const isDiscount =
    typeof discountedAmount === 'number' && discountedAmount !== amount && discountedAmount >= 0;
  return isDiscount ? discountedAmount : undefined;
}

/** That of the restaurant whose products the basket holds. */
function minimumOf({ basket, basketSummary, merchant }: BarInput) {
  const items = basket?.cart?.items ?? [];
  const isNotForSaleAlone = items.length === 1 && items[0]?.isEnableForPublicSale !== true;
  if (merchant === MerchantEnum.Pickup || isNotForSaleAlone) return undefined;
  const ownMinimum = items[0]?.storeInfo?.deliveryInfo?.minimumBasketAmount;
  return ownMinimum || basketSummary?.minimumBasketAmount;
}
