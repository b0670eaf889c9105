import { isAddressGone } from '#/features/address/data/myAddresses';
import { walletList } from '#/features/wallet/data/walletList';
import { inTime } from '#/platform/inTime';
import { fetchAnswer } from '#/services/http/answerQuery';

import { type AddOrderRequest, GoneEnum } from './addOrder';
import { isCardGone } from './card';
import { clearChosenPayment } from './paymentChoice';

/** How long a refusal waits to be told, in milliseconds. */
const PATIENCE = 5000;

/**
 * What a refused order was made of and has been deleted or spent since the app read it. The back end's reason may not say so,
 * and the same choice would be refused for ever: people choose anew.
 */
export async function goneMeanwhile(
  { order, payment }: AddOrderRequest,
  reasons: string[],
): Promise<string[]> {
  // Who collects an order has a mode for it, and needs no address.
  const addressId = order.orderMode === null ? order.addressId : undefined;
  const card = payment.payByCc?.isStoredCard ? payment.payByCc : undefined;
  // Without a card the balances were to pay: they hold less than people have seen.
  const isBalanceSpent =
    Object.keys(payment).length === 0 && reasons.includes('NOT_SUFFICIENT_FUNDS');
  const [isAddressMissing, isCardMissing] = await Promise.all([
    addressId !== undefined && answerOf(isAddressGone(addressId)),
    card !== undefined && answerOf(isCardGone(card.cardToken)),
    isBalanceSpent && fetchAnswer(walletList, PATIENCE).catch(() => undefined),
  ]);
  if (isCardMissing || isBalanceSpent) clearChosenPayment();
  return [
    ...(isAddressMissing ? [GoneEnum.UserAddressNotFound] : []),
    ...(isCardMissing ? [GoneEnum.SavedCardNotFound] : []),
    ...(isBalanceSpent ? [GoneEnum.BalanceSpent] : []),
  ];
}

/** Without an answer nothing counts as gone. */
const answerOf = (question: Promise<boolean>) => inTime(question, PATIENCE).catch(() => false);
