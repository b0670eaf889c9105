/** A bank card that can pay without being typed again: kept by the back end, or by the card network. */
export interface SavedCard {
  id: number;
  /** Pays with the card. */
  cardToken: string;
  /** Masked. */
  cardNumber: string;
  cardAlias: string;
  cardIssuerBank: string;
  /** The first six digits. */
  cardBin: string;
  cardUserKey?: string;
  customerNumber?: string;
  customerName?: string;
  customerEmail?: string;
  customerPhone?: string;
  createdAt?: string;
  updatedAt?: string;
  merchantId?: number;
  bankId?: number;

  /** The rest comes with cards of the card network only. */
  isMasterpassCard?: boolean;
  uniqueCardNumber?: string;
  maskedCardNumber?: string;
  cardIssuerIcaNumber?: string;
  cardState?: string;
  cardType?: string;
  cardValidationType?: string;
  productName?: string;
  expireSoon?: boolean;
  isDefaultCard?: boolean;
  isExpired?: boolean;
  isMasterpassMember?: boolean;
}

/** A bank card that was typed in and not saved. It stays in memory for the rest of the run. */
export interface UnsavedCard {
  ccHolderName: string;
  ccNo: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
}

/** A saved meal card. */
export interface MealCard {
  /** The code of the provider's payment method. */
  cardProvider: string;
  /** The card's number, or the telephone number that stands for it. */
  cardToken?: string;
  cardType?: string;
}
