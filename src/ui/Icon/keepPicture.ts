import type { Picture } from './picture.types';

/** On phones every picture lies in the app's package. */
export const keepPicture = (picture: Picture): void => void picture;
