/*
 * Makes one shared stack of toast hosts and hands out its operations under toast names.
 */
import { hostStack } from '../overlayHosts';
import type { ToastOptions } from './toastOptions';

export interface ToastHandle {
  show: (options: ToastOptions) => void;
  hide: () => void;
}

export const {
  add: addNewToastRef,
  remove: removeOldToastRef,
  newest: getRef,
} = hostStack<ToastHandle>();
