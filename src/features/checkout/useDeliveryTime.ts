import type { Cart } from '#/features/basket/data/cart';
import { clientState } from '#/services/query/clientState';

import { PaymentErrorMessageEnum } from './data/addOrder';
import { paymentChoice, usePaymentConfig } from './data/paymentChoice';
import { offeredTimes } from './rules/deliveryTimes';

/** The order is wanted as soon as possible. One for later has its date in the payment's record instead. */
const isWantedNow = clientState<boolean>(['select-delivery-time-status'], false);

/** For when the order is. What the restaurant doesn't take any more is not chosen any more. */
export function useDeliveryTime(cart?: Cart) {
  const isNow = isWantedNow.useValue();
  const { scheduledOrderDate } = usePaymentConfig();
  const offered = offeredTimes(cart?.cart?.items?.[0]?.storeInfo);
  const plannedFor = offered.later ? scheduledOrderDate : undefined;
  return {
    offered,
    isNow: offered.now && isNow && !scheduledOrderDate,
    /** A wall-clock time written as if it were UTC. */
    plannedFor,
  };
}

/** Without a date the order is for now, if it is for any time. */
export function chooseDeliveryTime(isNow: boolean, scheduledOrderDate?: string): void {
  isWantedNow.write(isNow);
  paymentChoice.change((now) => ({ ...now, config: { ...now.config, scheduledOrderDate } }));
}

/** A time for which an order was refused would be refused for ever: people choose anew. */
export function forgetPassedTime(reasons: string[]): void {
  const isPassed = reasons.some(
    (reason) =>
      reason === PaymentErrorMessageEnum.InvalidOrderScheduledDate ||
      reason === PaymentErrorMessageEnum.StoreScheduledOrderIsNotAvailable,
  );
  if (isPassed) chooseDeliveryTime(false);
}
