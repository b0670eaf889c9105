import type { BestOffer, CartCampaign } from '../../src/features/basket/data/cart';
import type { World } from '../world';
import { type Discount, discountOn, type Purchase, type Terms } from './terms';

/** The codes that a cart request names. Absent, null and the empty text all mean none. */
export interface OfferChoice {
  campaignId?: string | null;
  couponCode?: string | null;
  bestOfferCampaignCode?: string | null;
}

export interface Offers {
  /** What the applied offer takes off, in lira. */
  discount: number;
  /** Everything that fits the purchase. The applied offer stands first: the checkout goes on with the first. */
  bestOffers: BestOffer[];
  /** The applied campaign. A coupon is none. */
  campaign: CartCampaign;
  /** The applied coupon. */
  couponCode?: string;
  /** A campaign and a coupon were chosen together. Neither is applied. */
  areBothChosen: boolean;
}

/**
 * Which campaigns and coupons fit a purchase, and what the chosen one takes off.
 *
 *     const offers = offersFor(world, userId, { salesChannelId, storeId, brandId, items }, {
 *       campaignId: body.text('campaignId'), couponCode: body.text('couponCode') })
 */
export function offersFor(
  world: World,
  userId: string | undefined,
  purchase: Purchase,
  choice: OfferChoice,
): Offers {
  const areBothChosen = Boolean(choice.campaignId && choice.couponCode);
  const fitting = candidates(world, userId)
    .map((one) => ({ ...one, amount: discountOn(purchase, one.terms) }))
    .filter(({ amount }) => amount > 0)
    .sort((one, other) => rank(other, choice) - rank(one, choice) || other.amount - one.amount);
  const applied = areBothChosen ? undefined : fitting.find((one) => isChosen(one, choice));

  return {
    discount: applied?.amount ?? 0,
    bestOffers: fitting.map((one) => bestOffer(one, one === applied)),
    campaign: appliedCampaign(applied),
    couponCode: applied?.couponCode,
    areBothChosen,
  };
}

interface Candidate {
  terms: Terms;
  id: string;
  campaignCode: string;
  couponCode?: string;
  title: string;
}

interface FittingOffer extends Candidate {
  amount: number;
}

const candidates = ({ campaigns, coupons }: World, userId: string | undefined): Candidate[] => [
  ...campaigns
    .openTo(userId)
    .flatMap((one) =>
      one.code ? [{ terms: one, id: one.id, campaignCode: one.code, title: one.title }] : [],
    ),
  ...coupons.heldBy(userId).map((one) => ({
    terms: one,
    id: one.id,
    campaignCode: one.campaignCode,
    couponCode: one.code,
    title: one.title,
  })),
];

/** A coupon is only ever used by its own code, never because its campaign was chosen. */
const isChosen = ({ campaignCode, couponCode }: Candidate, choice: OfferChoice) =>
  couponCode ? couponCode === choice.couponCode : campaignCode === choice.campaignId;

/** The chosen offer, then the one that the basket had proposed, then campaigns, then coupons. */
function rank(offer: Candidate, choice: OfferChoice): number {
  if (isChosen(offer, choice)) return 3;
  if (offer.couponCode) return 0;
  return offer.campaignCode === choice.bestOfferCampaignCode ? 2 : 1;
}

const bestOffer = (offer: FittingOffer, selectedOffer: boolean): BestOffer => ({
  campaignCode: offer.campaignCode,
  couponCodes: offer.couponCode ? [offer.couponCode] : [],
  isCouponCampaign: Boolean(offer.couponCode),
  selectedOffer,
  campaignDescription: offer.title,
  discountAmount: offer.amount,
  discountPercent: percentOf(offer.terms.discount),
});

const appliedCampaign = (offer: FittingOffer | undefined): CartCampaign =>
  offer && !offer.couponCode
    ? {
        isApplied: true,
        campaignName: offer.title,
        campaignCode: offer.campaignCode,
        campaignId: offer.id,
        amount: offer.amount,
        rate: percentOf(offer.terms.discount),
      }
    : { isApplied: false };

const percentOf = (discount: Discount) => (discount.kind === 'percent' ? discount.percent : 0);
