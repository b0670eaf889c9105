import { clientState } from '#/services/query/clientState';

/** For questions that can wait: a popup takes the place of the one that is open. */
export const popupIsOpen = clientState<boolean>(['popup-is-open'], false);
