import type { Cart } from '#/features/basket/data/cart';
import { payableAmount } from '#/features/basket/rules/basketAmounts';
import type { PaymentConfig } from '#/features/checkout/data/paymentChoice';
import { PaymentMethodCode, type StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import type { WalletListResult } from '#/features/wallet/data/walletRecords';
import { formatNumber, toKurus } from '#/services/format/money';

import type { Balance, Funds } from './paymentChoice';

type CheckedBalances = Pick<PaymentConfig, Balance>;

/** A balance that nobody knows shows a dash: it may be anything. */
export const balanceText = (balance: number | undefined, currency: string): string =>
  balance === undefined ? '-' : `${formatNumber(balance)} ${currency}`;

/** The user's balances as the wallet service sends them; absent without a wallet. */
export function walletFigures(wallets: WalletListResult | null | undefined) {
  const find = (type: string) => wallets?.results?.find(({ walletType }) => walletType === type);
  const wallet = find(PaymentMethodCode.Wallet);
  const veskoMoney = find(PaymentMethodCode.VeskoMoney);
  return {
    walletBalance: wallet?.totalBalance,
    veskoMoneyBalance: veskoMoney?.totalBalance,
    walletCurrencyCode: wallet?.currencyCode ?? 'TL',
    veskoCurrencyCode: veskoMoney?.currencyCode ?? 'VP',
    senderWalletNumber: wallet?.number,
  };
}

const isOffered = (offered: readonly StorePaymentMethod[] | undefined, wanted: PaymentMethodCode) =>
  offered?.some(({ code }) => code === wanted) === true;

/** What there is to pay, and to pay with. */
export function fundsOf(
  cart: Cart | undefined,
  { walletBalance, veskoMoneyBalance }: ReturnType<typeof walletFigures>,
  threeDsPaymentLimit = Infinity,
): Funds {
  const amount = Number(payableAmount(cart));
  const { items, bestOffers = [] } = cart?.cart ?? {};
  const offered = items?.[0]?.storeInfo?.paymentMethods;
  return {
    amount,
    wallet: Number(walletBalance),
    veskoMoney: Number(veskoMoneyBalance),
    isPartialAllowed: isOffered(offered, PaymentMethodCode.PartialPayment),
    is3DForced: amount > threeDsPaymentLimit,
    isFree: amount === 0 && bestOffers.some(({ selectedOffer }) => selectedOffer),
  };
}

/** The checked balances that the basket's restaurant takes: another one pays nothing. */
export const payingBalances = (
  { walletChecked, veskoMoneyChecked }: CheckedBalances,
  offered: readonly StorePaymentMethod[] | undefined,
): Record<Balance, boolean> => ({
  walletChecked: walletChecked === true && isOffered(offered, PaymentMethodCode.Wallet),
  veskoMoneyChecked: veskoMoneyChecked === true && isOffered(offered, PaymentMethodCode.VeskoMoney),
});

/** What comes from the balances, in kuruş. */
export type BalanceShares = Record<'wallet' | 'veskoMoney', number>;

/** What the chosen balances pay of the amount: loyalty money first, which is good for nothing else. The rest is the card's. */
export function balanceShares(
  { amount, wallet, veskoMoney }: Pick<Funds, 'amount' | 'wallet' | 'veskoMoney'>,
  paying: Record<Balance, boolean>,
): BalanceShares {
  const due = toKurus(amount);
  const byVeskoMoney = paying.veskoMoneyChecked ? Math.min(due, toKurus(veskoMoney)) : 0;
  const byWallet = paying.walletChecked ? Math.min(due - byVeskoMoney, toKurus(wallet)) : 0;
  return { wallet: byWallet, veskoMoney: byVeskoMoney };
}

/** What the balances can pay of the basket, and what is left once the paying ones are used up. */
export const amountsOf = (
  { amount }: Funds,
  paying: Record<Balance, boolean>,
  { walletBalance, veskoMoneyBalance }: ReturnType<typeof walletFigures>,
) => ({
  walletAmount: Number(walletBalance) > amount ? amount : walletBalance,
  veskoAmount: Number(veskoMoneyBalance) > amount ? amount : veskoMoneyBalance,
  remainingAmount: getRemainingAmount(amount, paying, walletBalance, veskoMoneyBalance),
});

/** What is left to pay once the chosen balances are used up. A balance that pays everything leaves the amount. */
export function getRemainingAmount(
  amount: number,
  { walletChecked, veskoMoneyChecked }: CheckedBalances,
  walletBalance: number | undefined,
  veskoMoneyBalance: number | undefined,
): number {
  const due = toKurus(amount);
  const wallet = toKurus(Number(walletBalance));
  const veskoMoney = toKurus(Number(veskoMoneyBalance));
  if (walletChecked && veskoMoneyChecked && due > wallet + veskoMoney) {
    return (due - wallet - veskoMoney) / 100;
  }
  if (walletChecked && due > wallet) return (due - wallet) / 100;
  if (veskoMoneyChecked && due > veskoMoney) return (due - veskoMoney) / 100;
  return amount;
}
