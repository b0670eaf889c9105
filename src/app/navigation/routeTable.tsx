import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { TextKey } from '#/i18n/translate';
import { Header } from '#/ui/Header/Header';
import type { HeaderParams } from '#/ui/Header/headerParams';

import { NetworkCheckScreen } from '../screens/NetworkCheck/NetworkCheckScreen';
import { AuthHeader } from './AuthHeader/AuthHeader';
import { lazyScreen } from './lazyScreen';
import type { RouteName } from './routeParameters';

export interface RouteEntry {
  /** Without one, the route shows what it is called. */
  screen?: ComponentType;
  /** The header's title. */
  title?: TextKey;
  /** What the route starts with beneath the parameters that it is opened with. */
  params?: HeaderParams & { isFromTheCartScreen?: boolean };
  options?: NativeStackNavigationOptions;
}

const noHeader: NativeStackNavigationOptions = { headerShown: false };
const noSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };
const fromBottom: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };
const fastFromBottom: NativeStackNavigationOptions = { ...fromBottom, animationDuration: 150 };
const authHeader: NativeStackNavigationOptions = {
  header: ({ route }) => <AuthHeader route={route} />,
};
const logoHeader: NativeStackNavigationOptions = {
  header: () => <Header isLogo isBack={false} />,
};

/**
 * The app's routes: the names by which screens, links, messages and events speak of its pages. Screens are
 * loaded when they are first opened.
 */
export const routeTable: Record<RouteName, RouteEntry> = {
  Split: {
    screen: lazyScreen(() =>
      import('../screens/ChannelChoice/ChannelChoiceScreen').then((module) => ({
        default: module.ChannelChoiceScreen,
      })),
    ),
    options: logoHeader,
  },
  MainTab: {
    screen: lazyScreen(() =>
      import('./tabs/BottomNavigator').then((module) => ({ default: module.BottomNavigator })),
    ),
    options: noHeader,
  },
  // Not loaded later: by then there is no connection to load it over.
  NetworkCheck: { screen: NetworkCheckScreen },

  // Addresses
  SelectAddressFromMap: { title: 'addressAddForm.title' },
  SearchAddress: { options: fromBottom },
  MyAddresses: { title: 'addressMyList.title' },
  CreateAddress: { title: 'addressAddForm.title' },
  EditAddress: { title: 'addressEdit.title' },
  SelectLocationFromForm: { options: fastFromBottom },

  // Finding restaurants
  Restaurants: {},
  SearchRestaurant: { options: fromBottom },
  RestaurantNearMe: {},
  DiscoveryRestaurants: {},
  FavoriteRestaurants: { title: 'favoritesRestaurants.title' },
  Filter: { title: 'filter.title', options: fromBottom },
  FilterRestaurants: { title: 'filter.restaurant' },
  KitchenListRestaurants: {},

  // Restaurants and products
  RestaurantDetail: { params: { isFromTheCartScreen: false }, options: noHeader },
  RestaurantDetailComments: {},
  RestaurantProduct: { options: { ...noHeader, ...fromBottom } },
  Basket: { title: 'basket.title', params: { backIconSource: 'clear' }, options: fromBottom },

  // Signing in
  Signup: { options: authHeader },
  OTP: { options: authHeader },
  UserInfo: { title: 'signup.userInfoTitle', options: { ...authHeader, ...noSwipeBack } },
  SignupExternal: {},

  // Checkout
  Checkout: { title: 'checkout.title' },
  CheckoutLoading: {},
  PaymentMethod: { title: 'checkout.payment.title', options: fromBottom },
  PaymentOnDelivery: { title: 'checkout.payment.title' },
  CheckoutFailed: { title: 'checkout.failed.title', options: fastFromBottom },
  CheckoutOtp: {},
  BankVerification: { options: fastFromBottom },
  MealCards: { title: 'mealcards.title' },
  MealAddCard: { options: fastFromBottom },
  MealCardOtp: { options: fastFromBottom },

  // Orders
  OrderRate: { options: fromBottom },
  OrderReview: { options: fromBottom },
  OrderDetail: {},
  CheckoutSuccess: { options: { ...noHeader, ...noSwipeBack } },
  ProfileOrders: {},
  CourierTracking: { title: 'courierTracking.title' },

  // Campaigns and coupons
  CampaignsAndCoupons: {
    title: 'checkout.delivery.campaignsAndCoupons',
    params: { isDefaultHeader: true },
  },
  CouponDetail: {},
  CampaignDetailCheckout: { title: 'campaigns' },
  CampaignSearch: {},
  CouponSearch: {},

  // Profile and help
  FaqScreen: { title: 'help.center.faq' },
  HelpCenter: { title: 'help.center.title' },
  FaqDetail: {},
  UserInformation: { title: 'userInformation.header' },
  Profile: { title: 'profile.title' },
  MySavedCards: { title: 'profile.vertical.menu3' },
  GenerateCodeScreen: { title: 'generateCode.inviteFriend' },
  Settings: { title: 'settings.header' },
  DeleteAccount: { options: fastFromBottom },
  DeleteAccountFeedback: {},

  // Wallet
  WalletOnboarding: { options: noHeader },
  WalletMainTab: {
    screen: lazyScreen(() =>
      import('./tabs/WalletBottomNavigator').then((module) => ({
        default: module.WalletBottomNavigator,
      })),
    ),
    options: noHeader,
  },
  WalletVerificationSteps: { title: 'wallet.verificationSteps.title' },
  WalletKycForm: { title: 'wallet.kycForm.title' },
  WalletResult: { options: fastFromBottom },
  WalletTransactionFees: { title: 'transaction.and.limit' },
  WalletAccount: { title: 'account' },
  WalletActivities: { title: 'wallet.transaction.title' },
  WalletActivitiesDetail: {},
  WalletActivitiesFilter: { title: 'wallet.activitiesFilter.title', options: fromBottom },
  WalletVeskoMoney: { title: 'wallet.veskomoney.title' },
  WalletVeskoMoneyExpire: { title: 'wallet.veskomoney.expire' },
  WalletVeskoMoneyActivities: { title: 'wallet.veskoMoneyActivities.title' },
  WalletCampaignDetail: {},
  WalletThreeStepQuest: { title: 'wallet.threeStepQuest.headerTitle' },
  WalletNotification: { title: 'wallet.notification' },
  WalletReceipt: { title: 'wallet.receipt' },

  // Money into the wallet, and its cards
  WalletAddCard: { title: 'wallet.addCard.title' },
  WalletAddVeskopayCard: { title: 'wallet.addCard.title' },
  WalletBankList: { title: 'wallet.bankList.title' },
  WalletBankDetail: { title: 'wallet.bankDetail.title' },
  WalletTopUp: { title: 'wallet.home.title' },
  WalletCardList: { title: 'wallet.cardList.title', options: fromBottom },
  WalletCardDetails: { title: 'wallet.cardDetails.title', options: fromBottom },
  WalletVeskopayCardDetails: { title: 'wallet.cardDetails.title', options: fromBottom },
  WalletBankVerification: { title: 'checkout.threed.secure', options: fastFromBottom },
  WalletVirtualTransactionLimit: { title: 'wallet.virtual.transactionLimit.title' },
  WalletAutomaticInstruction: { title: 'wallet.automaticInstruction.title' },
  WalletCreateAutomaticInstruction: { title: 'wallet.automaticInstruction.title' },

  // Money to others
  WalletQrCode: { title: 'wallet.qrcode.title' },
  WalletQrOrderComplete: { title: 'wallet.qr.order.complate.title' },
  WalletIntraContact: { title: 'wallet.intra.contact.title' },
  WalletIntraMoney: { title: 'wallet.intra.money.title' },
  WalletIntraSummary: { title: 'wallet.intra.summary.title' },
  WalletIntraResult: { title: 'wallet.intra.result.title' },
  WalletIntraOnboarding: {},
  WalletMoneyDemand: { title: 'wallet.money.demand' },
  WalletRequestMoney: { title: 'wallet.request.money' },
  WalletTransactionApproval: { title: 'wallet.transaction.approve' },
};
