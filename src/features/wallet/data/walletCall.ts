import { RequestMethodEnum } from '#/services/endpoints/endpoints';
import { bodyOfFailure, refusalOf } from '#/services/http/answer';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

/** What a screen may hang on a call. */
export interface WalletCallbacks<T> {
  /** Gets the answer's `data`. */
  onSuccess?: (data: T) => void;
  onError?: (error: Error) => void;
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

/** The reasons by which the service refuses: a balance or a level that is too low, a card that is saved already. */
const KNOWN_REASONS: unknown[] = ['310', '311', 'CARD_ALREADY_EXIST'];

/** The body with which the service has refused a call; nothing where nobody knows what became of it. */
export const walletRefusal = (failure: unknown): WalletFailure | undefined =>
  refusalOf<WalletFailure>(failure) ??
  refusalOf<WalletFailure>(failure, ({ data, error }) =>
    KNOWN_REASONS.includes(data?.code ?? error?.code),
  );

/** What the service has said with a failure, also where it may have done the work all the same. */
export const walletFailure = (failure: unknown): WalletFailure =>
  bodyOfFailure<WalletFailure>(failure);

/** What people are told when a call fails: the service's reason, or else `usual`. Nothing once it is done. */
export const failureText = (call: Promise<unknown>, usual: string): Promise<string | undefined> =>
  call.then(
    () => undefined,
    (error) => walletFailure(error).data?.message || usual,
  );
