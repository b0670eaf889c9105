import type { SavedCard, TypedCard } from '#/features/checkout/data/card';
import {
  type PaymentBody,
  type PaymentChoice,
  type PaymentConfig,
  PaymentManagementEnum,
  type SelectedCard,
} from '#/features/checkout/data/paymentChoice';
import { toKurus } from '#/services/format/money';

import { ApmEnum, type MealCardCode } from './mealCards';

/** What a choice depends on, in lira. An amount that is not known yet is NaN: it covers nothing. */
export interface Funds {
  /** What is to be paid. */
  amount: number;
  wallet: number;
  veskoMoney: number;
  /** The store takes balances and a card together. */
  isPartialAllowed: boolean;
  /** The amount is above the limit from which the bank always asks. */
  is3DForced: boolean;
  /** A campaign or a coupon has left nothing to pay: that is a gift to members of the wallet. */
  isFree: boolean;
  salesChannelId?: string;
}

export type Balance = 'walletChecked' | 'veskoMoneyChecked';

const OTHER = { walletChecked: 'veskoMoneyChecked', veskoMoneyChecked: 'walletChecked' } as const;
const NO_BALANCE = { walletChecked: false, veskoMoneyChecked: false };
const SINGLE = { isSelectTempCard: false, paymentType: PaymentManagementEnum.single };

export function coverage(funds: Pick<Funds, 'amount' | 'wallet' | 'veskoMoney'>) {
  const amount = toKurus(funds.amount);
  const wallet = toKurus(funds.wallet);
  const veskoMoney = toKurus(funds.veskoMoney);
  return {
    byWallet: wallet >= amount,
    byVeskoMoney: veskoMoney >= amount,
    byBoth: wallet + veskoMoney >= amount,
  };
}

/** The checked balances pay everything, whatever else is chosen. */
export function isCovered(
  { walletChecked, veskoMoneyChecked }: Pick<PaymentConfig, Balance>,
  funds: Pick<Funds, 'amount' | 'wallet' | 'veskoMoney'>,
): boolean {
  const { byWallet, byVeskoMoney, byBoth } = coverage(funds);
  if (walletChecked && veskoMoneyChecked) return byBoth;
  return Boolean((walletChecked && byWallet) || (veskoMoneyChecked && byVeskoMoney));
}

/** A toggle of one balance. One that is not enough keeps the chosen bank card for the rest. */
export function checkBalance(
  { config, body, card }: PaymentChoice,
  balance: Balance,
  isOn: boolean,
  funds: Funds,
): PaymentChoice {
  const changed = { ...config, ...SINGLE, [balance]: isOn };
  if (config[balance]) return { config: changed, body, card };

  const { byWallet, byVeskoMoney, byBoth } = coverage(funds);
  if (!funds.isPartialAllowed || byWallet || byVeskoMoney) {
    return { config: { ...changed, [OTHER[balance]]: false }, body: {}, card: {} };
  }
  if (byBoth || !isSavedCard(card) || card.isMasterpassCard) {
    return { config: changed, body: {}, card: {} };
  }
  return { config: changed, body: payByCard(card, config, funds), card };
}

/** Balances alone, as the app chooses them by itself. */
export const chooseBalances = (
  { config }: PaymentChoice,
  balances: Partial<Record<Balance, boolean>>,
): PaymentChoice => ({
  config: { ...config, ...SINGLE, ...NO_BALANCE, ...balances },
  body: {},
  card: {},
});

/** A balance stays checked beside a bank card as long as it doesn't pay everything. */
export function chooseCard(choice: PaymentChoice, card: SavedCard, funds: Funds): PaymentChoice {
  const config = { ...choice.config, ...SINGLE };
  if (isSameCard(choice.card, card) && !choice.config.isSelectTempCard)
    return { ...choice, config };

  const { byWallet, byVeskoMoney, byBoth } = coverage(funds);
  const keepsBalances =
    funds.isPartialAllowed &&
    !card.isMasterpassCard &&
    !(config.veskoMoneyChecked && (byVeskoMoney || byBoth)) &&
    !(config.walletChecked && (byWallet || byBoth));
  return {
    config: keepsBalances ? config : { ...config, ...NO_BALANCE },
    body: payByCard(card, config, funds),
    card,
  };
}

export const chooseTypedCard = ({ config }: PaymentChoice, typed: TypedCard): PaymentChoice => ({
  config: { ...config, ...SINGLE, ...NO_BALANCE, isSelectTempCard: true },
  body: { payByCc: { ...typed, is3D: true } },
  card: {},
});

export interface ChosenMealCard {
  code: MealCardCode;
  /** The card's number, or the telephone number that stands for it. */
  identity: string;
  /** Of a typed card. */
  saveMealCard?: boolean;
}

/** A meal card pays alone. When, where and with which note the order is wanted stays. */
export const chooseMealCard = (
  { config: { orderMode, orderNote, scheduledOrderDate } }: PaymentChoice,
  { code, identity, saveMealCard }: ChosenMealCard,
): PaymentChoice => ({
  config: {
    orderMode,
    orderNote,
    scheduledOrderDate,
    paymentType: PaymentManagementEnum.meal_card,
    mealCardCode: code,
    ...(saveMealCard !== undefined && { saveMealCard }),
  },
  body: { payByMealCard: { apmType: ApmEnum[code], apmUserIdentity: identity } },
  card: {},
});

/** `code` is that of a method that is paid at the door. */
export const chooseAtDoor = ({ config }: PaymentChoice, code: string): PaymentChoice => ({
  config: {
    ...config,
    ...SINGLE,
    ...NO_BALANCE,
    doorPaymentType: code,
    paymentType: PaymentManagementEnum.door_payment,
  },
  body: {},
  card: {},
});

/** The user's wish to confirm the payment at the bank. A typed card always has to be confirmed. */
export function toggle3DSecure(
  { config, card }: PaymentChoice,
  typed: TypedCard | null,
  funds: Funds,
): PaymentChoice {
  const changed = { ...config, threeDSecure: !config.threeDSecure };
  if (config.isSelectTempCard && typed) {
    const payByCc = { ...typed, isStoredCard: false, is3D: true } as const;
    return { config: changed, body: { payByCc }, card };
  }
  return { config: changed, body: isSavedCard(card) ? payByCard(card, changed, funds) : {}, card };
}

export const isSavedCard = (card: SelectedCard | null): card is SavedCard =>
  Boolean(card?.cardToken);

/** The numbers of the card network's cards are positions in a list, so they repeat those of bank cards. */
export const isSameCard = (one: SelectedCard | null, other: SavedCard) =>
  one?.id === other.id && one?.cardToken === other.cardToken;

const payByCard = (card: SavedCard, config: PaymentConfig, funds: Funds): PaymentBody =>
  card.isMasterpassCard
    ? { payByMasterpass: { salesChannel: funds.salesChannelId ?? '', token: card.cardToken } }
    : {
        payByCc: {
          cardToken: card.cardToken,
          is3D: funds.is3DForced || config.threeDSecure === true,
          isStoredCard: true,
        },
      };

/** What is chosen, whether the basket's store takes it or not. */
export function stateOf({ config, card }: PaymentChoice, typed: TypedCard | null) {
  const isCreditCardSelect = Boolean((typed?.ccNo && config.isSelectTempCard) || card?.cardNumber);
  const isEmpty =
    !isCreditCardSelect &&
    !config.walletChecked &&
    !config.veskoMoneyChecked &&
    config.paymentType === PaymentManagementEnum.empty;
  return { isCreditCardSelect, isEmpty };
}
