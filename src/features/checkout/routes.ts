import type { IconName } from '#/ui/Icon/icons';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import {
  fastFromBottom,
  fromBottom,
  type HeaderAlone,
  type RouteEntries,
} from '#/ui/Screen/routes';

import type { PaymentStep } from './data/addOrder';
import type { MealCardWallet } from './data/mealCard';
import type { PaymentMethodCode, StorePaymentMethod } from './data/paymentMethod';

export interface CheckoutRoutes {
  Checkout: { slug?: string; merchant?: string };
  CheckoutLoading: HeaderAlone;
  PaymentMethod: { routeName?: string; paymentItems?: StorePaymentMethod[] };
  PaymentOnDelivery: { paymentItems: StorePaymentMethod[]; totalAmount: number };
  CheckoutFailed: { errorText?: string[] };
  CheckoutOtp: {
    type: 'masterpass';
    /** Orders with what the code has confirmed. Without it the code links the network's wallet. */
    onVerified?: (token: string) => Promise<void>;
    /** The user has left before that. */
    onBackPress?: () => void;
  };
  BankVerification: {
    slug?: '3d-secure' | 'wallet-3d' | 'Masterpass';
    /** The bank's page, as base64. */
    url?: string;
    /**
     * The page is done. What it gives is waited for: by its end the order's outcome has opened, if there is one. Only
     * the card network names its payment.
     */
    onPaymentSuccess?: (paymentId?: string) => unknown;
    /** The user has left before that. */
    onBackPress?: () => void;
    mpPaymentToken?: string;
    paymentReferenceId?: string;
    orderId?: string;
    routeName?: string;
  };
  MealCards: { mealPaymentItems?: StorePaymentMethod[] };
  MealAddCard: { selectedPaymentType: StorePaymentMethod };
  MealCardOtp: {
    type: PaymentMethodCode;
    mealCardIcon: IconName;
    additionalData?: PaymentStep['additionalData'];
    /** Sends the order again, with the code and the chosen wallet. */
    onPressNavigate: (code: string, wallet?: MealCardWallet) => unknown;
    onBackPress: () => void;
  };
}

export const checkoutRoutes: RouteEntries<CheckoutRoutes> = {
  CheckoutLoading: {
    screen: lazyScreen(() => import('./CheckoutLoading/CheckoutLoadingScreen')),
  },
  Checkout: {
    screen: lazyScreen(() => import('./Checkout/CheckoutScreen')),
    title: 'checkout.title',
  },
  PaymentMethod: {
    screen: lazyScreen(() => import('./PaymentMethod/PaymentMethodScreen')),
    title: 'checkout.payment.title',
    params: { backIconSource: 'clear' },
    options: fromBottom,
  },
  PaymentOnDelivery: {
    screen: lazyScreen(() => import('./PaymentOnDelivery/PaymentOnDeliveryScreen')),
    title: 'checkout.paymentOnDelivery.title',
    isPrivate: false,
  },
  CheckoutFailed: {
    screen: lazyScreen(() => import('./CheckoutFailed/CheckoutFailedScreen')),
    title: 'checkout.failed.title',
    params: { isBack: false },
    options: fastFromBottom,
    isPrivate: false,
  },
  CheckoutOtp: {
    screen: lazyScreen(() => import('./CheckoutOtp/CheckoutOtpScreen')),
  },
  BankVerification: {
    screen: lazyScreen(() => import('./BankVerification/BankVerificationScreen')),
    params: { backIconSource: 'clear' },
    options: fastFromBottom,
  },
  MealCards: {
    screen: lazyScreen(() => import('./MealCards/MealCardsScreen')),
    title: 'mealcards.title',
  },
  MealAddCard: {
    screen: lazyScreen(() => import('./MealAddCard/MealAddCardScreen')),
    options: fastFromBottom,
  },
  MealCardOtp: {
    screen: lazyScreen(() => import('./MealCardOtp/MealCardOtpScreen')),
    params: { backIconSource: 'clear' },
    options: fastFromBottom,
  },
};
