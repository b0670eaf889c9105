import {
  type ChosenPaymentMethod,
  GroupNameEnum,
  PaymentMethodCode,
} from '#/features/checkout/data/paymentMethod';
import { toKurus } from '#/services/format/money';

import type { Funds } from './paymentChoice';

interface Payment {
  funds: Pick<Funds, 'amount' | 'wallet' | 'veskoMoney' | 'isFree'>;
  /** What is chosen, and the restaurant takes. */
  methods?: readonly ChosenPaymentMethod[];
  lacksWallet: boolean;
  /** From this amount on nobody pays at the door. */
  limitAtDoor?: number;
}

/** Why an order can't be paid as it stands. */
export type PaymentObstacle =
  | { is: 'nothing chosen' }
  /** An order that costs nothing is a gift to members of the wallet. */
  | { is: 'members only' }
  /** So much is missing in the chosen balances, in lira. Nothing while nobody knows what is in them. */
  | { is: 'too little'; missing?: number }
  | { is: 'too much at the door'; limit: number };

export function paymentObstacle({
  funds,
  methods = [],
  lacksWallet,
  limitAtDoor = Infinity,
}: Payment): PaymentObstacle | undefined {
  if (funds.isFree && lacksWallet) return { is: 'members only' };
  if (methods.length === 0) return { is: 'nothing chosen' };

  const isAtDoor = methods.some(({ groupName }) => groupName === GroupNameEnum.offline);
  if (isAtDoor && funds.amount >= limitAtDoor) {
    return { is: 'too much at the door', limit: limitAtDoor };
  }

  const isChosen = (wanted: PaymentMethodCode) => methods.some(({ code }) => code === wanted);
  const balances = [
    isChosen(PaymentMethodCode.Wallet) && funds.wallet,
    isChosen(PaymentMethodCode.VeskoMoney) && funds.veskoMoney,
  ].filter((balance) => balance !== false);
  // A card takes what the balances leave.
  if (balances.length === 0 || isChosen(PaymentMethodCode.CreditCardOnline)) return undefined;
  const known = balances.filter((balance) => !Number.isNaN(balance));
  const missing = known.reduce((rest, one) => rest - toKurus(one), toKurus(funds.amount)) / 100;
  if (missing <= 0) return undefined;
  return { is: 'too little', missing: known.length < balances.length ? undefined : missing };
}
