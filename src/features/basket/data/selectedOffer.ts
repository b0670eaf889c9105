import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { clientState } from '#/services/query/clientState';

import type { Campaign } from '#/features/campaigns/data/campaign';
import type { Coupon } from '#/features/campaigns/data/coupon';

type Code = string | null;

/*
 * What the user has chosen for the basket and the order: at most one campaign or one coupon. Cart requests
 * send the codes, and the back end prices the cart with them. Null and the empty text mean none.
 */
const campaignCode = clientState<Code>(['select-campaign-code'], null);
const couponCode = clientState<Code>(['select-coupon-code'], null);
/** What the basket proposed when it handed over to the checkout. It stays when the user removes the offer. */
const bestOfferCode = clientState<Code>(['select-best-offer-campaign-code'], null);

export const useSelectCampaignCode = campaignCode.useValue;
export const useSelectCouponCode = couponCode.useValue;
export const useSelectBestOfferCampaignCode = bestOfferCode.useValue;

export const setSelectCampaignCode = campaignCode.write;
export const setSelectCouponCode = couponCode.write;
export const setSelectBestOfferCampaignCode = bestOfferCode.write;

/** What a basket's request says of them. */
export const useChosenOffers = () => ({
  campaignId: useSelectCampaignCode() || undefined,
  couponCode: useSelectCouponCode() || undefined,
});

/** Chooses the campaign in place of whatever was chosen. One without a code leaves nothing chosen. */
export function selectCampaign(campaign: Campaign): void {
  setSelectCampaignCode(codeOfCampaign(campaign));
  setSelectCouponCode(null);
}

export function selectCoupon(coupon: Pick<Coupon, 'couponCode'>): void {
  setSelectCouponCode(textOf(coupon.couponCode));
  setSelectCampaignCode(null);
}

/** The basket's best offer becomes the choice, unless the user has chosen a coupon. */
export function selectBestOffer(code: string | undefined): void {
  if (!code || couponCode.read()) return;
  setSelectBestOfferCampaignCode(code);
  setSelectCampaignCode(code);
}

/** What the checkout's remove action does: the proposed offer stays known. */
export function removeSelectedOffer(): void {
  setSelectCampaignCode(null);
  setSelectCouponCode(null);
}

export function clearSelectedOffers(): void {
  removeSelectedOffer();
  setSelectBestOfferCampaignCode(null);
}

/** Whether a campaign's or coupon's code is the chosen one. What has no code is never chosen. */
export const isSelectedCode = (selected: Code, code: string | number | null | undefined): boolean =>
  Boolean(selected) && selected === textOf(code);

export const codeOfCampaign = (campaign: Campaign | undefined): Code =>
  textOf(campaign?.campaignInfo?.externalInfo?.id);

/** Codes may come as numbers. */
const textOf = (code: string | number | null | undefined): Code =>
  code === undefined || code === null ? null : String(code);

const seenScreens = {
  [MerchantEnum.Delivery]: seenScreen(MerchantEnum.Delivery),
  [MerchantEnum.Pickup]: seenScreen(MerchantEnum.Pickup),
  [MerchantEnum.Split]: seenScreen(MerchantEnum.Split),
  [MerchantEnum.QR]: seenScreen(MerchantEnum.QR),
};

function seenScreen(merchant: Merchant) {
  return clientState<boolean>(['is-open-campaign-page', merchant], false);
}

/** Whether the campaigns of a channel have been looked at. The tab's badge shows only until then. */
export const useIsOpenCampaignScreen = (merchant: Merchant) => seenScreens[merchant].useValue();
export const getIsOpenCampaignScreen = (merchant: Merchant) => seenScreens[merchant].read();
export const setIsOpenCampaignScreen = (value: boolean, merchant: Merchant) =>
  seenScreens[merchant].write(value);

/** Whether a campaign's page has asked for the permission to know where a take-away customer is. */
const pickupLocationAsked = clientState<boolean>(['campaign-pickup-location'], false);
export const useCampaignPickupLocation = pickupLocationAsked.useValue;
export const setCampaignPickupLocation = pickupLocationAsked.write;
