import { isAxiosError } from 'axios';

import { hasText, translate } from '#/i18n/translate';

import { Toast } from './Toast';
import type { ToastOptions } from './toastOptions';

/**
 * Tells the person why a request failed. Errors of the app's own code are shown too, unless the caller asks
 * otherwise. Says whether it was the request that failed.
 */
export function showBackEndToast(
  error: unknown,
  options: ToastOptions = {},
  isShownForOtherErrors = true,
): boolean {
  if (!isAxiosError(error)) {
    if (isShownForOtherErrors) Toast.show({ text: translate('BE.unExpectedError') });
    return false;
  }
  const key = `BE.${backEndMessage(error)}`;
  Toast.show({ text: translate(hasText(key) ? key : 'BE.unExpectedError'), ...options });
  return true;
}

/** The wallet's calls send texts that are shown as they come. */
export function showWalletBackendToast(error: unknown, options: ToastOptions = {}): boolean {
  if (!isAxiosError(error)) return false;
  const text = backEndMessage(error) || translate('BE.unExpectedError');
  Toast.show({ text, ...options });
  return true;
}

/** What the back end says about a failed request; empty where it says nothing, or nothing came back. */
export function backEndMessage(error: unknown): string {
  const body: unknown = isAxiosError(error) ? error.response?.data : undefined;
  const isRecord = typeof body === 'object' && body !== null;
  return isRecord && 'message' in body && typeof body.message === 'string' ? body.message : '';
}
