import type { Picture } from '#/ui/Icon/picture.types';

/** A picture that fills what it stands in. Screen readers pass it over. */
export interface PhotoProps {
  /** An address, or a picture that comes with the app. */
  source: string | Picture;
  fit: 'cover' | 'contain' | 'fill';
  onLoad?: () => void;
  onError?: () => void;
}
