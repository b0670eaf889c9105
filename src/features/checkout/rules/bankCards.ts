import type { SavedCard } from '#/features/checkout/data/card';
import type { IconName } from '#/ui/Icon/icons';

export const CardTypeEnum = {
  MasterCard: 'MasterCard',
  Visa: 'Visa',
  AmericanExpress: 'AmericanExpress',
  DinersClub: 'DinersClub',
  Discover: 'Discover',
  JCB: 'JCB',
  UnionPay: 'UnionPay',
} as const;
export type CardType = keyof typeof CardTypeEnum;

/** How many digits a network's cards have. */
export const CardMaxLengthTypes: Record<CardType, number> = {
  MasterCard: 16,
  Visa: 16,
  AmericanExpress: 15,
  DinersClub: 16,
  Discover: 16,
  JCB: 16,
  UnionPay: 19,
};

export const CardIcon = {
  masterCard: 'mastercard',
  visa: 'visa',
  americanExpress: 'amex',
  dinersClub: 'diners_club',
  discover: 'discover',
  // There is no picture of this network.
  jcb: 'card',
  unionPay: 'union_pay',
} as const satisfies Record<string, IconName>;

export const CardIconTypes: Record<CardType, IconName> = {
  MasterCard: CardIcon.masterCard,
  Visa: CardIcon.visa,
  AmericanExpress: CardIcon.americanExpress,
  DinersClub: CardIcon.dinersClub,
  Discover: CardIcon.discover,
  JCB: CardIcon.jcb,
  UnionPay: CardIcon.unionPay,
};

const PATTERNS: [CardType, RegExp][] = [
  ['Visa', /^4[0-9]{5}/],
  ['MasterCard', /^(5[1-5][0-9]{4}|2(22[1-9]|2[3-9][0-9]|[3-6][0-9]{2}|7([01][0-9]|20)))/],
  ['AmericanExpress', /^3[47][0-9]{4}/],
  ['Discover', /^6(?:011|5[0-9]{2})/],
  ['DinersClub', /^3(?:0[0-5]|[68][0-9]{4})/],
  ['JCB', /^(?:2131|1800|35[0-9]{3})/],
  ['UnionPay', /^62[0-9]{4}/],
];

/** The network to which the first six digits belong; the empty text when they tell none. */
export function detectCreditCardType(cardNumber: string): CardType | '' {
  const beginning = cardNumber.slice(0, 6);
  return PATTERNS.find(([, pattern]) => pattern.test(beginning))?.[0] ?? '';
}

/** Only the card network's own cards tell which kind they are. */
export function getCardIcon(
  card?: Pick<SavedCard, 'isMasterpassCard' | 'cardBin'> | null,
): IconName {
  if (!card?.isMasterpassCard) return 'card';
  const isVisa = detectCreditCardType(String(card.cardBin)) === CardTypeEnum.Visa;
  return isVisa ? CardIcon.visa : CardIcon.masterCard;
}

/** Shows the first four characters and the last two. */
export function maskCreditCardNumber(cardNumber?: string | null): string {
  if (!cardNumber) return '';
  const hidden = Math.max(cardNumber.length - 6, 0);
  return cardNumber.slice(0, 4) + '*'.repeat(hidden) + cardNumber.slice(4).slice(-2);
}

/** Shows the first four characters and the last four, of a number that has just been typed. */
export const censorCreditCardNumber = (cardNumber: string): string =>
  cardNumber.slice(0, 4) + '*'.repeat(Math.max(cardNumber.length - 8, 0)) + cardNumber.slice(-4);

const LABEL_LENGTH = 16;

/** The text of a saved card in a list. */
export function cardChoiceText({
  cardAlias,
  cardIssuerBank,
  cardNumber,
}: Partial<Pick<SavedCard, 'cardAlias' | 'cardIssuerBank' | 'cardNumber'>>): string {
  const label = cardAlias || cardIssuerBank || '';
  const short = label.length > LABEL_LENGTH ? `${label.slice(0, LABEL_LENGTH)}...` : label;
  return `${short}  ${maskCreditCardNumber(cardNumber)}`;
}
