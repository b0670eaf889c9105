import type { SavedCard, UnsavedCard } from '#/features/checkout/data/card';

/** A card to load the wallet from. */
export interface CardOption {
  /** Text throughout: as numbers, the digits of a long card would lose their last ones. */
  id: string;
  name: string;
  isSaved: boolean;
}

const nameOf = (holder = '', number = '') => `${holder} **** ${number.slice(-4)}`;

export const savedOptions = (cards: SavedCard[]): CardOption[] =>
  cards.map(({ id, customerName, cardNumber }) => ({
    id: String(id),
    name: nameOf(customerName, cardNumber),
    isSaved: true,
  }));

export const unsavedOptions = (cards: UnsavedCard[]): CardOption[] =>
  cards.map(({ id, ccHolderName, ccNo }) => ({
    id,
    name: nameOf(ccHolderName, ccNo),
    isSaved: false,
  }));

/** A card that is typed in again takes the place of its first entry, at the end. */
export const withUnsavedCard = (cards: UnsavedCard[], card: UnsavedCard): UnsavedCard[] => [
  ...cards.filter(({ id }) => id !== card.id),
  card,
];
