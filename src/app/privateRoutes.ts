import { currentRouteName } from '#/services/navigation/navigationRef';

/** Pages on which people type or read card numbers, codes and money matters. */
const PRIVATE_ROUTES =
  /^(OTP|Checkout|CheckoutLoading|CheckoutOtp|BankVerification|PaymentMethod|MealCards|MealAddCard|MealCardOtp|MySavedCards|Wallet.*)$/;

/** No picture of such a page may leave the phone, and nothing may interrupt it. */
export const isOnPrivateRoute = (): boolean => PRIVATE_ROUTES.test(currentRouteName());
