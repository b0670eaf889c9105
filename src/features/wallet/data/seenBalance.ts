import { isRecord } from '#/services/http/answerShape';
import { getJsonFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { StoredWalletBalance } from '../rules/balanceGrowth';

export const readSeenBalance = (): StoredWalletBalance =>
  getJsonFromStorage<StoredWalletBalance>(StorageKeyEnum.WalletBalance, isRecord) ?? {};

export const writeSeenBalance = (seen: StoredWalletBalance): void =>
  void setItemToStorage(StorageKeyEnum.WalletBalance, JSON.stringify(seen));
