import { walletKeyFactory } from '#/features/wallet/data/walletKeyFactory';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, readAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { clientState } from '#/services/query/clientState';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

import { checkoutKeyFactory } from './checkoutKeyFactory';

/** A bank card that can pay without being typed again: kept by the back end, or by the card network. */
export interface SavedCard extends Partial<MasterpassCardRecord> {
  id?: number;
  /** Pays with the card. */
  cardToken: string;
  /** Masked. */
  cardNumber?: string;
  isMasterpassCard?: boolean;

  /** The rest is known of cards that the back end keeps. */
  cardIssuerBank?: string;
  cardUserKey?: string;
  customerNumber?: string;
  customerName?: string;
  customerEmail?: string;
  customerPhone?: string;
  createdAt?: string;
  updatedAt?: string;
  merchantId?: number;
  bankId?: number;
}

/** A card as the card network lists it. */
export interface MasterpassCardRecord {
  uniqueCardNumber: string;
  maskedCardNumber: string;
  cardAlias: string;
  /** The first six digits. */
  cardBin: string;
  cardIssuerIcaNumber?: string;
  cardState?: string;
  cardType?: string;
  cardValidationType?: string;
  productName?: string;
  expireSoon?: boolean;
  isDefaultCard?: boolean;
  isExpired?: boolean;
  isMasterpassMember?: boolean;
}

/** A bank card that was typed in and not saved. It stays in memory for the rest of the run. */
export interface TypedCard {
  ccHolderName: string;
  ccNo: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
}

/** The same among others: its digits tell it apart. They don't belong into a payment a second time. */
export interface UnsavedCard extends TypedCard {
  id: string;
}

const FIVE_MINUTES = 300000;

/** The user's bank cards, without those that the card network keeps. */
const savedCards = answerQuery<SavedCard[]>({
  needs: ['cardToken'],
  queryKey: checkoutKeyFactory.getCreditCard(),
  path: `${CheckoutEndpointEnum.cart}/list`,
});

export const useGetCreditCard = () => useFetchByQuery({ ...savedCards, staleTime: FIVE_MINUTES });

/** The checkout and the wallet list the same cards, each under a key of its own. */
export const useDeleteCard = () =>
  useFetchByMutation<unknown, { cardToken: string }>({
    mutationKey: checkoutKeyFactory.deleteCreditCard(),
    method: RequestMethodEnum.POST,
    path: `${CheckoutEndpointEnum.cart}/delete`,
    // After a failure too: the card may be gone although the answer got lost.
    onSettled: () => void refreshCards(),
  });

/** Both lists hold the same cards. */
export const refreshCards = () =>
  Promise.all([
    refreshAfterChange({ queryKey: checkoutKeyFactory.getCreditCard() }),
    refreshAfterChange({ queryKey: walletKeyFactory.getCardList() }),
  ]);

/** Whether the card with which an order was to be paid has been deleted, as on the user's other phone. */
export async function isCardGone(cardToken: string): Promise<boolean> {
  await refreshCards();
  return readAnswer(savedCards)?.some((card) => card.cardToken === cardToken) === false;
}

const typedCard = clientState<TypedCard | null>(['select-temp-credit-card'], null);
export const useSelectTempCreditCard = typedCard.useValue;
export const setSelectTempCreditCard = typedCard.write;

const NO_CARDS: SavedCard[] = [];
const allSavedCards = clientState<SavedCard[]>(['all-saved-cards'], NO_CARDS);
export const useAllSavedCards = allSavedCards.useValue;
export const setAllCreditCards = allSavedCards.write;

/** The card is among the saved ones already. */
export const CardResponseEnum = { CARD_ALREADY_EXIST: 'CARD_ALREADY_EXIST' } as const;

/** Where the card screens were opened from. */
export const CardSectionEnum = {
  Checkout: 'Checkout',
  Profile: 'Profile',
  WalletTopUp: 'WalletTopUp',
  Wallet: 'Wallet',
} as const;
export type CardSectionEnum = (typeof CardSectionEnum)[keyof typeof CardSectionEnum];
