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

export const isAtCheckout = (): boolean => PAGES.includes(currentRootRoute());
