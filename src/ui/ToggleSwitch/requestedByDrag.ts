import { Platform } from 'react-native';

interface Drag {
  /** How far the finger went to the right. */
  distance: number;
  /** Where it was lifted, from the control's left edge. */
  end: number;
  width: number;
}

/**
 * The half that a drag asks for, true for the right one. Android takes the half where the finger was
 * lifted; elsewhere it takes a move to the right of more than a fifth of the width.
 */
export const requestedByDrag = ({ distance, end, width }: Drag): boolean =>
  Platform.OS === 'android' ? end > width / 2 : distance > 0.2 * width;
