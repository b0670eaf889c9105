/** The answer's code when a wallet has been opened. */
export const ActivateWalletResponseCode = { successActivate: '100' } as const;

/** Why an order was refused. Screens show the back end's own text for them. */
export const PaymentErrorMessageEnum = {
  UserCartNotFound: 'UserCartNotFound',
  PriceDisputeError: 'PriceDisputeError',
  StoreIsNotAvailable: 'StoreIsNotAvailable',
  PaymentFail: 'PaymentFail',
  StoreScheduledOrderIsNotAvailable: 'StoreScheduledOrderIsNotAvailable',
  InvalidOrderScheduledDate: 'InvalidOrderScheduledDate',
  StoreNotFound: 'StoreNotFound',
  PaymentTypeNotFound: 'PaymentTypeNotFound',
  MinBasketAmountError: 'MinBasketAmountError',
  InvalidTenantId: 'InvalidTenantId',
  InvalidUser: 'InvalidUser',
  UserCartError: 'UserCartError',
} as const;

/** The card is among the saved ones already. */
export const CardResponseEnum = { CARD_ALREADY_EXIST: 'CARD_ALREADY_EXIST' } as const;

/** Where the card screens were opened from. */
export const CardSectionEnum = {
  Checkout: 'Checkout',
  Profile: 'Profile',
  WalletTopUp: 'WalletTopUp',
  Wallet: 'Wallet',
} as const;
export type CardSectionEnum = (typeof CardSectionEnum)[keyof typeof CardSectionEnum];
