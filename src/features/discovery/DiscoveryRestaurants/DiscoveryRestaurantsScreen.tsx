import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { positionOf } from '#/features/address/rules/positionOf';
import { useAddress } from '#/features/address/useAddress';
import { useTranslate } from '#/i18n/translate';
import type { MapHandle } from '#/platform/MapView.types';
import type { MapRegion, Position } from '#/platform/position.types';
import { useGetMerchant } from '#/services/channel/merchant';
import { COORDINATES_FOR_ANKARA } from '#/services/constants';
import { useAuthContext } from '#/services/session/auth.context';
import { Button } from '#/ui/Button/Button';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import { FromScreenEnum, useGetFilterDiscoveryRestaurant } from '../data/restaurantFilter';
import { idsOf, SlugEnum, type Store } from '../data/store';
import { restaurantViewEvent } from '../events';
import { RestaurantMap } from '../RestaurantMap/RestaurantMap';
import { calculateDeltaValue, calculateMidpoint } from '../rules/mapRegion';
import { useListChannel } from '../useListChannel';
import { useOpenRestaurant } from '../useOpenRestaurant';
import { useWaysToFilter } from '../useWaysToFilter';
import { LocateMe } from './LocateMe';
import { useRestaurantsAround } from './useRestaurantsAround';

interface Area {
  region: Position & Partial<MapRegion>;
  /** For which place the restaurants were asked. */
  searched?: Position;
  /** Somebody has moved the map away from there. */
  isLeft?: boolean;
}

/** Restaurants on the map, wherever people look; with brands, only theirs. */
export function DiscoveryRestaurantsScreen() {
  const { params } = useScreen<'DiscoveryRestaurants'>();
  const { brandIds } = params;
  const translate = useTranslate();
  const merchant = useListChannel();
  const isFocused = useIsFocused();
  const { location } = useAddress();
  useMapHeader();

  const map = useRef<MapHandle>(null);
  const [area, setArea] = useState<Area>();
  const picked = positionOf(params);
  const { restaurants, ...search } = useRestaurantsAround(
    area ? area.searched : (picked ?? location),
    merchant,
    brandIds,
  );
  // A picked place is shown again each time that people come back to it.
  const wanted = isFocused && picked ? `${picked.latitude} ${picked.longitude}` : undefined;
  const [shown, setShown] = useState<string>();
  if (wanted !== shown) {
    setShown(wanted);
    if (picked && wanted) setArea({ region: picked, searched: picked });
  } else if (!area && !picked && location) {
    setArea({ region: firstRegion(location, restaurants?.[0]), searched: location });
  }

  useVeil(search.isFetching);
  useNotices(restaurants, search);
  useViewReport(brandIds?.length ? undefined : restaurants);

  const open = useOpenRestaurant({
    merchant,
    type: SlugEnum.discoveryRestaurant,
    page: 'DiscoveryRestaurants',
    slug: SlugEnum.discoveryRestaurant,
    onSelectRestaurant: params.onSelectRestaurant,
  });

  const region = area?.region ?? COORDINATES_FOR_ANKARA;
  const searchHere = () => setArea({ region, searched: region });
  const searchAtPhone = (here: MapRegion) => {
    setArea({ region: here, searched: here });
    // A card may have led the map away from there without another place being searched.
    map.current?.animateToRegion(here);
  };
  return (
    <RestaurantMap
      ref={map}
      region={region}
      restaurants={restaurants ?? []}
      merchant={merchant}
      span={{ latitudeDelta: 0.002, longitudeDelta: 0.003 }}
      onRegionChangeComplete={(moved) => setArea({ ...area, region: moved, isLeft: true })}
      onPressRestaurant={open}
      top={
        area?.isLeft && (
          <Button
            size="small"
            text={translate('discoveryRestaurant.searchIn.this.area')}
            onPress={searchHere}
          />
        )
      }
      corner={<LocateMe onLocated={searchAtPhone} />}
    />
  );
}

/** Shows the user's place together with the nearest restaurant, where that is known already. */
const firstRegion = (location: Position, nearest?: Store) => ({
  ...(calculateMidpoint(location, positionOf(nearest)) ?? location),
  latitudeDelta: calculateDeltaValue(nearest),
  longitudeDelta: 0.001,
});

function useMapHeader() {
  const { navigation, params } = useScreen<'DiscoveryRestaurants'>();
  const translate = useTranslate();
  const filter = useGetFilterDiscoveryRestaurant();
  const fromScreen = FromScreenEnum.DiscoveryRestaurants;
  const { icon } = useWaysToFilter({ fromScreen, page: 'Explore Restaurants Map', filter });

  useHeader({
    isBottomSearch: true,
    bottomSearchText: params.searchTitle || translate('selectAddressFromMap.searchPlaceholder'),
    onPressBottomSearch: () => navigation.navigate('SearchAddress', { fromScreen }),
    actions: [icon],
  });
}

/** Says once for each search that it has found nothing, or that it has failed. */
function useNotices(
  restaurants: Store[] | undefined,
  { answeredAt, error }: { answeredAt?: number; error: unknown },
) {
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const notify = useEffectEvent(() => {
    if (!isFocused || restaurants?.length) return;
    if (error) return void showBackEndToast(error);
    Toast.show({ text: translate('discoveryRestaurant.searchIn.this.area.message') });
  });
  useEffect(() => {
    if (answeredAt !== undefined) notify();
  }, [answeredAt, error]);
}

function useViewReport(restaurants?: Store[]) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  useReportInFront(idsOf(restaurants), () =>
    restaurantViewEvent(merchant, restaurants, isLoggedIn, SlugEnum.discoveryRestaurant),
  );
}
