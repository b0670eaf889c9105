import { LocationEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { locationKeyFactory } from './locationKeyFactory';
import type { Position } from '#/platform/position.types';

/** What stands at a position: the answer of the reverse geocode. */
export interface LocationInfo {
  cityName?: string;
  cityId?: number | string;
  countyName?: string;
  countyId?: number | string;
  neighbourhoodName?: string;
  neighbourhoodId?: number | string;
  roadName?: string;
  roadId?: number | string;
  doorNo?: string;
  /** Tells one place from another. Only ever compared. */
  fc?: number | string;
}

/** What stands at a position. Asked once for each; nothing outside the service area. */
export const useGetBasarsoftLocationQuery = (latitude?: number, longitude?: number) =>
  useFetchByQuery<LocationInfo | null>({
    queryKey: locationKeyFactory.getBasarsoftLocations({ latitude, longitude }),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.reverseGeoCode,
    params: { lat: latitude, lon: longitude },
    staleTime: Infinity,
    enabled: Boolean(latitude && longitude),
  });

/** The same question, asked anew each time. */
export const useGetBasarsoftLocationMutation = () =>
  useFetchByMutation<LocationInfo | null, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.getBasarsoftLocations2(),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.reverseGeoCode,
  });

type PlaceNames = Pick<LocationInfo, 'cityName' | 'countyName' | 'neighbourhoodName'>;

/** Only the names, from the back end's own store: quicker than the full reverse geocode. */
export const useGetLocationInfoWithCachedMutation = () =>
  useFetchByMutation<PlaceNames | null, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.locationInfoWithCached(),
    path: LocationEndpointEnum.locationInfoWithCached,
  });

export interface PlaceSuggestion extends Position {
  address: string;
  city?: string;
  county?: string;
  neighbourhood?: string;
}

export const useSearchLocationMutation = () =>
  useFetchByMutation<{ results?: PlaceSuggestion[] }, { words: string }>({
    mutationKey: locationKeyFactory.getLocation(),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.searchLocation,
  });
