import { findFocusedRoute } from '@react-navigation/native';

import { env } from '#/services/env';

import { isOwnLink, stateOfPath } from './linking';

/** "MainTab/Home merchant=Pickup" */
function targetOf(path: string): string {
  const state = stateOfPath(path);
  const target = state && findFocusedRoute(state);
  const names = new Set([state?.routes[0]?.name, target?.name]);
  const params = Object.entries(target?.params ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${value}`);
  return [[...names].join('/'), ...params.sort()].join(' ');
}

it.each([
  ['home/Pickup', 'MainTab/Home merchant=Pickup'],
  ['orders/Delivery', 'MainTab/Orders merchant=Delivery'],
  ['profile/Split', 'Profile fromScreen=Split'],
  ['myaddresses/true/Delivery', 'MyAddresses isComeOut=true merchant=Delivery'],
  ['myaddresses/Delivery', 'MyAddresses merchant=Delivery'],
  ['add-new-address/Delivery', 'SelectAddressFromMap merchant=Delivery'],
  ['settings/Delivery', 'Settings merchant=Delivery'],
  ['campaign-detail/7/Pickup', 'CampaignDetailCheckout campaignId=7 merchant=Pickup'],
  ['login', 'Signup'],
  ['basket/Delivery', 'Basket merchant=Delivery'],
  ['favorite-restaurants/Pickup', 'FavoriteRestaurants fromScreen=Pickup'],
  ['generate-code/Delivery', 'GenerateCodeScreen merchant=Delivery'],
  ['user-information/Delivery', 'UserInformation merchant=Delivery'],
  ['my-saved-cards/Delivery', 'MySavedCards merchant=Delivery'],
  [
    'kitchenlist-restaurants/Tatl%C4%B1/3/Delivery',
    'KitchenListRestaurants cuisineId=3 merchant=Delivery title=Tatlı',
  ],
  [
    'filter-restaurants/sortBy%3D1/Delivery',
    'FilterRestaurants filters=sortBy=1 merchant=Delivery',
  ],
  ['filter-restaurants/Delivery', 'FilterRestaurants merchant=Delivery'],
  ['courier-tracking/42', 'CourierTracking orderId=42'],
  [
    'campaigns-cupons/true/true/Pickup',
    'CampaignsAndCoupons addCouponOrQr=true isCoupon=true merchant=Pickup',
  ],
  ['campaigns-cupons/Pickup', 'CampaignsAndCoupons merchant=Pickup'],
  ['campaign-search/burger/Delivery', 'CampaignSearch merchant=Delivery searchTerm=burger'],
  ['coupon-detail/9/Delivery', 'CouponDetail couponId=9 merchant=Delivery'],
  ['checkout/Delivery', 'Checkout merchant=Delivery'],
  ['otp', 'OTP'],
  ['order-detail/42/Delivery', 'OrderDetail merchant=Delivery orderId=42'],
  ['restaurants/get-nearest/Delivery', 'Restaurants merchant=Delivery slug=get-nearest'],
  ['search-restaurants/pide/Pickup', 'SearchRestaurant merchant=Pickup searchTerm=pide'],
  ['restaurant-detail?storeId=12&merchant=QR', 'RestaurantDetail merchant=QR storeId=12'],
  ['product-detail?slug=5&basketItemId=8', 'RestaurantProduct basketItemId=8 slug=5'],
  ['order-review/42/Delivery', 'OrderReview merchant=Delivery orderId=42'],
  ['wallet-main-tab', 'WalletMainTab'],
  ['wallet-main-tab/wallet-home', 'WalletMainTab/WalletHome'],
  ['wallet-main-tab/wallet-campaigns', 'WalletMainTab/WalletCampaigns'],
  ['wallet-main-tab/wallet-my-cards', 'WalletMainTab/WalletMyCards'],
  ['wallet-main-tab/wallet-pay-with-qr', 'WalletMainTab/WalletPayWithQr'],
  ['wallet-add-card', 'WalletAddCard'],
  ['wallet-top-up', 'WalletTopUp'],
  // Nobody may be led to load a stranger's wallet.
  ['wallet-top-up?walletNumber=7000003', 'WalletTopUp'],
  ['wallet-money-demand/+90555/50', 'WalletMoneyDemand amount=50 phoneNumber=+90555'],
  [
    'wallet-qr-order-complete/QR/45.5/3.2',
    'WalletQrOrderComplete amount=45.5 earnedVp=3.2 merchant=QR',
  ],
  ['wallet-qr-order-complete/QR/45.5', 'WalletQrOrderComplete amount=45.5 merchant=QR'],
  ['wallet-with-qr/Delivery/true', 'WalletQrCode isQrCodeScanner=true merchant=Delivery'],
  ['wallet-vesko-money', 'WalletVeskoMoney'],
  ['brand-detail', 'Split'],
  ['help-center?isHelpCenter=true', 'Split'],
])('%s leads to %s', (path, target) => {
  expect(targetOf(path)).toBe(target);
  expect(targetOf(`/${path}`)).toBe(target);
});

it('gives a route only what the table names', () => {
  const more = 'title=x&onBackPress=x&label=x&isBasket=true&externalLoginInfo=x&campaignProducts=x';
  expect(targetOf(`login?${more}`)).toBe('Signup');
  expect(targetOf(`home/Delivery?${more}`)).toBe('MainTab/Home merchant=Delivery');
  expect(targetOf(`restaurant-detail?storeId=12&${more}`)).toBe('RestaurantDetail storeId=12');
  expect(targetOf(`kitchenlist-restaurants/Pide/3/Delivery?${more}`)).toBe(
    'KitchenListRestaurants cuisineId=3 merchant=Delivery title=Pide',
  );
});

it.each([
  ['morvanta://home/Delivery', true],
  ['https://app.morvanta.example/home/Delivery', true],
  ['https://APP.morvanta.example/home/Delivery', true],
  ['https://elsewhere.example/home/Delivery', false],
  // As sign-in services come back
  ['fb1234://authorize#access_token=x', false],
  ['com.googleusercontent.apps.1234:/oauth2callback?code=x', false],
  ['', false],
])('%s is a link: %p', (address, isLink) => {
  jest.replaceProperty(env, 'APP_PREFIX_URL', 'https://app.morvanta.example/');
  expect(isOwnLink(address)).toBe(isLink);
});
