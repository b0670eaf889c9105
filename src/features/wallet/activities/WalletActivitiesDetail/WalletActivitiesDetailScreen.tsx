import { useTranslate } from '#/i18n/translate';
import { useScreen } from '#/ui/Screen/useScreen';

import { sendReceiptClickEvent } from '../activityEvents';
import { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { useWalletNumber } from '../../data/walletList';
import { activityTypeOf } from '../../rules/activityType';
import { WalletActivitiesDetailView } from './WalletActivitiesDetailView';

export function WalletActivitiesDetailScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'WalletActivitiesDetail'>();
  const number = useWalletNumber(WalletType.Wallet);
  const activity: Partial<WalletTransaction> = params.data ?? {};

  return (
    <WalletActivitiesDetailView
      walletActivity={activity}
      walletNumber={number}
      onPressReceipt={() => {
        sendReceiptClickEvent(activityTypeOf(activity));
        navigation.navigate('WalletReceipt', {
          title: t('wallet.receipt'),
          data: activity,
          walletNumber: String(number ?? ''),
        });
      }}
    />
  );
}
