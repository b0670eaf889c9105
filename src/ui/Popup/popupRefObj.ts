import { hostStack } from '../overlayHosts';
import type { PopupOptions } from './popupOptions';

export interface PopupHandle {
  show: (options: PopupOptions) => void;
  hide: () => void;
  showLoading: () => void;
  hideLoading: () => void;
}

export const {
  add: addNewPopupRef,
  remove: removeOldPopupRef,
  newest: getRef,
} = hostStack<PopupHandle>();
