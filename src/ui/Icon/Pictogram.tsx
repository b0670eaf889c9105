import { Image } from 'react-native';

import type { PictogramProps } from './Pictogram.types';

/** What an icon shows. */
export const Pictogram = ({ picture, color, size, testID }: PictogramProps) => (
  <Image source={picture} defaultSource={picture} tintColor={color} style={size} testID={testID} />
);
