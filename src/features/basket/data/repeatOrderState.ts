import { clientState } from '#/services/query/clientState';

/** Whether the basket was filled with the products of an earlier order. */
export const isRepeatOrder = clientState<boolean>(['is-repeat-order'], false);
export const useIsRepeatOrder = isRepeatOrder.use;
