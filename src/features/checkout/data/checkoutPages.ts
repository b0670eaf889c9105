import type { RouteName } from '#/app/navigation/routeParameters';
import { currentRootRoute } from '#/services/navigation/navigationRef';

/** The checkout, and the pages on which its payments are confirmed. */
const PAGES: (RouteName | undefined)[] = [
  'Checkout',
  'CheckoutLoading',
  'BankVerification',
  'CheckoutOtp',
  'MealCardOtp',
];

/** The checkout, and the pages on which people choose how to pay: all are empty without its basket. */
const PAGES_OF_BASKET: (RouteName | undefined)[] = [
  'Checkout',
  'PaymentMethod',
  'PaymentOnDelivery',
  'MealCards',
  'MealAddCard',
];

export const isAboutBasket = (): boolean => PAGES_OF_BASKET.includes(currentRootRoute());

export const isAtCheckout = (): boolean => PAGES.includes(currentRootRoute());
