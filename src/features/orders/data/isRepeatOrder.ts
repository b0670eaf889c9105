import { clientState } from '#/services/query/clientState';

/** Whether the basket was filled by ordering something again. An emptied basket and a placed order end it. */
export const isRepeatOrder = clientState<boolean>(['is-repeat-order'], false);
export const useIsRepeatOrder = isRepeatOrder.useValue;
