import type { ReactNode } from 'react';

import type { PopupOptions } from '../Popup/popupOptions';
import type { ColorName } from '../theme/colors';

export interface BottomSheetModalProps {
  /** The heights at which the sheet can rest, lowest first: points, or parts of the window such as "60%". */
  snapPoints?: (number | string)[];
  /** Stands at the top from the start, while the body still waits. */
  header?: ReactNode;
  /** Stays at the bottom edge of the window. */
  footer?: ReactNode;
  scrollable?: boolean;
  /** The body of a dialog. */
  options?: PopupOptions;
  children?: ReactNode;
  /** A document of the back end. */
  htmlContent?: string;
  /** Of the spinner that stands for the body while it waits. */
  activityIndicatorColor?: ColorName;
  /** Runs when the sheet is gone. It has to hide the sheet itself: until then the sheet counts as up. */
  onClose?: () => void;
}
