import { attempt } from '#/platform/attempt';
import { getParsedItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { StoredWalletBalance } from '../rules/balanceGrowth';

export function readSeenBalance(): StoredWalletBalance {
  const stored = getParsedItemFromStorage(StorageKeyEnum.WalletBalance);
  return (stored && attempt(() => JSON.parse(stored) as StoredWalletBalance | null)) || {};
}

export const writeSeenBalance = (seen: StoredWalletBalance): void =>
  void setItemToStorage(StorageKeyEnum.WalletBalance, JSON.stringify(seen));
