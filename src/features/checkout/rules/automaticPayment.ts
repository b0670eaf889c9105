import type { PaymentChoice } from '#/features/checkout/data/paymentChoice';
import { PaymentMethodCode, type StorePaymentMethod } from '#/features/checkout/data/paymentMethod';

import { type Balance, coverage, type Funds } from './paymentChoice';

/** Balances that the app chooses by itself. */
export type BalanceChoice = 'veskoMoney' | 'wallet' | 'both';

interface Situation extends Pick<Funds, 'amount' | 'wallet' | 'veskoMoney'> {
  /** What the basket's store accepts. */
  offered?: readonly StorePaymentMethod[];
  hasCards: boolean;
  /** A campaign or a coupon is applied. */
  hasOffer: boolean;
  isWalletMember: boolean;
  /** Something that the store accepts is chosen already. */
  isChosen: boolean;
  choice: PaymentChoice;
}

/**
 * The choice for somebody who has made none. It names what is still to be done and nothing once that is done, so
 * an effect that follows it comes to rest. The first rule that fits decides, even where the store has no such way.
 * An order that costs nothing is for members of the wallet only: "membersOnly" tells them so.
 */
export function automaticPayment(
  situation: Situation,
): BalanceChoice | 'savedCard' | 'membersOnly' | undefined {
  const { amount, hasOffer, isWalletMember, isChosen, choice, hasCards, offered } = situation;
  if (Number.isNaN(amount)) return undefined;
  if (amount === 0 && hasOffer) {
    if (!isWalletMember) return 'membersOnly';
    const isDone = choice.config.veskoMoneyChecked && !choice.config.walletChecked;
    return !isDone && accepts(offered, 'veskoMoney') ? 'veskoMoney' : undefined;
  }
  if (isChosen) return undefined;

  // An empty balance pays nothing, not even an order that costs nothing.
  const balance = balanceThatCovers({ ...situation, amount: Math.max(amount, ONE_KURUS) });
  if (balance) return accepts(offered, balance) ? balance : undefined;
  return hasCards ? 'savedCard' : undefined;
}

const ONE_KURUS = 0.01;

export function balanceThatCovers(
  funds: Pick<Funds, 'amount' | 'wallet' | 'veskoMoney'>,
): BalanceChoice | undefined {
  const { byVeskoMoney, byWallet, byBoth } = coverage(funds);
  if (byVeskoMoney) return 'veskoMoney';
  if (byWallet) return 'wallet';
  return byBoth ? 'both' : undefined;
}

export const accepts = (
  offered: readonly StorePaymentMethod[] | undefined,
  choice: BalanceChoice,
): boolean => CODES[choice].every((wanted) => offered?.some(({ code }) => code === wanted));

const CODES: Record<BalanceChoice, PaymentMethodCode[]> = {
  veskoMoney: [PaymentMethodCode.VeskoMoney],
  wallet: [PaymentMethodCode.Wallet],
  both: [PaymentMethodCode.Wallet, PaymentMethodCode.VeskoMoney],
};

/** The balances that a choice checks, for `chooseBalances`. */
export const balancesOf = (choice: BalanceChoice): Record<Balance, boolean> => ({
  walletChecked: choice !== 'veskoMoney',
  veskoMoneyChecked: choice !== 'wallet',
});
