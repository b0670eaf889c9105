import { isAxiosError, isCancel } from 'axios';

import { hasText, translate } from '#/i18n/translate';
import { refusalOf } from '#/services/http/answer';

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
  // Whoever has given the call up doesn't wait for its end.
  if (isCancel(error)) return true;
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
  if (isCancel(error)) return true;
  if (!isAxiosError(error)) return false;
  const text = backEndMessage(error) || translate('BE.unExpectedError');
  Toast.show({ text, ...options });
  return true;
}

/** What the back end says about a failed request; empty where it says nothing, or nothing came back. */
export function backEndMessage(error: unknown): string {
  const { message }: { message?: unknown } = refusalOf(error) ?? {};
  return typeof message === 'string' ? message : '';
}
