import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** How requests show who sends them; none without a token. */
export function authorization(): string | undefined {
  const token = getItemFromStorage(StorageKeyEnum.Token);
  return token ? `Bearer ${token}` : undefined;
}

/** What the last request that was answered with 401 had shown. */
let refused: { authorization: unknown } | undefined;

export const noteRefused = (shown: unknown): void => void (refused = { authorization: shown });

/** Whether the back end has refused the token that stands in the store now. */
export const isRefused = (): boolean =>
  refused !== undefined && refused.authorization === authorization();
