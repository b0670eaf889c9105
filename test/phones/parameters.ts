import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { KIZILAY } from '../places';

const nothing = () => undefined;

/** Routes that cannot be opened without parameters. */
type Demanding = {
  [Name in RouteName]: undefined extends RootStackParamList[Name] ? never : Name;
}[RouteName];

/** What a route needs to have something to show. */
export const parameters: Partial<RootStackParamList> & Pick<RootStackParamList, Demanding> = {
  CreateAddress: KIZILAY,
  EditAddress: { addressId: '101' },
  KitchenListRestaurants: { cuisineId: '1' },
  RestaurantDetail: { storeId: 'tombul-burger-kizilay' },
  RestaurantProduct: { storeId: 'tombul-burger-kizilay', slug: 'tombul-burger-menu' },
  OrderDetail: { orderId: '810001', merchant: 'Delivery' },
  OrderReview: { orderId: '810001' },
  CheckoutSuccess: { orderId: '810001' },
  CourierTracking: { orderId: '810001' },
  CouponDetail: { couponId: '1' },
  PaymentOnDelivery: { paymentItems: [], totalAmount: 0 },
  MealAddCard: {
    selectedPaymentType: {
      id: '5',
      code: 'TicketCardOnline',
      name: 'Edenred',
      groupName: 'Online',
    },
  },
  WalletIntraSummary: { values: { amount: 10, phoneNumber: '5550000002' } },
  WalletResult: { type: 'success', resultTitle: 'Yüklendi', buttonText: 'Tamam' },
  WalletIntraResult: { type: 'success', amount: 10, phoneNumber: '5550000002' },
  WalletMoneyDemand: { amount: '10', phoneNumber: '5550000002' },
  CheckoutOtp: { type: 'masterpass' },
  MealCardOtp: {
    type: 'TicketCardOnline',
    mealCardIcon: 'card',
    onPressNavigate: nothing,
    onBackPress: nothing,
  },
  Filter: { fromScreen: 'home' },
  WalletBankDetail: {
    bankDetail: {
      id: '1',
      logoUrl: '',
      bankName: 'Çınar Bank',
      iban: 'TR00',
      accountHolderName: 'Morvanta',
    },
  },
  WalletCardList: { selectedCardId: '', unSavedCardList: [], cbCardSelectionInfo: nothing },
  WalletCardDetails: { cardToken: '1' },
  WalletVeskopayCardDetails: { veskopayCard: { id: '1', cardNumber: '', name: '', details: '' } },
  WalletBankVerification: { html: '', onPaymentSuccess: nothing },
  WalletVirtualTransactionLimit: {
    cardDetailForm: { cardNo: '1', maxAmount: 100, authMoto: false, authInt: true },
  },
  WalletQrOrderComplete: { amount: '100' },
  WalletTransactionApproval: { amount: 100 },
};
