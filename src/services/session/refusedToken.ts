import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** How requests show who sends them; none without a token. */
export function authorization(): string | undefined {
  const token = getItemFromStorage(StorageKeyEnum.Token);
  return token ? `Bearer ${token}` : undefined;
}

/** What the last request that was answered with 401 had shown. */
let refused: { authorization: unknown } | undefined;

let tellRefusal: (() => void) | undefined;

export function noteRefused(shown: unknown): void {
  refused = { authorization: shown };
  tellRefusal?.();
}

/** Calls the function after each request that was answered with 401. There is one listener. */
export function onRefusal(listener: () => void): () => void {
  tellRefusal = listener;
  return () => (tellRefusal = undefined);
}

/** Whether the back end has refused the token that stands in the store now. */
export const isRefused = (): boolean =>
  refused !== undefined && refused.authorization === authorization();
