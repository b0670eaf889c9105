import type { NavigatorScreenParams } from '@react-navigation/native';

import type { UserAddress } from '#/features/address/data/address';
import type { ExternalLoginInfo } from '#/features/auth/data/signIn';
import type { CampaignsAndCouponPageName } from '#/features/campaigns/data/campaign';
import type { Coupon } from '#/features/campaigns/data/coupon';
import type { AddOrderRequest, PaymentStep } from '#/features/checkout/data/addOrder';
import type { UnsavedCard } from '#/features/checkout/data/card';
import type { PaymentMethodCode, StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import type { FilterKey, FromScreen } from '#/features/discovery/data/restaurantFilter';
import type { Store } from '#/features/discovery/data/store';
import type { OrderRating } from '#/features/orders/data/order';
import type { TenantBank } from '#/features/wallet/data/bankTransfer';
import type { VirtualCard } from '#/features/wallet/data/virtualCard';
import type { KYCStatus } from '#/features/wallet/data/walletEnums';
import type { WalletTransaction } from '#/features/wallet/data/walletRecords';
import type { HeaderParams } from '#/ui/Header/headerParams';
import type { IconName } from '#/ui/Icon/icons';

/** Nothing but what shapes the header. */
type HeaderAlone = object;

/** A parameter that a link can give as a text. */
type FlagOrText = boolean | string;
type IdOrText = number | string;

type Action = () => void;

interface PickedPlace {
  latitude?: number;
  longitude?: number;
}

/** What a screen takes. A route without required ones may be opened without any. */
interface OwnParameters {
  Split: HeaderAlone;
  NetworkCheck: HeaderAlone;

  // Addresses
  SelectAddressFromMap: PickedPlace & {
    fromScreen?: string;
    addressId?: UserAddress['id'];
    isComeOut?: boolean;
    merchant?: string;
    /** Runs with the new address in place of the usual way back. */
    onPressNavigate?: (addressId: UserAddress['id']) => void;
  };
  SearchAddress: { fromScreen?: string; addressId?: UserAddress['id']; brandIds?: string[] };
  MyAddresses: { isComeOut?: FlagOrText; isCheckoutScreen?: boolean; merchant?: string };
  CreateAddress: Required<PickedPlace> & {
    isComeOut?: boolean;
    fromScreen?: string;
    onPressNavigate?: (addressId: UserAddress['id']) => void;
  };
  EditAddress: PickedPlace & { addressId: UserAddress['id']; fromPage?: string };
  SelectLocationFromForm: { fromScreen?: string };

  // Finding restaurants
  Restaurants: {
    slug?: string;
    /** The restaurants of a campaign or a coupon. */
    brandIds?: string[];
    fromPage?: CampaignPage;
    couponItem?: Coupon;
    campaignProducts?: { brandId: string; productIds: string[] }[];
    merchant?: string;
  };
  SearchRestaurant: { searchTerm?: string; merchant?: string };
  RestaurantNearMe: HeaderAlone;
  DiscoveryRestaurants: PickedPlace & {
    slug?: string;
    brandIds?: string[];
    searchTitle?: string;
    fromScreen?: string;
    addressId?: UserAddress['id'];
    /** Takes the chosen restaurant in place of opening it. */
    onSelectRestaurant?: (store: Store) => void;
  };
  FavoriteRestaurants: { fromScreen?: string; isNavigateFromProfile?: boolean };
  Filter: { fromScreen: FromScreen };
  FilterRestaurants: { filterKey?: FilterKey; filters?: string; merchant?: string };
  KitchenListRestaurants: { cuisineId: IdOrText; merchant?: string };

  // Restaurants and products
  RestaurantDetail: {
    storeId?: string;
    brandId?: string;
    /** The section of the menu to open at. */
    tabId?: string;
    /** The list in which the restaurant was found. */
    slug?: string;
    isFromTheCartScreen?: boolean;
    /** One product opens at once. */
    campaignProducts?: string[];
    allCampaignProducts?: string[];
    fromPage?: CampaignPage;
    salesChannelId?: string;
    merchant?: string;
    isExternalLink?: string;
  };
  RestaurantDetailComments: HeaderAlone;
  RestaurantProduct: {
    /** The product's id. */
    slug?: string;
    storeId?: string;
    salesChannelId?: string;
    brandId?: string;
    /** The basket's line that is changed. */
    basketItemId?: IdOrText;
    isFromTheCartScreen?: boolean;
    /** What had been searched for in the menu. */
    search?: string;
  };

  Basket: Partial<TabParameters> & { merchant?: string };

  // Signing in
  Signup: AfterSignIn & SignInHeader;
  OTP: AfterSignIn & SignInHeader & { externalLoginInfo?: ExternalLoginInfo };
  UserInfo: AfterSignIn &
    SignInHeader & { externalLoginInfo?: ExternalLoginInfo; validateSecretKey?: string };
  SignupExternal: AfterSignIn & { externalLoginInfo?: ExternalLoginInfo };

  // Checkout
  Checkout: { slug?: string; merchant?: string };
  CheckoutLoading: HeaderAlone;
  PaymentMethod: { routeName?: string; paymentItems?: StorePaymentMethod[] };
  PaymentOnDelivery: { paymentItems: StorePaymentMethod[]; totalAmount: number };
  CheckoutFailed: { errorText?: string[] };
  CheckoutOtp: { type: 'masterpass'; payment?: AddOrderRequest; referenceId?: string };
  BankVerification: {
    slug?: '3d-secure' | 'wallet-3d' | 'Masterpass';
    /** The bank's page, as base64. */
    url?: string;
    onPaymentSuccess?: Action;
    onBackPress?: Action;
    mpPaymentToken?: string;
    payment?: AddOrderRequest;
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
    onPressNavigate: (code?: string, choice?: string) => void;
    onBackPress: Action;
  };

  // Orders
  OrderRate: { pointInfo?: OrderRating };
  OrderReview: { orderId: string; salesChannelCode?: string; merchant?: string };
  OrderDetail: { orderId: string; merchant: string; salesChannelCode?: string };
  CheckoutSuccess: { orderId: string };
  ProfileOrders: { fromScreen?: string };
  CourierTracking: PickedPlace & { orderId: string };

  // Campaigns and coupons
  CampaignsAndCoupons: CampaignList;
  CouponDetail: { couponId: IdOrText; fromPage?: string; merchant?: string };
  CampaignDetailCheckout: { campaignId?: IdOrText; fromPage?: string; merchant?: string };
  CampaignSearch: { searchTerm?: string; fromPage?: string; brandId?: string; merchant?: string };
  CouponSearch: { couponData?: Coupon[] };

  // Profile and help
  FaqScreen: HeaderAlone;
  HelpCenter: HeaderAlone;
  FaqDetail: HeaderAlone;
  UserInformation: { merchant?: string };
  Profile: { fromScreen?: string };
  MySavedCards: { merchant?: string };
  GenerateCodeScreen: { merchant?: string };
  Settings: { merchant?: string };
  DeleteAccount: HeaderAlone;
  DeleteAccountFeedback: HeaderAlone;

  // Wallet
  WalletOnboarding: { onCloseWalletOnbarding?: Action };
  WalletVerificationSteps: {
    kycStatus?: KYCStatus;
    requiredKycType?: 'sendMoney' | 'eftTopup';
    onPressNavigate?: Action;
  };
  WalletKycForm: { onPressNavigate?: Action };
  WalletResult: {
    type?: 'success' | 'error';
    icon?: IconName;
    resultTitle?: string;
    resultText?: string;
    buttonText?: string;
    onButtonPress?: Action;
    secondaryButtonText?: string;
    onSecondaryButtonPress?: Action;
    /** Says that no money was taken. */
    hasInfo?: boolean;
    isBackIcon?: boolean;
    isTopUpSuccess?: boolean;
    amount?: IdOrText;
    isSelectedCard?: boolean;
    selectedAmountIndex?: number;
  };
  WalletTransactionFees: HeaderAlone;
  WalletAccount: HeaderAlone;
  WalletActivities: HeaderAlone;
  WalletActivitiesDetail: { data?: WalletTransaction };
  WalletActivitiesFilter: HeaderAlone;
  WalletVeskoMoney: HeaderAlone;
  WalletVeskoMoneyExpire: HeaderAlone;
  WalletVeskoMoneyActivities: HeaderAlone;
  WalletCampaignDetail: { data?: unknown };
  WalletThreeStepQuest: HeaderAlone;
  WalletNotification: HeaderAlone;
  WalletReceipt: { data?: WalletTransaction; walletNumber?: string };

  // Money into the wallet, and its cards
  WalletAddCard: {
    /** Takes the card when it is not to be saved. */
    onUnsavedCardAdd?: (card: UnsavedCard) => void;
    showAddSaveCard?: boolean;
  };
  WalletAddVeskopayCard: HeaderAlone;
  WalletBankList: HeaderAlone;
  WalletBankDetail: { bankDetail: TenantBank };
  WalletTopUp: { walletNumber?: string };
  WalletCardList: ChosenCard & {
    mustSavedCard?: boolean;
    cbCardSelectionInfo: (choice: ChosenCard) => void;
  };
  WalletCardDetails: { cardToken: string; cardName?: string; cardNumber?: string };
  WalletVeskopayCardDetails: { veskopayCard: VirtualCard };
  WalletBankVerification: { html: string; onPaymentSuccess: Action };
  WalletVirtualTransactionLimit: { cardDetailForm: object };
  WalletAutomaticInstruction: HeaderAlone;
  WalletCreateAutomaticInstruction: { id?: string };

  // Money to others
  WalletQrCode: QrCode;
  /** Opened by links alone. */
  WalletQrOrderComplete: { amount: string; earnedVp?: string; merchant?: string };
  WalletIntraContact: HeaderAlone;
  WalletIntraMoney: { selectedContact?: object };
  WalletIntraSummary: { values: { amount: number; phoneNumber: string } };
  WalletIntraResult: {
    amount: number;
    phoneNumber: string;
    type: 'success' | 'error';
    message?: string;
  };
  WalletIntraOnboarding: HeaderAlone;
  /** As the link gives them. */
  WalletMoneyDemand: { phoneNumber: string; amount: string };
  WalletRequestMoney: HeaderAlone;
  WalletTransactionApproval: { amount: number };
}

type CampaignPage = (typeof CampaignsAndCouponPageName)[keyof typeof CampaignsAndCouponPageName];

interface CampaignList {
  /** Where the lists were opened from: a page's name, or a channel's. */
  fromPage?: string;
  isCoupon?: FlagOrText;
  addCouponOrQr?: string;
  couponCodes?: string[];
  campaignIds?: string[];
  brandId?: string;
  storeId?: string;
  merchant?: string;
}

/** Where people go on once they are signed in. */
interface AfterSignIn {
  isBasket?: boolean;
  isWallet?: boolean;
}

/** What the header of the sign-in screens reads. */
export interface SignInHeader {
  title?: string;
  /** Runs in place of the usual way back, for the icon alone. */
  onBackPress?: Action;
}

interface ChosenCard {
  selectedCardId: string;
  unSavedCardList: UnsavedCard[];
}

interface QrCode {
  /** Only the text "true" opens the scanner. */
  isQrCodeScanner?: FlagOrText;
  isQrCodeCampaigns?: boolean;
  isSmartBox?: boolean;
  orderId?: string;
  merchant?: string;
}

/** What the tab bar draws a tab with. */
export interface TabParameters {
  /** A text key. */
  label: string;
  focusedIcon: IconName;
  unFocusedIcon: IconName;
  badgeCount?: number;
}

/** Tabs start with what the tab bar needs, so callers give the rest. */
type Tab<Own = HeaderAlone> = (Own & HeaderParams & Partial<TabParameters>) | undefined;

export type MainTabParamList = {
  Home: Tab<{ merchant?: string }>;
  Campaigns: Tab<CampaignList>;
  BasketTab: Tab;
  Orders: Tab<{ merchant?: string; salesChannelId?: string }>;
  WalletSplash: Tab;
};

export type WalletTabParamList = {
  WalletHome: Tab;
  WalletCampaigns: Tab;
  WalletPayWithQr: Tab<QrCode>;
  WalletMyCards: Tab<{ isVeskopayCards?: boolean }>;
  WalletMorvanta: Tab;
};

type Parameters<Own> =
  Partial<Own> extends Own ? (Own & HeaderParams) | undefined : Own & HeaderParams;

/** Every route of the root stack with what it takes. */
export type RootStackParamList = {
  MainTab: NavigatorScreenParams<MainTabParamList> | undefined;
  WalletMainTab: NavigatorScreenParams<WalletTabParamList> | undefined;
} & {
  [Route in keyof OwnParameters]: Parameters<OwnParameters[Route]>;
};

export type RouteName = keyof RootStackParamList;

declare global {
  // The library types navigation by this interface wherever no other list is named.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootStackParamList {}
  }
}
