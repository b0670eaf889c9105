import type { PaymentConfig } from '#/features/checkout/data/paymentChoice';
import { formatNumber, toKurus } from '#/services/format/money';

/** A balance as the back end sends it; absent without a wallet. */
type Balance = number | string | undefined;

/** A balance that nobody knows shows a dash: it may be anything. */
export const balanceText = (balance: number | undefined, currency: string): string =>
  balance === undefined ? '-' : `${formatNumber(balance)} ${currency}`;

/** What is left to pay once the chosen balances are used up. A balance that pays everything leaves the amount. */
export function getRemainingAmount(
  amount: number,
  { walletChecked, veskoMoneyChecked }: Pick<PaymentConfig, 'walletChecked' | 'veskoMoneyChecked'>,
  walletBalance: Balance,
  veskoMoneyBalance: Balance,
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
