import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import type { UserProfile } from '#/features/auth/data/profile';
import type { Cart } from '#/features/basket/data/cart';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

const PAYMENT_METHOD_PAGE = 'Payment Method Page';
const WALLET_PAGE = 'Wallet Page';

// Faults of the checkout

export const errorsEventForFullstory = (
  merchant: Merchant,
  page: string,
  isLoggedIn: boolean | undefined,
  message: string | undefined,
): void =>
  fullstoryEvent('payment_error', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    message,
  });

export const errorsEventForFirebase = (
  merchant: Merchant,
  location: string,
  isLoggedIn: boolean | undefined,
  message: string | undefined,
): void =>
  logEvent('payment_error', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    message,
    location,
  });

// How to pay

/** `isWalletListed`: the list of wallets has arrived, whatever is in it. */
export const paymentMethodPageViewEvent = (merchant: Merchant, isWalletListed: boolean): void =>
  fullstoryPageEvent('payment_method_page_view', merchant, PAYMENT_METHOD_PAGE, {
    wallet_is_activated: isWalletListed,
  });

export const uploadMoneyWalletClickEventFullStory = (balance: number, merchant: Merchant): void =>
  fullstoryPageEvent('upload_money_wallet_click', merchant, PAYMENT_METHOD_PAGE, {
    wallet_balance: balance,
  });

/** Only paying at the door counts as switching off; every other press counts as on, whatever it does. */
export const changePaymentTypeEvent = (
  merchant: Merchant,
  paymentType: string,
  isAtDoor = false,
): void =>
  fullstoryPageEvent('change_payment_type', merchant, PAYMENT_METHOD_PAGE, {
    payment_type: `${isAtDoor ? 'off' : 'on'}${paymentType}`,
  });

export const insiderMasterPassAccountMatchSuccess = (): void =>
  tagEngagementEvent('masterpass_account_match_successful');

// Opening and loading the wallet

export const activateWalletViewEvent = (merchant: Merchant): void =>
  fullstoryPageEvent('activate_wallet_view', merchant);

export function walletActivateEvent(merchant: Merchant): void {
  const parameters = prepareChannelInfoParamsForEvents(merchant, undefined, WALLET_PAGE);
  fullstoryEvent('wallet_activate', parameters);
  logEvent('wallet_activate', parameters);
}

export const walletScreenViewEvent = (
  merchant: Merchant,
  cards: unknown[] | undefined,
  balance: number | undefined,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('wallet_screen_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, WALLET_PAGE),
    wallet_balance: balance,
    wallet_has_available_payment: Boolean(cards?.length),
  });

export const uploadMoneyWalletEvent = (
  merchant: Merchant,
  balance: number | undefined,
  isPreset: boolean,
  amount: number,
): void =>
  fullstoryPageEvent('money_uploaded_to_wallet', merchant, WALLET_PAGE, {
    wallet_balance: balance,
    amount_selection: isPreset,
    selected_amount: isPreset ? amount : 0,
    determined_amount: isPreset ? 0 : amount,
  });

// Cards

export const addCardButtonClickEvent = (
  merchant: Merchant,
  isSavedToWallet: boolean,
  isContractConfirmed?: boolean,
): void =>
  fullstoryPageEvent('add_card_button_click', merchant, WALLET_PAGE, {
    veskopay_contract_confirmed: isContractConfirmed,
    card_registered_to_veskopay: isSavedToWallet,
  });

export function paymentTypeAddedEvent(
  merchant: Merchant,
  isSavedToWallet: boolean,
  paymentType: string,
  isContractConfirmed?: boolean,
): void {
  fullstoryPageEvent('payment_type_added', merchant, WALLET_PAGE, {
    card_registered_to_veskopay: isSavedToWallet,
    payment_type: paymentType,
    veskopay_contract_confirmed: isContractConfirmed,
  });
  logEvent('payment_type_add', {
    ...prepareChannelInfoParamsForEvents(merchant),
    payment_type: paymentType,
    veskopay: isSavedToWallet,
  });
}

// Paying by QR code

/** Takes the amounts as the till's link has them. */
export function qrConfirmedEvent(
  merchant: Merchant,
  amount: number | string | undefined,
  earnedLoyaltyMoney: number | string | undefined,
  isLoggedIn?: boolean,
): void {
  logEvent('qr_confirmed', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    price: amount,
    qr_bonus: earnedLoyaltyMoney,
  });
  logEvent('wallet_qr_payment_success', { value: amount, currency: 'TRY' });
  fullstoryEvent('qr_confirmed', { amount, earned_vp: earnedLoyaltyMoney });
}

export const qrReadEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  logEvent('qr_read', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));

// Where to deliver

export function checkoutAddressChangedEventFullStory(
  merchant: Merchant,
  page: string,
  basket?: Cart,
  profile?: UserProfile,
): void {
  const [line] = basket?.cart?.items ?? [];
  fullstoryPageEvent('checkout_address_changed', merchant, page, {
    complete_message: 'Adres başarıyla değiştirildi.',
    user_uid: profile?.uid,
    restaurant_id: line?.storeId ?? '',
    restaurant_status: line?.storeInfo?.isActive === true ? 'Open' : 'Close',
    restaurant_scheduled_order: line?.storeInfo?.isScheduledOrderAvailable === true,
  });
}
