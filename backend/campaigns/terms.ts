import { toKurus, toLira } from '../wallet/ledger';

/** When a campaign or coupon applies, and what it takes off. */
export interface Terms {
  salesChannelIds: string[];
  /** The brands that take part. Without products of its own, a brand's whole menu does. */
  brands: { brandId: string; productIds: string[] }[];
  /** The restaurants that take part; none: all of the brands' restaurants. */
  storeIds: string[];
  discount: Discount;
  /** In lira: what the products concerned must be worth. */
  minimumAmount?: number;
}

export type Discount =
  { kind: 'percent'; percent: number; atMost?: number } | { kind: 'lira'; amount: number };

/** What a discount depends on. Amounts are lira. */
export interface Purchase {
  salesChannelId: string;
  storeId: string;
  brandId: string;
  items: readonly { productId: string; amount: number }[];
}

/** What the terms take off this purchase, in lira; 0 when they don't apply to it. */
export function discountOn(purchase: Purchase, terms: Terms): number {
  const brand = terms.brands.find(({ brandId }) => brandId === purchase.brandId);
  const takesPart =
    brand &&
    terms.salesChannelIds.includes(purchase.salesChannelId) &&
    allows(terms.storeIds, purchase.storeId);
  if (!takesPart) return 0;

  const worth = purchase.items
    .filter(({ productId }) => allows(brand.productIds, productId))
    .reduce((sum, { amount }) => sum + toKurus(amount), 0);
  if (worth < toKurus(terms.minimumAmount ?? 0)) return 0;
  return toLira(Math.min(worth, takenOff(worth, terms.discount)));
}

const takenOff = (worth: number, discount: Discount) =>
  discount.kind === 'lira'
    ? toKurus(discount.amount)
    : Math.min(Math.round((worth * discount.percent) / 100), toKurus(discount.atMost ?? Infinity));

const allows = (ids: readonly string[], id: string) => ids.length === 0 || ids.includes(id);
