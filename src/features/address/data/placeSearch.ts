import { clientState } from '#/services/query/clientState';

/** Whether the app is still finding out where people are. With no place known afterwards, there surely is none. */
export const isPlaceSought = clientState<boolean>(['is-place-sought'], true);
export const useIsPlaceSought = isPlaceSought.useValue;
