import type { PaymentConfig } from '#/features/checkout/data/paymentRecords';

/** A balance as the back end sends it; absent without a wallet. */
type Balance = number | string | undefined;

/** What is left to pay once the chosen balances are used up. A balance that pays everything leaves the amount. */
export function getRemainingAmount(
  amount: number,
  { walletChecked, veskoMoneyChecked }: Pick<PaymentConfig, 'walletChecked' | 'veskoMoneyChecked'>,
  walletBalance: Balance,
  veskoMoneyBalance: Balance,
): number {
  const wallet = Number(walletBalance);
  const veskoMoney = Number(veskoMoneyBalance);
  if (walletChecked && veskoMoneyChecked && amount > wallet + veskoMoney) {
    return amount - (wallet + veskoMoney);
  }
  if (walletChecked && amount > wallet) return amount - wallet;
  if (veskoMoneyChecked && amount > veskoMoney) return amount - veskoMoney;
  return amount;
}

/** Reads "1.234,56" and whatever text follows the number. */
export const convertStringAmountToFloat = (text?: string | null): number =>
  text ? parseFloat(text.replaceAll('.', '').replace(',', '.')) : 0;
