export const LOCATION_KEY = 'LOCATION';
export const LOCATION_GET_KEY = 'GET_LOCATION';
export const LOCATION_GET_DEVICE_ADDRESS_KEY = 'DEVICE_ADDRESS';
export const LOCATION_GET_SEARCH_LOCATION_KEY = 'SEARCH_LOCATION';
export const LOCATION_ADD_DEVICE_ADDRESS_KEY = 'ADD_DEVICE_ADDRESS';
export const LOCATION_GET_BASARSOFT_LOCATION_KEY = 'BASARSOFT_LOCATION';
export const LOCATION_SET_DEVICE_ADDRESS_KEY = 'LOCATION_SET_DEVICE_ADDRESS';
export const LOCATION_INFO_WITH_CACHED_KEY = 'LOCATION_INFO_WITH_CACHED';

type Coordinate = number | undefined;

/** Where answers about places lie in the cache. */
export const locationKeyFactory = {
  all: [LOCATION_KEY],
  getDeviceAddress: [LOCATION_KEY, LOCATION_GET_DEVICE_ADDRESS_KEY],
  setDeviceAddress: [LOCATION_KEY, LOCATION_SET_DEVICE_ADDRESS_KEY],
  getBasarsoftLocations: (position: { latitude: Coordinate; longitude: Coordinate }) => [
    LOCATION_KEY,
    LOCATION_GET_BASARSOFT_LOCATION_KEY,
    String(position.latitude),
    String(position.longitude),
  ],
  getBasarsoftLocations2: () => [LOCATION_KEY, LOCATION_GET_BASARSOFT_LOCATION_KEY],
  getLocation: () => [LOCATION_KEY, LOCATION_GET_KEY],
  getSearchLocations: () => [LOCATION_KEY, LOCATION_GET_SEARCH_LOCATION_KEY],
  locationInfoWithCached: () => [LOCATION_KEY, LOCATION_INFO_WITH_CACHED_KEY],
};
