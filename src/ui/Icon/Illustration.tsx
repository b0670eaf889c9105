import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { type ImageName, images } from './images';

interface IllustrationProps {
  source: ImageName;
  /** Whether it fills its place or shows whole. */
  fit?: 'cover' | 'contain';
  /** Gives it its size. */
  style?: StyleProp<ImageStyle>;
}

/** One of the app's larger pictures. It says nothing that the text beside it doesn't. */
export const Illustration = ({ source, fit = 'contain', style }: IllustrationProps) => (
  <Image source={images[source]} resizeMode={fit} style={style} />
);
