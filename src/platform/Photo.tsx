import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { PhotoProps } from './Photo.types';

/** The phone keeps it for the next time, and decodes it in the size shown. */
export const Photo = ({ source, fit, onLoad, onError }: PhotoProps) => (
  <Image
    source={source}
    contentFit={fit}
    accessible={false}
    accessibilityLabel=""
    onLoad={onLoad}
    onError={onError}
    style={StyleSheet.absoluteFill}
  />
);
