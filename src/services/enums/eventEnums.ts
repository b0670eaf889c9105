/** Values of event parameters. The people who read the numbers rely on every letter. */
export const PaymentEventEnum = {
  onCC: 'onCC',
  savedCreditCard: 'Saved CreditCard',
  onMultinet: 'onMultinet',
  masterpass: 'Masterpass',
} as const;

export const PaymentTypeEventEnum = {
  door: 'Kapıda Ödeme',
  single: 'Kredi Kartı Ödeme',
} as const;

export const MerchantNameForEvents = {
  Delivery: 'Dorvel',
  Pickup: 'Pikaro',
  Split: 'Split',
} as const;

export const RestaurantMarkedForEvent = {
  newRestaurant: 'Yeni',
  popular: 'Popüler',
  QrOrderAvailable: 'Qr',
} as const;

export const BottomBarItems = {
  Home: 'Ana Sayfa',
  Campaigns: 'Kampanyalar',
  Basket: 'Sepetim',
  Orders: 'Siparişlerim',
  VeskoPay: 'VeskoPay',
} as const;
