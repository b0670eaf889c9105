import type { Picture } from '#/ui/Icon/picture.types';

/** A picture that fills what it stands in. */
export interface PhotoProps {
  /** An address, or a picture that comes with the app. */
  source: string | Picture;
  fit: 'cover' | 'contain' | 'fill';
  /** What people see on it; without, it is decoration. */
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
}
