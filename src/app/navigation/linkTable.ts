import type { LinkingOptions } from '@react-navigation/native';

import type { RootStackParamList, RouteName } from './routeParameters';

/** Which path opens which route. Segments with a colon become parameters of the route, as texts. */
export const linkTable: NonNullable<LinkingOptions<RootStackParamList>['config']> = {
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
};

/** What a link's query may give a route, as texts. All else that a route takes comes from the app itself. */
export const queryParameters: {
  [Route in RouteName]?: (keyof NonNullable<RootStackParamList[Route]>)[];
} = {
  RestaurantDetail: ['storeId', 'merchant', 'brandId', 'tabId', 'isExternalLink'],
  RestaurantProduct: ['salesChannelId', 'storeId', 'slug', 'basketItemId', 'brandId'],
};
