import { object, string } from 'yup';

import type { SavedCard, UnsavedCard } from '#/features/checkout/data/card';

import type { PayTopupBody } from '../data/bankCards';
import { amountUpTo } from './amount';

export interface TopUpForm {
  selectedCardId: string;
  /** Whole lira, as typed or preset. */
  amount: string;
  /** It was preset. */
  isSelectedAmount: boolean;
}

export const PRESETS = ['150', '250', '500'];

/** Which of the presets was chosen; none once an amount was typed. */
export const selectedPreset = ({ isSelectedAmount, amount }: TopUpForm): number | undefined =>
  isSelectedAmount ? PRESETS.indexOf(amount) : undefined;

/** `allowance`: what the wallet still takes in this month. */
export const topUpRules = (allowance = 0) =>
  object({
    selectedCardId: string().required(),
    amount: amountUpTo(allowance),
  });

interface Cards {
  saved: SavedCard[];
  unsaved: UnsavedCard[];
}

/** The request for a top-up; nothing when the card has gone meanwhile. */
export function topUpBody(
  { selectedCardId, amount }: TopUpForm,
  { saved, unsaved }: Cards,
  walletNumber: string | undefined,
): PayTopupBody | undefined {
  const payment = { currencyCode: 'TRY', total: Number(amount), invoiceId: '' } as const;
  const body = { ...(walletNumber && { walletNumber }), is3DSecure: true, invoiceId: '' } as const;

  const typed = unsaved.find(({ id }) => id === selectedCardId);
  if (typed) {
    const { id: _id, ...card } = typed;
    return { ...body, payByCc: { ...card, isStoredCard: false, ...payment } };
  }
  const card = saved.find(({ id }) => String(id) === selectedCardId);
  if (!card) return undefined;
  return {
    ...body,
    payByCc: { cardToken: card.cardToken, isStoredCard: true, ...payment },
  };
}

/** The same request once the bank has confirmed it. */
export const confirmedBody = (body: PayTopupBody, invoiceId: string): PayTopupBody => ({
  ...body,
  payByCc: { ...body.payByCc, invoiceId },
});
