/*
 * Turns the reason for a failed order into the key of a text, which the caller still has to pass
 * to `translate`. A reason listed in the table gets the key beside it, and any other is appended
 * to a common prefix, so a further bank code needs a text but no change here. Where `hasText`
 * finds nothing under that key, the general text for an unknown error takes its place.
 */
import { GoneEnum, PaymentErrorMessageEnum } from '#/features/checkout/data/addOrder';
import { hasText, type TextKey } from '#/i18n/translate';

/** The order service's own reasons, and what the app has found out. All others come from the bank. */
const REASONS: Record<string, TextKey> = {
  [PaymentErrorMessageEnum.UserCartNotFound]: 'checkout.error.cart.notfound',
  [PaymentErrorMessageEnum.PriceDisputeError]: 'checkout.error.price.dispute',
  [PaymentErrorMessageEnum.StoreIsNotAvailable]: 'checkout.error.store.available',
  [PaymentErrorMessageEnum.PaymentFail]: 'checkout.error.payment.fail',
  [PaymentErrorMessageEnum.StoreScheduledOrderIsNotAvailable]: 'checkout.error.date.available',
  [PaymentErrorMessageEnum.InvalidOrderScheduledDate]: 'checkout.error.invalid.date',
  [PaymentErrorMessageEnum.StoreNotFound]: 'checkout.error.store.notfound',
  [PaymentErrorMessageEnum.PaymentTypeNotFound]: 'checkout.error.paymentType.notfound',
  [PaymentErrorMessageEnum.MinBasketAmountError]: 'checkout.error.invalid.minBasketAmount',
  [PaymentErrorMessageEnum.InvalidTenantId]: 'checkout.error.invalid.tenant',
  [PaymentErrorMessageEnum.InvalidUser]: 'checkout.error.invalid.user',
  [PaymentErrorMessageEnum.UserCartError]: 'checkout.error.user.cart',
  [GoneEnum.UserAddressNotFound]: 'recentOrders.UserAddressNotFound',
  [GoneEnum.SavedCardNotFound]: 'wallet.empty.card.title',
  [GoneEnum.BalanceSpent]: 'checkout.insufficient.balance',
  [GoneEnum.ShareChanged]: 'checkout.balance.changed',
};

/**
 * Builds the key without checking it: a reason that has no row above, say DECLINED, becomes
 * `checkout.failed.DECLINED` whether or not such a text exists.
 */
const textKeyOf = (reason: string): string => REASONS[reason] ?? `checkout.failed.${reason}`;

export const isKnownFailure = (reason: string): boolean => hasText(textKeyOf(reason));

/** The text that tells people why there is no order. */
export const failureText = (reason: string): string =>
  isKnownFailure(reason) ? textKeyOf(reason) : 'checkout.failed.unknownError';
