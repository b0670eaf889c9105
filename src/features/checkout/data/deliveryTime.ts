import { clientState } from '#/services/query/clientState';

/** The order is wanted as soon as possible. One for later has its date in the payment's record instead. */
export const isWantedNow = clientState<boolean>(['select-delivery-time-status'], false);
