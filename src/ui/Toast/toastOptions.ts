import { logger } from '#/services/logger/logger';

import type { IconName } from '../Icon/icons';
import type { ToastType } from './toastLooks';

export interface ToastOptions {
  text?: string;
  /** A bold line above the text. */
  title?: string;
  type?: ToastType;
  icon?: IconName;
  /** The edge of the window from which the toast comes. */
  position?: 'top' | 'bottom';
  /** In milliseconds. */
  visibilityTime?: number;
  /** Without effect: a toast at the top always stands just below the phone's own bar. */
  topOffset?: number;
  /** The distance of a toast at the bottom from its edge. */
  bottomOffset?: number;
  onShow?: () => void;
  onHide?: () => void;
}

/** How the toast on screen behaves, with nothing left open. */
export type ToastSettings = Required<Omit<ToastOptions, 'text' | 'title' | 'icon'>> &
  Pick<ToastOptions, 'icon'>;

export const DEFAULT_OPTIONS: ToastSettings = {
  type: 'default',
  position: 'top',
  icon: undefined,
  visibilityTime: 6000,
  topOffset: 60,
  bottomOffset: 40,
  onShow: () => logger.log('shown'),
  onHide: () => logger.log('hidden'),
};

/** Nothing but the defaults outlives a toast: each one starts from them again. */
export const withDefaults = (options: ToastOptions, defaults: ToastSettings): ToastSettings => ({
  type: options.type ?? defaults.type,
  position: options.position ?? defaults.position,
  icon: options.icon,
  visibilityTime: options.visibilityTime ?? defaults.visibilityTime,
  topOffset: options.topOffset ?? defaults.topOffset,
  bottomOffset: options.bottomOffset ?? defaults.bottomOffset,
  onShow: options.onShow ?? defaults.onShow,
  onHide: options.onHide ?? defaults.onHide,
});
