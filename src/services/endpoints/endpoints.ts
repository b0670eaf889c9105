/** The verbs of the back-end calls, as the HTTP client takes them. */
export const RequestMethodEnum = {
  GET: 'get',
  POST: 'post',
  PUT: 'put',
  PATCH: 'patch',
  DELETE: 'delete',
} as const;
export type RequestMethod = (typeof RequestMethodEnum)[keyof typeof RequestMethodEnum];

export enum QueryOptionEnum {
  retry = 0,
  retryDelay = 1000,
}

export enum ResponseStatusEnum {
  Error401 = 401,
  Error403 = 403,
}

/** The services behind the one base address. Paths are relative: no host, no leading slash. */
export const ServiceEnum = {
  user: 'mv/user/api/v1',
  merchant: 'mv/merchant/api/v1',
  payment: 'mv/payment/api/v1',
  paymentv2: 'pay/api/v1',
} as const;

export const AuthEndpointEnum = {
  auth: `${ServiceEnum.user}/auth`,
  publicToken: `${ServiceEnum.user}/auth/generate-public-token`,
  generateOTP: `${ServiceEnum.user}/auth/generate-otp`,
  validateOTP: `${ServiceEnum.user}/auth/validate-otp`,
  refreshToken: `${ServiceEnum.user}/auth/refresh-token`,
  saveProfile: `${ServiceEnum.user}/save-profile`,
  user: `${ServiceEnum.user}/users`,
  deleteAccount: `${ServiceEnum.user}/users`,
  deleteAccountFeedback: `${ServiceEnum.user}/feedback`,
  teams: `${ServiceEnum.user}/teams`,
  membership: `${ServiceEnum.merchant}/tenant/settings/mv-membership-text`,
  confirmEmail: `${ServiceEnum.user}/users/confirm-email`,
  resendEmail: `${ServiceEnum.user}/users/resend-email`,
  externalLoginPermission: `${ServiceEnum.user}/user/external-login-permission`,
  checkExternalLogin: `${ServiceEnum.user}/user/check-external-login`,
  logout: `${ServiceEnum.user}/user/logout`,
  updateUserPermission: `${ServiceEnum.user}/user/update-user-permission`,
} as const;

export const OrderEndpointEnum = {
  orders: `${ServiceEnum.merchant}/orders`,
  getPickUp: `${ServiceEnum.merchant}/orders/pickup`,
  getDelivery: `${ServiceEnum.merchant}/orders/delivery`,
  getDeliveryPointTemplate: `${ServiceEnum.merchant}/orders/delivery-point-info`,
  getPickUpPointTemplate: `${ServiceEnum.merchant}/orders/pickup-point-info`,
  saveDeliveryPoint: `${ServiceEnum.merchant}/orders/delivery-point-info-update`,
  savePickUpPoint: `${ServiceEnum.merchant}/orders/pickup-point-info-update`,
  saveQrPoint: `${ServiceEnum.merchant}/orders/qr-point-info-update`,
  repeatOrder: `${ServiceEnum.merchant}/orders/repeat-order`,
  cancelOrder: `${ServiceEnum.merchant}/orders/cancel-order`,
  lastOrder: `${ServiceEnum.merchant}/orders/last-order`,
  courierTracking: `${ServiceEnum.merchant}/order-tracking`,
} as const;

export const RestaurantEndpointEnum = {
  restaurant: ServiceEnum.merchant,
  all: `${ServiceEnum.merchant}/stores`,
  store: `${ServiceEnum.merchant}/store`,
  favorites: `${ServiceEnum.merchant}/store/favorites`,
  detail: `${ServiceEnum.merchant}/store/store-detail`,
  storeProductSearch: `${ServiceEnum.merchant}/store/get-by-search`,
  searchHistory: `${ServiceEnum.merchant}/usersearchhistory`,
  addFavorite: `${ServiceEnum.merchant}/store/add-user-store-favorite`,
  removeFavorite: `${ServiceEnum.merchant}/store/remove-user-store-favorite`,
  getFavorites: `${ServiceEnum.merchant}/store/get-user-store-favorites`,
  getByCommerceArea: `${ServiceEnum.merchant}/store/get-by-commerce-area`,
} as const;

export const AddressEndpointEnum = {
  settings: `${ServiceEnum.user}/auth/country-settings`,
  updateAddress: `${ServiceEnum.user}/user-address/update-user-address`,
  deleteAddress: `${ServiceEnum.user}/user-address`,
  selectAddress: `${ServiceEnum.user}/user-address/set-user-active-address`,
  addAddress: `${ServiceEnum.user}/user-address/add-user-address`,
  addressList: `${ServiceEnum.user}/user-address/get-all-user-address`,
  calculationDistance: `${ServiceEnum.user}/user-address/distance-calculation`,
  findAddress: `${ServiceEnum.user}/user-address/get-user-address`,
  userByNearAddress: `${ServiceEnum.user}/user-address/is-user-near-address`,
  setActiveNearAddress: `${ServiceEnum.merchant}/user-address/set-active-near-address`,
  city: `${ServiceEnum.user}/device-address/cities`,
  district: `${ServiceEnum.user}/device-address/counties`,
  neighborhood: `${ServiceEnum.user}/device-address/neighbourhoods`,
} as const;

export const BasketEndpointEnum = {
  getBasket: `${ServiceEnum.merchant}/cart/get`,
  getSummaryBasket: `${ServiceEnum.merchant}/cart/get-user-cart-summary`,
  updateBasket: `${ServiceEnum.merchant}/cart/set`,
  deleteBasket: `${ServiceEnum.merchant}/cart/empty-user-cart`,
  deviceAdressControl: `${ServiceEnum.merchant}/cart/device-address-control`,
  switchBasket: `${ServiceEnum.merchant}/cart/switch-cart`,
  addressControlBasket: `${ServiceEnum.merchant}/cart/address-control`,
  createItem: `${ServiceEnum.merchant}/cart/create`,
  updateItem: `${ServiceEnum.merchant}/cart/update`,
  getItem: `${ServiceEnum.merchant}/cart/cart-item`,
  deleteItem: `${ServiceEnum.merchant}/cart/delete-item`,
  getRecommendation: `${ServiceEnum.merchant}/cart/get-recommendation`,
} as const;

export const CampaignEndpointEnum = {
  campaigns: `${ServiceEnum.merchant}/campaign/get-campaign`,
  customerCampaigns: `${ServiceEnum.merchant}/customer-campaigns/filter`,
  addCoupon: `${ServiceEnum.merchant}/coupon/create-coupon`,
  getAllCoupon: `${ServiceEnum.merchant}/coupon/get-coupon/filter`,
  campaignCount: `${ServiceEnum.merchant}/customer-campaigns/count`,
  campaignProductMultiStore: `${ServiceEnum.merchant}/products/catalog/multi-store-products`,
} as const;

export const CheckoutEndpointEnum = {
  cart: `${ServiceEnum.paymentv2}/credit-card`,
  addOrder: `${ServiceEnum.merchant}/orders/add-order`,
  getOrderNote: `${ServiceEnum.merchant}/user-order-notes`,
  addOrderNote: `${ServiceEnum.merchant}/user-order-note`,
  addressControl: `${ServiceEnum.merchant}/cart/address-control`,
  moneyAmount: `${ServiceEnum.merchant}/tenant/vesko-pay/money-amounts`,
  specialDeals: `${ServiceEnum.merchant}/tenant/vesko-pay/special-deals`,
  walletList: `${ServiceEnum.paymentv2}/wallet/get-wallet-list`,
  activateWallet: `${ServiceEnum.payment}/Wallet/register-personal-account`,
  paymentMethod: `${ServiceEnum.merchant}/tenant/payment-methods`,
  addMoneyToWallet: `${ServiceEnum.paymentv2}/payment/pay`,
  registerPersonalAccount: `${ServiceEnum.payment}/wallet/register-personal-account`,
  getAgreement: `${ServiceEnum.merchant}/tenant/contract-settings-for-checkout`,
} as const;

export const ProductEndpointEnum = {
  storeCatalog: `${ServiceEnum.merchant}/product/get-store-catalog`,
  product: `${ServiceEnum.merchant}/product/get-product-detail`,
} as const;

export const TenantEndpointEnum = {
  getAppSettings: `${ServiceEnum.merchant}/tenant/app-settings`,
  merchant: `${ServiceEnum.merchant}/v2/tenant/sales-channels`,
  getWidget: `${ServiceEnum.merchant}/widgetpage/get`,
} as const;

export const LocationEndpointEnum = {
  deviceAddress: `${ServiceEnum.user}/device-address/get-device-address`,
  reverseGeoCode: `${ServiceEnum.user}/Basarsoft/ReverseGeoCode`,
  distanceCheckUpdareDeviceAddress: `${ServiceEnum.user}/device-address/distance-check-update-device-address`,
  searchLocation: `${ServiceEnum.user}/Basarsoft/AutoSuggestionSearch`,
  locationInfoWithCached: `${ServiceEnum.user}/basarsoft/basic-reverse-geo-code`,
} as const;

export const PaymentEndpointEnum = {
  getMasterpassToken: `${ServiceEnum.paymentv2}/masterpass/get-token`,
  bankList: `${ServiceEnum.paymentv2}/wallet/tenant-bank-list`,
  creditCard: `${ServiceEnum.paymentv2}/credit-card`,
  walletList: `${ServiceEnum.paymentv2}/wallet/get-wallet-list`,
  summaryRecordByUser: `${ServiceEnum.paymentv2}/wallet/summary-record-by-filter`,
  submitkyc: `${ServiceEnum.paymentv2}/account/submit-kyc`,
  pay: `${ServiceEnum.paymentv2}/payment/pay`,
  accountLimits: `${ServiceEnum.paymentv2}/wallet/get-wallet-limit-info`,
  automaticInstruction: `${ServiceEnum.paymentv2}/automatic-topup`,
  questList: `${ServiceEnum.paymentv2}/quest/list`,
  getPaymentToken: `${ServiceEnum.paymentv2}/masterpass/get-payment-token`,
  initMasterpass3d: `${ServiceEnum.paymentv2}/masterpass/init-masterpass-3d-payment`,
  payTopup: `${ServiceEnum.paymentv2}/payment/pay-topup`,
  accountKycDetail: `${ServiceEnum.paymentv2}/account/get-kyc-detail`,
  appSettings: `${ServiceEnum.paymentv2}/core/app-settings`,
  notificationList: `${ServiceEnum.paymentv2}/notification/list`,
  notificationGet: `${ServiceEnum.paymentv2}/notification/get`,
  notificationDelete: `${ServiceEnum.paymentv2}/notification/delete`,
  walletDeleteMyAccount: `${ServiceEnum.paymentv2}/account/delete-my-account`,
  notificationUnviwedCount: `${ServiceEnum.paymentv2}/notification/get-unviewed-count`,
  getMealCardList: `${ServiceEnum.paymentv2}/meal-card/list`,
  mealCardDelete: `${ServiceEnum.paymentv2}/meal-card/delete`,
  checkPersonalWallet: `${ServiceEnum.paymentv2}/account/check-personal-wallet`,
  personalTransfer: `${ServiceEnum.paymentv2}/wallet/personal-to-personal-transfer`,
  payByTrQr: `${ServiceEnum.paymentv2}/payment/pay-by-tr-qr`,
} as const;

export const QrCodeEndpointEnum = {
  generateQrCode: `${ServiceEnum.merchant}/qr/generate-qr`,
} as const;

export const VirtualCardEndpointEnum = {
  virtualCard: `${ServiceEnum.paymentv2}/virtual-card/get-all`,
  virtualCardCreate: `${ServiceEnum.paymentv2}/virtual-card/create`,
  virtualCardInfo: `${ServiceEnum.paymentv2}/virtual-card/get-card-info`,
  virtualCardSetActive: `${ServiceEnum.paymentv2}/virtual-card/set-as-active`,
  virtualCardSetPassive: `${ServiceEnum.paymentv2}/virtual-card/set-as-passive`,
  virtualCardSetLimit: `${ServiceEnum.paymentv2}/virtual-card/set-limit`,
} as const;

export const HelpCenterEndpointEnum = {
  helpCenterFaq: `${ServiceEnum.user}/faq`,
} as const;

export const GetServerStatusEndpointEnum = {
  getServerStatus: `${ServiceEnum.merchant}/server-status/getserverstatus`,
} as const;

export const GetEatAndEarn = {
  getEatAndEarn: `${ServiceEnum.merchant}/tenant/eat-to-earn`,
  getSpendAndWin: `${ServiceEnum.merchant}/customer-campaigns/earn-as-you-spend`,
} as const;

export const UserGamificationEnum = {
  getUserGamification: `${ServiceEnum.merchant}/gamification/get-user-gamifications`,
  upsertUserBenefit: `${ServiceEnum.merchant}/gamification/upsert-user-gamification-benefit`,
} as const;

export const ReferralInfoEnum = {
  referralInfo: `${ServiceEnum.merchant}/customer-statement`,
} as const;
