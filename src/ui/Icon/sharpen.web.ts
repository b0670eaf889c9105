import { PixelRatio } from 'react-native';

import type { Picture } from './picture.types';

const density = Math.min(Math.ceil(PixelRatio.get()), 3);

/** A browser build names the coarsest file of each picture alone, though all densities lie beside it. */
export function sharpen(files: Record<string, Picture>): void {
  if (density === 1) return;
  for (const [name, picture] of Object.entries(files)) files[name] = inDensity(picture);
}

const inDensity = (picture: Picture): Picture =>
  typeof picture === 'number'
    ? picture
    : { ...picture, uri: picture.uri?.replace(/\.png$/, `@${density}x.png`) };
