import type { ToastOptions } from './toastOptions';
import { getRef } from './toastRefs';

/** For code that draws nothing itself. */
export const showToast = (options: ToastOptions): void => getRef()?.show(options);
