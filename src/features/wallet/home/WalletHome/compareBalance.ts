import { translate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { isRecord } from '#/services/http/answerShape';
import { getJsonFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Toast } from '#/ui/Toast/Toast';

import type { WalletListEntry } from '../../data/walletRecords';

/** What the wallet's home saw last. It outlives the session, and may be another user's. */
interface StoredWalletBalance {
  balance?: number;
  walletNumber?: string;
}

/** Says that money has come since somebody last looked, whoever has sent it. */
export function compareBalance({ totalBalance: balance, number: walletNumber }: WalletListEntry) {
  const seen = getJsonFromStorage<StoredWalletBalance>(StorageKeyEnum.WalletBalance, isRecord);
  const isComparable = !!seen?.balance && seen.walletNumber === walletNumber;
  const growth = isComparable ? (balance ?? 0) - (seen.balance ?? 0) : 0;
  if (growth > 0) {
    const topUpBalance = formatAndAddCurrency(growth);
    const text = translate('walletHomeScreen.topUpSuccess', { topUpBalance });
    Toast.show({ text, icon: 'check_circle' });
  }
  setItemToStorage(StorageKeyEnum.WalletBalance, JSON.stringify({ balance, walletNumber }));
}
