import type { CartPayment, GetBasketRequest } from '#/features/basket/data/basket';
import type { Cart } from '#/features/basket/data/cart';
import type { SelectedCard } from '#/features/checkout/data/paymentChoice';
import {
  type ChosenPaymentMethod,
  PaymentMethodCode,
} from '#/features/checkout/data/paymentMethod';

/** What the basket's store accepts, with the methods that the checkout treats in a way of their own. */
export function setSelectPaymentMethods(cart: Cart | null | undefined) {
  const paymentItems = cart?.cart?.items?.[0]?.storeInfo?.paymentMethods;
  const find = (wanted: PaymentMethodCode) => paymentItems?.find(({ code }) => code === wanted);
  return {
    selectOnlineCreditCard: find(PaymentMethodCode.CreditCardOnline),
    selectWallet: find(PaymentMethodCode.Wallet),
    selectPartialPayment: find(PaymentMethodCode.PartialPayment),
    selectVeskoMoney: find(PaymentMethodCode.VeskoMoney),
    paymentItems,
  };
}

/** The way of paying, as far as prices depend on it: a card of the card network, or the chosen methods. */
export function setPaymentsForGetCart(
  card: SelectedCard | null | undefined,
  methods: readonly ChosenPaymentMethod[] | null | undefined,
): CartPayment[] {
  if (card?.isMasterpassCard) {
    return [{ cardBIN: card.cardBin, IsCardMasterPassRegistered: card.isMasterpassMember }];
  }
  return (methods ?? []).map(({ elTenderId }) => ({ paymentType: elTenderId }));
}

/** The checkout's request for the basket. What is not set is not sent, and neither is a coordinate of 0. */
export const createGetCartRequestBody = (
  salesChannelId: string | undefined,
  card: SelectedCard | null | undefined,
  methods: readonly ChosenPaymentMethod[] | null | undefined,
  position: { latitude?: number; longitude?: number } | undefined,
  campaignId?: string | null,
  couponCode?: string | null,
  bestOfferCampaignCode?: string | null,
): GetBasketRequest => ({
  channel: salesChannelId,
  isElServiceRequest: false,
  payments: setPaymentsForGetCart(card, methods),
  ...(position?.latitude && { latitude: position.latitude }),
  ...(position?.longitude && { longitude: position.longitude }),
  ...(campaignId && { campaignId }),
  ...(couponCode && { couponCode }),
  ...(bestOfferCampaignCode && { bestOfferCampaignCode }),
});
