import type { SavedCard } from '#/features/checkout/data/card';

import type { VirtualCard } from '../data/virtualCard';

/** A virtual card as it is listed. */
export interface VirtualCardItem {
  /** Names the card in every call about it. */
  id: string;
  /** Masked. */
  cardNumber?: string;
  name: string;
  totalBalance?: number;
  /** When it expires. */
  details?: string;
}

/** Without its number in the service nothing can be done with a card. */
export function virtualCardItem(card: VirtualCard): VirtualCardItem | [] {
  const id = card.jsonConfig?.cardNo;
  if (!id) return [];
  const { totalBalance, userKycInfo } = card.walletInfo ?? {};
  return {
    id,
    cardNumber: card.mediaIdentifier,
    name: [userKycInfo?.firstName, userKycInfo?.lastName].filter(Boolean).join(' '),
    totalBalance,
    details: card.mediaDetails,
  };
}

/** The number of a saved card as it is listed: the first four characters and the last two. */
export const hiddenNumber = ({ cardNumber }: Partial<Pick<SavedCard, 'cardNumber'>>): string =>
  cardNumber ? `${cardNumber.slice(0, 4)} **** **** **${cardNumber.slice(-2)}` : '';
