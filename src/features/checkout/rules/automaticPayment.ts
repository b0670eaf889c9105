import type { SavedCard } from '#/features/checkout/data/card';
import { clearedPayment, type PaymentChoice } from '#/features/checkout/data/paymentChoice';
import { PaymentMethodCode, type StorePaymentMethod } from '#/features/checkout/data/paymentMethod';

import { onlineCardMethod } from './paymentGroups';
import {
  type Balance,
  chooseBalances,
  chooseCard,
  coverage,
  type Funds,
  isSavedCard,
} from './paymentChoice';
import { selectedMethods } from './selectedMethods';

interface Situation {
  choice: PaymentChoice;
  funds: Funds;
  /** What the basket's store accepts. */
  offered?: StorePaymentMethod[];
  /** The user's cards. */
  cards: SavedCard[];
  /** The card network has taken the money for this basket from it, and the order is still to come. */
  paidCard?: SavedCard;
  lacksWallet: boolean;
  /** The amount for which the way of paying was last looked at; 0 for none. Left out where that has just been done. */
  lastAmount?: number;
}

/** Why the order is paid as it is. */
export type Reason =
  | 'no basket yet'
  | 'free for members only'
  | 'free'
  | 'chosen'
  | 'another amount'
  | 'nothing is mixed here'
  | 'paid already'
  | 'covered by a balance'
  | 'first card'
  | 'nothing to pay with';

interface Decision {
  why: Reason;
  /** The same record as before where nothing has to change, so whoever follows it comes to rest. */
  choice: PaymentChoice;
}

/**
 * Which payment is chosen, and why: what people have chosen as long as it fits, or else what the app chooses for them. The
 * first rule that applies decides.
 */
export function decidePayment(situation: Situation): Decision {
  const { choice, funds, offered = [] } = situation;
  if (Number.isNaN(funds.amount)) return { why: 'no basket yet', choice };
  if (funds.isFree) {
    if (situation.lacksWallet) return { why: 'free for members only', choice };
    const balance = (['veskoMoney', 'wallet'] as const).find((one) => accepts(offered, one));
    const isOpen = balance === 'veskoMoney' || !selectedMethods(choice, offered);
    if (balance && isOpen) return { why: 'free', choice: withBalance(choice, balance) };
  }
  return selectedMethods(choice, offered) ? keepOrMend(situation) : chooseFor(situation);
}

/**
 * Another amount asks for another balance, where one was chosen. Every other way of paying takes any amount; a card does so
 * alone where the store takes no balance beside it.
 */
function keepOrMend(situation: Situation): Decision {
  const { choice, funds, offered = [], lastAmount } = situation;
  const { config, card } = choice;
  if (lastAmount === undefined || !(config.walletChecked || config.veskoMoneyChecked)) {
    return { why: 'chosen', choice };
  }
  const isMixed = isSavedCard(card);
  if (lastAmount !== 0 && lastAmount !== funds.amount) {
    const balance = balanceThatCovers(funds);
    if (balance && accepts(offered, balance)) {
      return { why: 'another amount', choice: withBalance(choice, balance) };
    }
    if (!balance && !isMixed) return chooseFor({ ...situation, choice: clearedPayment(choice) });
  }
  return isMixed && !funds.isPartialAllowed
    ? { why: 'nothing is mixed here', choice: chooseCard({ ...choice, card: null }, card, funds) }
    : { why: 'chosen', choice };
}

/** For people who have chosen nothing that the store takes. */
function chooseFor({ choice, funds, offered, cards, paidCard }: Situation): Decision {
  const takesCards = onlineCardMethod(offered) !== undefined;
  if (paidCard && takesCards) {
    return { why: 'paid already', choice: chooseCard(choice, paidCard, funds) };
  }
  // An empty balance pays nothing, not even an order that costs nothing.
  const balance = balanceThatCovers({ ...funds, amount: Math.max(funds.amount, ONE_KURUS) });
  if (balance && accepts(offered, balance)) {
    return { why: 'covered by a balance', choice: withBalance(choice, balance) };
  }
  // The card network marks one of its cards as the usual one.
  const card =
    (cards[0]?.isMasterpassCard && cards.find(({ isDefaultCard }) => isDefaultCard)) || cards[0];
  return (!balance || funds.amount === 0) && card && takesCards
    ? { why: 'first card', choice: chooseCard(choice, card, funds) }
    : { why: 'nothing to pay with', choice };
}

const ONE_KURUS = 0.01;

/** Balances that the app chooses by itself. */
type BalanceChoice = 'veskoMoney' | 'wallet' | 'both';

function balanceThatCovers(funds: Funds): BalanceChoice | undefined {
  const { byVeskoMoney, byWallet, byBoth } = coverage(funds);
  if (byVeskoMoney) return 'veskoMoney';
  if (byWallet) return 'wallet';
  return byBoth ? 'both' : undefined;
}

const accepts = (offered: readonly StorePaymentMethod[] | undefined, choice: BalanceChoice) =>
  CODES[choice].every((wanted) => offered?.some(({ code }) => code === wanted));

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

function withBalance(choice: PaymentChoice, balance: BalanceChoice): PaymentChoice {
  const { config, body, card } = choice;
  const { walletChecked, veskoMoneyChecked } = balancesOf(balance);
  const isDone =
    config.walletChecked === walletChecked &&
    config.veskoMoneyChecked === veskoMoneyChecked &&
    Object.keys(body).length === 0 &&
    !isSavedCard(card);
  return isDone ? choice : chooseBalances(choice, balancesOf(balance));
}
