import {
  type ChosenPaymentMethod,
  PaymentMethodCode,
} from '#/features/checkout/data/paymentMethod';
import { toKurus } from '#/services/format/money';

interface Payment {
  /** What has to be paid, in lira. */
  amount: number;
  /** Those that the restaurant takes. */
  methods?: readonly ChosenPaymentMethod[];
  /** An order that costs nothing is a gift to members of the wallet. */
  isGift: boolean;
  isWalletMember: boolean;
  /** Without a wallet there are no balances. */
  wallet?: number;
  veskoMoney?: number;
}

/** Whether what is chosen pays the whole order. */
export function isAmountCovered(payment: Payment): boolean {
  const { amount, methods = [], isGift, isWalletMember } = payment;
  if (methods.length === 0 || (isGift && !isWalletMember)) return false;

  const isChosen = (wanted: PaymentMethodCode) => methods.some(({ code }) => code === wanted);
  const byWallet = isChosen(PaymentMethodCode.Wallet);
  const byVeskoMoney = isChosen(PaymentMethodCode.VeskoMoney);
  // A card takes what the balances leave.
  const byCard = isChosen(PaymentMethodCode.CreditCardOnline);
  if (byCard || (!byWallet && !byVeskoMoney)) return true;
  const balances =
    (byWallet ? toKurus(payment.wallet ?? 0) : 0) +
    (byVeskoMoney ? toKurus(payment.veskoMoney ?? 0) : 0);
  return toKurus(amount) <= balances;
}
