/*
 * Turns a card from the network's list into the app's own `SavedCard`. Fields that the network
 * leaves open become empty texts or 0, and `isMasterpassCard` is set, on which icons, basket
 * prices and the automatic choice branch. The `id` is the place in the list, so it holds only as
 * long as the order does.
 */
import type { SavedCard } from '#/features/checkout/data/card';

/** A card as the network's SDK lists it. */
export interface MasterpassCardRecord {
  uniqueCardNumber: string;
  /**
   * Becomes `cardNumber` as well, so the full number of such a card is not to be had there.
   */
  maskedCardNumber: string;
  cardAlias: string;
  cardBin: string;
  cardIssuerIcaNumber?: string;
  cardState?: string;
  cardType?: string;
  cardValidationType?: string;
  expireSoon?: boolean;
  isDefaultCard?: boolean;
  isExpired?: boolean;
  isMasterpassMember?: boolean;
  productName?: string;
}

/** The network tells neither the bank nor whose card it is. */
export const convertMpCardToCc = (card: MasterpassCardRecord, index: number): SavedCard => ({
  id: index,
  cardToken: card.uniqueCardNumber,
  uniqueCardNumber: card.uniqueCardNumber,
  cardNumber: card.maskedCardNumber,
  maskedCardNumber: card.maskedCardNumber,
  cardAlias: card.cardAlias,
  cardBin: card.cardBin,
  cardIssuerIcaNumber: card.cardIssuerIcaNumber,
  cardState: card.cardState,
  cardType: card.cardType,
  cardValidationType: card.cardValidationType,
  expireSoon: card.expireSoon,
  isDefaultCard: card.isDefaultCard,
  isExpired: card.isExpired,
  isMasterpassMember: card.isMasterpassMember,
  productName: card.productName,
  cardUserKey: '',
  customerNumber: '',
  cardIssuerBank: '',
  customerName: '',
  customerEmail: '',
  customerPhone: '',
  createdAt: '',
  updatedAt: '',
  merchantId: 0,
  bankId: 0,
  isMasterpassCard: true,
});
