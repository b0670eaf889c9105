import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useHeader } from '#/ui/Header/useHeader';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { type PlaceSuggestion, useSearchLocationMutation } from '../data/place';
import { positionOf } from '../rules/positionOf';
import type { PickedPlace } from '../routes';
import { useLocation } from '../useLocation';
import { SearchAddress } from './SearchAddressView';

/** Finds a place by what people type, and takes it back to the map that asked for one. */
export function SearchAddressScreen() {
  const { params, navigation } = useScreen<'SearchAddress'>();
  const translate = useTranslate();
  const { location } = useLocation();
  const [places, setPlaces] = useState<PlaceSuggestion[]>([]);
  const { mutate: search } = useSearchLocationMutation();

  const searchFor = (words: string) => {
    if (words === '') return;
    // Of several searches only the last one calls back.
    search(
      { words },
      {
        // One without a position leads nowhere.
        onSuccess: ({ data }) => setPlaces(data?.results?.filter(positionOf) ?? []),
        onError: (error) => void showBackEndToast(error),
      },
    );
  };

  useHeader({
    isSearchInput: true,
    searchInputPlaceholder: translate('selectAddressFromMap.searchPlaceholder'),
    onSearch: searchFor,
  });

  const takeBack = ({ latitude, longitude }: PickedPlace, searchTitle = '') => {
    const to =
      params.fromScreen === 'DiscoveryRestaurants'
        ? 'DiscoveryRestaurants'
        : 'SelectAddressFromMap';
    // What the map was opened with still holds.
    navigation.navigate(to, { latitude, longitude, searchTitle }, { merge: true });
  };

  return (
    <SearchAddress
      data={places}
      permission={useGetLocationPermissionStatus() === true}
      onPressAddressItem={(place) => takeBack(place, place.address)}
      onPressCurrentPosition={() => location && takeBack(location)}
    />
  );
}
