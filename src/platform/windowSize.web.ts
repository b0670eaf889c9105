import { type ScaledSize, useWindowDimensions, type ViewStyle } from 'react-native';

/** As wide as the widest phones. */
const MAX_WIDTH = 440;

/** The size of the app's part of the browser's window. */
export function useWindowSize(): ScaledSize {
  const size = useWindowDimensions();
  return { ...size, width: Math.min(size.width, MAX_WIDTH) };
}

export const appWidth: ViewStyle = { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' };
