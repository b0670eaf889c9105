import { boolean, object, string } from 'yup';

import { CardSectionEnum, type SavedCard, type UnsavedCard } from '#/features/checkout/data/card';
import {
  CardMaxLengthTypes,
  type CardType,
  CardTypeEnum,
  detectCreditCardType,
} from '#/features/checkout/rules/bankCards';
import { translate } from '#/i18n/translate';
import { timestampToDate } from '#/services/format/date';

import type { SaveCardBody } from '../data/bankCards';

export interface CardForm {
  cardName: string;
  /** In groups. */
  cardNumber: string;
  /** "12/30" */
  date: string;
  /** Text: it may begin with 0. */
  cvv: string;
  isSaveCard: boolean;
}

export const emptyCardForm: CardForm = {
  cardName: '',
  cardNumber: '',
  date: '',
  cvv: '',
  isSaveCard: true,
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const cardTypeOf = (cardNumber: string) => detectCreditCardType(digitsOf(cardNumber));

/** How many digits of a number are kept. */
export const getMaxInputLength = (type: CardType | ''): number =>
  type === '' ? 16 : CardMaxLengthTypes[type];

/** The digits of a number in the groups that stand on its card. */
export function applyCreditCardMask(text: string, type: CardType | ''): string {
  const digits = digitsOf(text);
  const groups =
    type === CardTypeEnum.AmericanExpress
      ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10, 15)]
      : (digits.match(/.{1,4}/g) ?? []);
  return groups.filter(Boolean).join(' ');
}

/** What the number's field keeps of a text. */
export function cardNumberOf(text: string): string {
  const type = cardTypeOf(text);
  return applyCreditCardMask(digitsOf(text).slice(0, getMaxInputLength(type)), type);
}

/** Puts the slash into an expiry date while it is typed. Each rule goes by the result of the one before. */
export const formatExpiryDate = (text: string): string =>
  text
    .replace(/^([1-9]\/|[2-9])$/, '0$1/')
    .replace(/^(0[1-9]|1[0-2])$/, '$1/')
    .replace(/^([01])([3-9])$/, '0$1/$2')
    .replace(/^(0?[1-9]|1[0-2])(\d{2})$/, '$1/$2')
    .replace(/^0+\/|0+$/g, '0')
    .replace(/[^\d/]|^\/*$/g, '')
    .replace(/\/\//g, '/')
    .trim();

/** What the date's field makes of a text. Whoever deletes the slash wants to get at the month. */
export const nextExpiryDate = (before: string, text: string): string =>
  formatExpiryDate(before === `${text}/` ? text.slice(0, -1) : text);

/** The check digit fits the others. */
export function isValidCardNumber(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** Whether a saved card, of whose number only the ends are known, is the one that was typed in. */
export const isSameNumber = (
  { cardNumber = '', cardBin = '' }: Partial<SavedCard>,
  digits: string,
): boolean => digits.startsWith(cardBin) && digits.slice(-4) === cardNumber.slice(-4);

function isToCome(date: string): boolean {
  const [month = 0, year = 0] = date.split('/').map(Number);
  const today = timestampToDate(Date.now());
  return 12 * (2000 + year) + month >= 12 * today.year + today.month;
}

export const cardRules = object({
  cardName: string()
    .required(translate('wallet.addCard.credit.card.name.required'))
    .matches(/^[A-Za-zçÇğĞıİöÖşŞüÜ\s]+$/, translate('wallet.addCard.cardHolderName.invalidError')),
  cardNumber: string()
    .required(translate('wallet.addCard.credit.card.required'))
    .test('check-digit', translate('wallet.addCard.creditCard.invalidNumber'), (text = '') =>
      isValidCardNumber(digitsOf(text)),
    ),
  date: string()
    .required(translate('wallet.addCard.date.required'))
    .matches(/^(?!.*00)\d{2}\/\d{2}$/, translate('wallet.addCard.date'))
    .test('to-come', translate('wallet.addCard.date.invalid'), (text = '') => isToCome(text)),
  cvv: string()
    .required(translate('wallet.addCard.cvv.required'))
    .matches(/^\d+$/, translate('wallet.request.enterAmount.integerOnly')),
  isSaveCard: boolean(),
});

const expiryOf = (date: string) => {
  const [month = '', year = ''] = date.split('/');
  return { month, year: String(2000 + Number(year)) };
};

/** The card for one payment. */
export function unsavedCardOf({ cardName, cardNumber, date, cvv }: CardForm): UnsavedCard {
  const { month: expiryMonth, year: expiryYear } = expiryOf(date);
  const ccNo = digitsOf(cardNumber);
  return { id: ccNo, ccHolderName: cardName, ccNo, cvv, expiryMonth, expiryYear };
}

/** The first request to save the card. */
export function saveCardBody({ cardName, cardNumber, date, cvv }: CardForm): SaveCardBody {
  const { month: expireMonth, year: expireYear } = expiryOf(date);
  return {
    cardHolderName: cardName,
    cardNumber: digitsOf(cardNumber),
    expireMonth,
    cardAlias: cardName,
    expireYear,
    cvv,
    invoiceId: null,
  };
}

/** From where a card is added: of the pages that count, the one nearest the top of the stack. */
export function getSection(routeNames: string[]): CardSectionEnum {
  const { Checkout, Profile, WalletTopUp, Wallet } = CardSectionEnum;
  return [Checkout, Profile, WalletTopUp].reduce<CardSectionEnum>(
    (nearest, name) => (routeNames.indexOf(name) > routeNames.indexOf(nearest) ? name : nearest),
    Wallet,
  );
}
