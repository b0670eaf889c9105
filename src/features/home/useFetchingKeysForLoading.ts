import { useIsFetching } from '@tanstack/react-query';
import { useEffect } from 'react';

import { currentRouteName } from '#/services/navigation/navigationRef';
import { CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';
import { Loading } from '#/ui/Loading/Loading';

const ROUTES_WITH_VEIL = ['Split', 'Home'];

/** Keeps the loading veil over the start and home screens while their lists load. */
export function useFetchingKeysForLoading(): void {
  const restaurants = useIsFetching({ queryKey: [RESTAURANT_KEY] });
  const campaigns = useIsFetching({ queryKey: [CAMPAIGNS] });
  const kitchens = useIsFetching({ queryKey: [KITCHEN_KEY] });

  useEffect(() => {
    if (!ROUTES_WITH_VEIL.includes(currentRouteName())) return;
    if (restaurants + campaigns + kitchens > 0) Loading.show();
    else Loading.hide();
  }, [restaurants, campaigns, kitchens]);
}
