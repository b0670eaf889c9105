import { clientState } from '#/services/query/clientState';

/** Whether the app is still finding out where people are. With no place known afterwards, there surely is none. */
export const isPlaceSought = clientState<boolean>(['is-place-sought'], true);
export const useIsPlaceSought = isPlaceSought.useValue;

/** Whether it looks at this moment. Between two looks nobody has to wait who can name a place. */
export const isLookingForPlace = clientState<boolean>(['is-looking-for-place'], true);

export function markLook<T>(look: Promise<T>): Promise<T> {
  isLookingForPlace.write(true);
  return look.finally(() => isLookingForPlace.write(false));
}
