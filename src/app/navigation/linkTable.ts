import type { LinkingOptions } from '@react-navigation/native';

import type { RootStackParamList, RouteName } from './routeParameters';

type LinkConfig = NonNullable<LinkingOptions<RootStackParamList>['config']>;

/** Which path opens which route. Segments with a colon become parameters of the route, as texts. */
const links = {
  screens: {
    MainTab: { screens: { Home: 'home/:merchant', Orders: 'orders/:merchant' } },
    Split: '*',
    Profile: 'profile/:fromScreen',
    MyAddresses: 'myaddresses/:isComeOut?/:merchant',
    SelectAddressFromMap: 'add-new-address/:merchant',
    Settings: 'settings/:merchant',
    CampaignDetailCheckout: 'campaign-detail/:campaignId/:merchant',
    Signup: 'login',
    Basket: 'basket/:merchant',
    FavoriteRestaurants: 'favorite-restaurants/:fromScreen',
    GenerateCodeScreen: 'generate-code/:merchant',
    UserInformation: 'user-information/:merchant',
    MySavedCards: 'my-saved-cards/:merchant',
    KitchenListRestaurants: 'kitchenlist-restaurants/:title/:cuisineId/:merchant',
    FilterRestaurants: 'filter-restaurants/:filters?/:merchant',
    CourierTracking: 'courier-tracking/:orderId',
    CampaignsAndCoupons: 'campaigns-cupons/:isCoupon?/:addCouponOrQr?/:merchant',
    CampaignSearch: 'campaign-search/:searchTerm/:merchant',
    CouponDetail: 'coupon-detail/:couponId/:merchant',
    Checkout: 'checkout/:merchant',
    OTP: 'otp',
    OrderDetail: 'order-detail/:orderId/:merchant',
    Restaurants: 'restaurants/:slug/:merchant',
    SearchRestaurant: 'search-restaurants/:searchTerm/:merchant',
    RestaurantDetail: 'restaurant-detail',
    RestaurantProduct: 'product-detail',
    OrderReview: 'order-review/:orderId/:merchant',
    WalletMainTab: {
      path: 'wallet-main-tab',
      screens: {
        WalletHome: 'wallet-home',
        WalletCampaigns: 'wallet-campaigns',
        WalletMyCards: 'wallet-my-cards',
        WalletPayWithQr: 'wallet-pay-with-qr',
      },
    },
    WalletAddCard: 'wallet-add-card',
    WalletTopUp: 'wallet-top-up',
    WalletMoneyDemand: 'wallet-money-demand/:phoneNumber/:amount',
    WalletQrOrderComplete: 'wallet-qr-order-complete/:merchant/:amount/:earnedVp?',
    WalletQrCode: 'wallet-with-qr/:merchant/:isQrCodeScanner',
    WalletVeskoMoney: 'wallet-vesko-money',
  },
} satisfies LinkConfig;

export const linkTable: LinkConfig = links;

type Screens = typeof links.screens;

/** Every page that a link can open. */
export type LinkedPage =
  | Exclude<keyof Screens, 'MainTab'>
  | keyof Screens['MainTab']['screens']
  | keyof Screens['WalletMainTab']['screens'];

type Audience = 'everybody' | 'guests' | 'users';

interface LinkRule {
  /** What a link gives the page may decide, too. */
  audience: Audience | ((parameters: Partial<Record<string, unknown>>) => Audience);
  /** The page shows what is to be had at a place, so it waits for one. */
  needsPlace?: true;
}

/** Who may follow a link. All others are led to the start. */
export const linkRules: Record<LinkedPage, LinkRule> = {
  Home: { audience: 'everybody', needsPlace: true },
  Orders: { audience: 'everybody' },
  Split: { audience: 'everybody' },
  Profile: { audience: 'users' },
  MyAddresses: { audience: 'users' },
  SelectAddressFromMap: { audience: 'everybody' },
  Settings: { audience: 'users' },
  CampaignDetailCheckout: { audience: 'everybody' },
  Signup: { audience: 'guests' },
  Basket: { audience: 'users', needsPlace: true },
  FavoriteRestaurants: { audience: 'users', needsPlace: true },
  GenerateCodeScreen: { audience: 'users' },
  UserInformation: { audience: 'users', needsPlace: true },
  MySavedCards: { audience: 'users', needsPlace: true },
  KitchenListRestaurants: { audience: 'everybody', needsPlace: true },
  FilterRestaurants: { audience: 'everybody', needsPlace: true },
  CourierTracking: { audience: 'users' },
  CampaignsAndCoupons: {
    // Only users have a place for a new coupon.
    audience: ({ isCoupon, addCouponOrQr }) =>
      isCoupon === 'true' && addCouponOrQr === 'true' ? 'users' : 'everybody',
    needsPlace: true,
  },
  CampaignSearch: { audience: 'everybody' },
  CouponDetail: { audience: 'everybody' },
  Checkout: { audience: 'users', needsPlace: true },
  OTP: { audience: 'guests' },
  OrderDetail: { audience: 'users' },
  Restaurants: { audience: 'everybody', needsPlace: true },
  SearchRestaurant: { audience: 'everybody', needsPlace: true },
  RestaurantDetail: { audience: 'everybody', needsPlace: true },
  RestaurantProduct: { audience: 'everybody', needsPlace: true },
  OrderReview: { audience: 'users' },
  WalletMainTab: { audience: 'users' },
  WalletHome: { audience: 'users', needsPlace: true },
  WalletCampaigns: { audience: 'everybody' },
  WalletMyCards: { audience: 'users' },
  WalletPayWithQr: { audience: 'users' },
  WalletAddCard: { audience: 'users' },
  WalletTopUp: { audience: 'users' },
  WalletMoneyDemand: { audience: 'everybody' },
  WalletQrOrderComplete: { audience: 'users' },
  WalletQrCode: { audience: 'users', needsPlace: true },
  WalletVeskoMoney: { audience: 'everybody' },
};

/** These pages open by themselves when a message brings their link while the app is in use. */
export const AllowedLinkEnum = { WALLET_QR_ORDER_COMPLETE: 'wallet-qr-order-complete' } as const;

/** What a link's query may give a route, as texts. All else that a route takes comes from the app itself. */
export const queryParameters: {
  [Route in RouteName]?: (keyof NonNullable<RootStackParamList[Route]>)[];
} = {
  RestaurantDetail: ['storeId', 'merchant', 'brandId', 'tabId', 'isExternalLink'],
  RestaurantProduct: ['salesChannelId', 'storeId', 'slug', 'basketItemId', 'brandId'],
};
