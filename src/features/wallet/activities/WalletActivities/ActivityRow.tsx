import { navigationRef } from '#/services/navigation/navigationRef';

import { walletActivitiesClickEvent } from '../activityEvents';
import type { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { activityTypeOf } from '../../rules/activityType';
import { Transaction } from './Transaction';

interface ActivityRowProps {
  activity: WalletTransaction;
  /** The page that the row stands on, as it is reported. */
  page: string;
  walletType?: WalletType;
  currencyCode?: string;
}

/** A payment in a list, which opens its detail. */
export function ActivityRow({ activity, page, walletType, currencyCode }: ActivityRowProps) {
  const type = activityTypeOf(activity);
  const open = () => {
    walletActivitiesClickEvent(page, type);
    navigationRef.navigate('WalletActivitiesDetail', { title: type, data: activity });
  };
  return (
    <Transaction
      {...activity}
      transactionTypeText={type}
      name={activity.fromDescription}
      currencyCode={currencyCode}
      walletType={walletType}
      onPress={open}
    />
  );
}
