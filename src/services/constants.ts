import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('screen');

/** The size of the device's whole screen, in layout units. */
export const constants = { width, height };

/** Where the map opens when no position is known. */
export const COORDINATES_FOR_ANKARA = {
  latitude: 39.93222479911215,
  longitude: 32.84995724122904,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
};
