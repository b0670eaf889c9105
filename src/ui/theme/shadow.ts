import type { ViewStyle } from 'react-native';

import { colors } from './colors';

/** The app's one drop shadow. */
export const shadow: ViewStyle = {
  shadowColor: colors['BW-black'],
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.2,
  shadowRadius: 5,
  elevation: 7,
};
