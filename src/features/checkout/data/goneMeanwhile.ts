import { isAddressGone } from '#/features/address/data/myAddresses';
import { walletList } from '#/features/wallet/data/walletList';
import type { WalletListResult } from '#/features/wallet/data/walletRecords';
import { inTime } from '#/platform/inTime';
import { toKurus } from '#/services/format/money';
import { fetchAnswer } from '#/services/http/answerQuery';

import { type BalanceShares, walletFigures } from '../rules/amounts';
import { type AddOrderRequest, GoneEnum } from './addOrder';
import { isCardGone } from './card';
import { clearChosenPayment } from './paymentChoice';

/** How long a refusal waits to be told, in milliseconds. */
const REASON_PATIENCE = 5000;

/**
 * Finds out whether a refused order was made of an address, a card or a balance that has been deleted or spent meanwhile,
 * which the back end's reason may not say. What can't pay any more isn't chosen any longer: it would be refused each time.
 */
export async function goneMeanwhile(
  { order, payment }: AddOrderRequest,
  reasons: string[],
  balances?: BalanceShares,
): Promise<string[]> {
  // Who collects an order has a mode for it, and needs no address.
  const addressId = order.orderMode === null ? order.addressId : undefined;
  const card = payment.payByCc?.isStoredCard ? payment.payByCc : undefined;
  const isMoneyMissing = reasons.includes('NOT_SUFFICIENT_FUNDS');
  // Without a card the balances were to pay: they hold less than people have seen.
  const isBalanceSpent = isMoneyMissing && Object.keys(payment).length === 0;
  const [isAddressMissing, isCardMissing, wallets] = await Promise.all([
    addressId !== undefined && answerOf(isAddressGone(addressId)),
    card !== undefined && answerOf(isCardGone(card.cardToken)),
    isMoneyMissing ? fetchAnswer(walletList, REASON_PATIENCE).catch(() => undefined) : undefined,
  ]);
  const hasShareChanged =
    !isBalanceSpent &&
    wallets !== undefined &&
    balances !== undefined &&
    isTooMuch(balances, wallets);
  if (isCardMissing || isBalanceSpent) clearChosenPayment();
  return [
    ...(isAddressMissing ? [GoneEnum.UserAddressNotFound] : []),
    ...(isCardMissing ? [GoneEnum.SavedCardNotFound] : []),
    ...(isBalanceSpent ? [GoneEnum.BalanceSpent] : []),
    ...(hasShareChanged ? [GoneEnum.ShareChanged] : []),
  ];
}

/** The balances hold less than they were to pay beside the card. */
function isTooMuch({ wallet, veskoMoney }: BalanceShares, wallets: WalletListResult | null) {
  const { walletBalance, veskoMoneyBalance } = walletFigures(wallets);
  return toKurus(walletBalance ?? 0) < wallet || toKurus(veskoMoneyBalance ?? 0) < veskoMoney;
}

/** Without an answer nothing counts as gone. */
const answerOf = (question: Promise<boolean>) =>
  inTime(question, REASON_PATIENCE).catch(() => false);
