import type { ViewStyle } from 'react-native';

export { useWindowDimensions as useWindowSize } from 'react-native';

/** Of the whole app: a phone's window is its own. */
export const appWidth: ViewStyle = {};
