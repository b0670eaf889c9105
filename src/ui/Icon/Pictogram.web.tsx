import { StyleSheet } from 'react-native';

import type { PictogramProps } from './Pictogram.types';

/**
 * The kit's own picture watches its size, loads its file by itself and brings a filter for its colour: too much for
 * lists that hold a few in every row.
 */
export function Pictogram({ picture, color, size, testID }: PictogramProps) {
  const file = typeof picture === 'number' ? {} : picture;
  const { width, height, resizeMode } = StyleSheet.flatten(size) ?? {};
  const drawing = `url("${file.uri}") center / ${resizeMode ?? 'cover'} no-repeat`;
  const look = color ? { mask: drawing, backgroundColor: color } : { background: drawing };
  const box = { width: width ?? file.width, height: height ?? file.height };
  return <div data-testid={testID} style={{ flexShrink: 0, ...box, ...look }} />;
}
