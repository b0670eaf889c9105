import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { type ColorName, colors } from '../theme/colors';
import { type ImageName, images } from './images';

interface IllustrationProps {
  source: ImageName;
  /** Whether it fills its place or shows whole. */
  fit?: 'cover' | 'contain';
  /** Tints the whole picture. */
  color?: ColorName;
  /** Gives it its size. */
  style?: StyleProp<ImageStyle>;
}

/** One of the app's larger pictures. It says nothing that the text beside it doesn't. */
export const Illustration = ({ source, fit = 'contain', color, style }: IllustrationProps) => (
  <Image
    source={images[source]}
    resizeMode={fit}
    tintColor={color && colors[color]}
    style={style}
  />
);
