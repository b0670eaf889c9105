import { clientState } from '#/services/query/clientState';

/** The user has nothing to link, or has linked it: nobody is asked any more. */
export const isMasterpassLinked = clientState<boolean>(['is-masterpass-linked'], false);
export const useIsMasterpassLinked = isMasterpassLinked.useValue;

/** The network knows the user's account by another id. */
export const isMasterpassNeedUpdate = clientState<boolean>(['is-masterpass-need-update'], false);
export const useIsMasterpassNeedUpdate = isMasterpassNeedUpdate.useValue;
