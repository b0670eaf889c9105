import { CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';
import { useIsAsking } from '#/services/query/useIsAsking';

const LISTS: readonly unknown[] = [RESTAURANT_KEY, CAMPAIGNS, KITCHEN_KEY];

/**
 * Whether anything is being read that the start and home pages are made of. Only for a page in front: others would
 * draw again with each answer that the pages above them read.
 */
export const useAreListsLoading = (isInFront: boolean): boolean =>
  useIsAsking(({ queryKey }) => isInFront && LISTS.includes(queryKey[0]));
