import type { ImageRequireSource, ImageURISource } from 'react-native';

/** A picture that comes with the app. */
export type Picture = ImageRequireSource | ImageURISource;
