import type { ColorName } from '../theme/colors';

interface ToastLook {
  background: ColorName;
  border?: ColorName;
}

export const toastLooks = {
  default: { background: 'BW-coalgray80' },
  success: { background: 'green-seafoam-light', border: 'green-seafoam' },
  error: { background: 'red-firetruck', border: 'red-firetruck-dark' },
  info: { background: 'orange-valencia-light', border: 'orange-valencia-dark' },
  blue: { background: 'blue-sonic', border: 'blue-sonic-dark' },
} satisfies Record<string, ToastLook>;

export type ToastType = keyof typeof toastLooks;

/** Of the title, the text and the icon. */
export const ToastTextColor = {
  default: 'BW-white',
  success: 'green-seafoam-type',
  error: 'brand-red',
  info: 'orange-valencia-type',
  blue: 'brand-blue',
} as const satisfies Record<ToastType, ColorName>;
