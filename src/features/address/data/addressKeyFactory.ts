export const ADDRESS_KEY = 'ADDRESS';
export const ADDRESS_MY_ADD_KEY = 'ADDRESS_MY_ADD_KEY';
export const ADDRESS_DISTANCE_CALCULATION_KEY = 'ADDRESS_DISTANCE_CALCULATION_KEY';
export const ADDRESS_MY_UPDATE_KEY = 'ADDRESS_UPDATE_KEY';
export const ADDRESS_MY_DELETE_KEY = 'ADDRESS_DELETE_KEY';
export const ADDRESS_MY_GET_KEY = 'ADDRESS_MY_GET';
export const ADDRESS_MY_GET_SELECT_KEY = 'ADDRESS_MY_GET_SELECT_KEY';
export const CITIES_GET_KEY = 'CITIES_GET_KEY';
export const DISTRICTS_GET_KEY = 'DISTRICTS_GET_KEY';
export const NEIGHBORHOOD_GET_KEY = 'NEIGHBORHOOD_GET_KEY';
export const ADDRESS_SETTINGS_KEY = 'ADDRESS_SETTINGS';
export const ADDRESS_SELECT_KEY = 'ADDRESS_SELECT_KEY';
export const ADDRESS_USER_BY_NEAR_KEY = 'ADDRESS_USER_BY_NEAR_KEY';
export const ADDRESS_SELECT_NEAR_KEY = 'ADDRESS_SELECT_NEAR_KEY';

type Code = number | string | undefined;

/** Where address answers lie in the cache, and how the calls that change them are named. */
export const addressKeyFactory = {
  all: [ADDRESS_KEY],
  getCities: () => [ADDRESS_KEY, CITIES_GET_KEY],
  getDistricts: (cityId: Code) => [ADDRESS_KEY, DISTRICTS_GET_KEY, String(cityId ?? '')],
  getNeighbourhoods: (districtId: Code) => [
    ADDRESS_KEY,
    NEIGHBORHOOD_GET_KEY,
    String(districtId ?? ''),
  ],
  getMyAddress: (isComeOut?: boolean) => [
    ADDRESS_KEY,
    ADDRESS_MY_GET_KEY,
    ...(isComeOut === undefined ? [] : [isComeOut]),
  ],
  getMyAddressSelect: () => [ADDRESS_KEY, ADDRESS_MY_GET_SELECT_KEY],
  addMyAddress: () => [ADDRESS_KEY, ADDRESS_MY_ADD_KEY],
  updateMyAddress: () => [ADDRESS_KEY, ADDRESS_MY_UPDATE_KEY],
  deleteMyAddress: () => [ADDRESS_KEY, ADDRESS_MY_DELETE_KEY],
  selectAddress: () => [ADDRESS_KEY, ADDRESS_SELECT_KEY],
  addressDistanceCalculation: () => [ADDRESS_KEY, ADDRESS_DISTANCE_CALCULATION_KEY],
  userByNear: () => [ADDRESS_KEY, ADDRESS_USER_BY_NEAR_KEY],
  selectNearAddress: () => [ADDRESS_KEY, ADDRESS_SELECT_NEAR_KEY],
  getSettings: () => [ADDRESS_KEY, ADDRESS_SETTINGS_KEY],
};
