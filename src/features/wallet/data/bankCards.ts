import type { SavedCard, TypedCard } from '#/features/checkout/data/card';
import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';

const FIVE_MINUTES = 5 * 60 * 1000;

export const savedCards = answerQuery<SavedCard[]>({
  needs: ['cardToken'],
  queryKey: walletKeyFactory.getCardList(),
  path: `${PaymentEndpointEnum.creditCard}/list`,
});

interface CardListOptions {
  enabled: boolean;
  staleTime?: number;
}

export const useCardListQuery = ({ enabled, staleTime = FIVE_MINUTES }: CardListOptions) =>
  useFetchByQuery({ ...savedCards, enabled, staleTime });

/** Only the first entry counts. It holds the bank's page while the user must confirm there. */
export type BankStepAnswer = { invoiceId?: string; base64?: string }[];

export const bankStepOf = (answer?: BankStepAnswer): BankStepAnswer[number] => answer?.[0] ?? {};

export interface SaveCardBody {
  cardHolderName: string;
  /** Digits alone. */
  cardNumber: string;
  expireMonth: string;
  cardAlias: string;
  /** With all four digits. */
  expireYear: string;
  cvv: string;
  /** Null at first; then the one of the first answer. */
  invoiceId: string | null;
  /** Where the card was added from, a value of `CardSectionEnum`: with the second request only. */
  section?: string;
}

/** A card that was saved before is refused with `error.code` "CARD_ALREADY_EXIST". */
export const useSaveCardMutation = (callbacks?: WalletCallbacks<BankStepAnswer>) =>
  useWalletCall<BankStepAnswer, SaveCardBody>({
    ...callbacks,
    path: `${PaymentEndpointEnum.creditCard}/create`,
    mutationKey: walletKeyFactory.saveCard(),
  });

interface TopupCardPayment {
  currencyCode: 'TRY';
  total: number;
  /** Empty at first; then the one of the first answer. */
  invoiceId: string;
}

export interface PayTopupBody {
  walletNumber?: string;
  is3DSecure: true;
  /** Always empty: the one that counts stands in the card's block. */
  invoiceId: '';
  payByCc: TopupCardPayment &
    ({ cardToken: string; isStoredCard: true } | (TypedCard & { isStoredCard: false }));
}

/** Loads the wallet from a bank card. A refusal gives its reason in `data.message`. */
export const useWalletPayTopupMutation = () =>
  useFetchByMutation<BankStepAnswer, PayTopupBody>({
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.payTopup,
    mutationKey: walletKeyFactory.payTopup(),
  });
