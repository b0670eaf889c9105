import { type AxiosError, isAxiosError } from 'axios';

import { RequestMethodEnum } from '#/services/endpoints/endpoints';
import { refusalOf } from '#/services/http/answer';
import type { ApiResponse } from '#/services/http/apiResponse';
import { ErrorCodes } from '#/services/http/errorCodes';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

/** What a screen may hang on a call. */
export interface WalletCallbacks<T> {
  /** Gets the answer's `data`. */
  onSuccess?: (data: T) => void;
  onError?: (error: AxiosError) => void;
}

/** A body for calls that have nothing to say. */
export type EmptyBody = Record<string, never>;

interface WalletCall<T> extends WalletCallbacks<T> {
  method?: typeof RequestMethodEnum.POST | typeof RequestMethodEnum.DELETE;
  path: string;
  mutationKey: string[];
}

/** A call that reports its outcome to the screen's callbacks, which outlive the screen. */
export function useWalletCall<T, V extends object>({
  method = RequestMethodEnum.POST,
  path,
  mutationKey,
  onSuccess,
  onError,
}: WalletCall<T>) {
  return useFetchByMutation<T, V>({
    method,
    path,
    mutationKey,
    onSuccess: ({ data }: ApiResponse<T>) => onSuccess?.(data),
    onError: (error) => onError?.(error),
  });
}

/** The body of a failed answer. Which of the places holds the reason depends on the call. */
export interface WalletFailure {
  message?: string;
  /** Identity form, transfer, virtual card, top-up and QR payment. */
  data?: { code?: string; message?: string } | null;
  /** Saving a card, and the transfer that pays a request for money. */
  error?: { code?: string; message?: string };
}

/** The body of a failed call's answer; empty when there was no answer. */
export const walletFailure = (error: unknown): WalletFailure =>
  refusalOf<WalletFailure>(error) ?? {};

/** Given up before its end: what was asked for may yet happen. */
export const mayStillRun = (error: unknown): boolean =>
  isAxiosError(error) &&
  (error.code === ErrorCodes.ECONNABORTED || error.response?.status === GATEWAY_TIMEOUT);

const GATEWAY_TIMEOUT = 504;
