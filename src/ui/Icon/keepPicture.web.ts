import { Image } from 'react-native';

import type { Picture } from './picture.types';

/** Fetches a picture ahead: a browser would do so when it is shown, and by then there may be no connection. */
export function keepPicture(picture: Picture): void {
  const uri = typeof picture === 'number' ? undefined : picture.uri;
  if (uri) Image.prefetch(uri).catch(() => undefined);
}
