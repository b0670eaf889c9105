import { hasText, translate } from '#/i18n/translate';

import type { WalletTransaction } from '../data/walletRecords';

/** What kind of payment it was, in words. The service knows more kinds than the app. */
export function activityTypeOf({ transactionType }: Partial<WalletTransaction>): string {
  const key = `wallet.${transactionType}`;
  return transactionType ? translate(hasText(key) ? key : 'wallet.otherTransaction') : '';
}
