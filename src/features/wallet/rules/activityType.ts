import { translate } from '#/i18n/translate';

import type { WalletTransaction } from '../data/walletRecords';

/** What kind of payment it was, in words. */
export const activityTypeOf = ({ transactionType }: Partial<WalletTransaction>): string =>
  transactionType ? translate(`wallet.${transactionType}` as string) : '';
