import { useIsFetching } from '@tanstack/react-query';

import { CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';

/** Whether anything is being read that the start and home pages are made of. */
export function useAreListsLoading(): boolean {
  const restaurants = useIsFetching({ queryKey: [RESTAURANT_KEY] });
  const campaigns = useIsFetching({ queryKey: [CAMPAIGNS] });
  const kitchens = useIsFetching({ queryKey: [KITCHEN_KEY] });
  return restaurants + campaigns + kitchens > 0;
}
