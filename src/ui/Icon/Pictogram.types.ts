import type { ImageStyle, StyleProp } from 'react-native';

import type { Picture } from './picture.types';

export interface IconSize extends Pick<ImageStyle, 'resizeMode'> {
  width: number;
  height: number;
}

export interface PictogramProps {
  picture: Picture;
  /** Tints the whole picture. Without it the picture keeps its own colours. */
  color?: string;
  /** Without it the picture has its file's own size. */
  size?: StyleProp<IconSize>;
  testID?: string;
}
