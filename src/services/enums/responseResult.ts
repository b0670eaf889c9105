/** What carts, address checks and orders say about their outcome, beside the data itself. */
export interface ResponseResult {
  infoCode: number;
  /** As a rule the names of the products concerned. */
  infoData?: string[];
}

/** With code 0, this entry says that a change of address has emptied the cart. */
export const responseResultInfoData = { SuccessCartDelete: 'SuccessCartDelete' } as const;

/** The result codes. Texts are looked up by these names. */
export const responseResultInfoCodeMessage = {
  Success: 0,
  Error: 1,
  SomeProductsNotFound: 2,
  AllProductsNotFound: 3,
  ProductChangedPrice: 4,
  SomeProductsNotFoundAndChangedPrice: 5,
  StoreCurrentlyUnavailable: 6,
  StoreDontWorkToAddress: 7,
  CartNotFound: 8,
  CartItemNotFound: 9,
  CartAddressNotFound: 10,
  UserAddressNotFound: 11,
  /** Changing the address will empty the cart: the user must agree. */
  AddressChangeInfo: 12,
  StoreNotFound: 13,
  NoProductsFoundInThisChannel: 14,
  SomeProductsPriceNotFound: 15,
  QuantityNotValid: 16,
  AllStoreMustSame: 17,
  AddressChangeError: 18,
  CartStoreIdOrderStoreIdInfo: 19,
  StoreDistanceInfo: 20,
  StoreAwayFromAddress: 21,
  ThisTransactionIsForDeliveryOnly: 22,
  DeviceAddressdNotFound: 23,
  PickupDistanceInfo: 24,
  ScheduledOrderInfo: 25,
  CouponAndCampaignCodeCannotApplyTogether: 26,
  TransactionNoNotFound: 27,
  UserAwayFromAddress: 28,
} as const;

type ResponseResultName = keyof typeof responseResultInfoCodeMessage;

/** The name of each code; a code outside the table has none. */
export const responseResultInfoCode: Record<number, ResponseResultName | undefined> =
  Object.fromEntries(
    Object.entries(responseResultInfoCodeMessage).map(([name, code]) => [code, name]),
  ) as Record<number, ResponseResultName>;
