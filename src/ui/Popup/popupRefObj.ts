import { hostStack } from '../overlayHosts';
import type { PopupOptions } from './popupOptions';

interface PopupHandle {
  show: (options: PopupOptions) => void;
  /** With options, only the popup that was shown with them. */
  hide: (only?: PopupOptions) => void;
  leavePage: () => void;
  showLoading: () => void;
  hideLoading: () => void;
}

export const {
  add: addNewPopupRef,
  remove: removeOldPopupRef,
  newest: getRef,
} = hostStack<PopupHandle>();
