import { useTranslate } from '#/i18n/translate';
import { istanbulTime } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';

import type { WalletTransaction } from '../../data/walletRecords';
import { PaymentFactsPage } from './PaymentFactsPage';

interface WalletActivitiesDetailViewProps {
  walletActivity: Partial<WalletTransaction>;
  walletNumber?: string;
  onPressReceipt: () => void;
}

export function WalletActivitiesDetailView({
  walletActivity: { amount, transactionDate },
  walletNumber = '',
  onPressReceipt,
}: WalletActivitiesDetailViewProps) {
  const t = useTranslate();
  const { day, time } = istanbulTime(transactionDate);
  return (
    <PaymentFactsPage
      facts={[
        [
          'wallet.activity.detail.amount',
          amount === undefined ? '-' : formatAndAddCurrency(amount),
        ],
        ['wallet.activity.detail.veskopay.accout', walletNumber],
        ['wallet.activity.detail.date', `${day} ${time}`.trim()],
        ['wallet.activity.detail.price', t('wallet.activity.detail.free')],
      ]}
      button={{
        color: 'primary',
        text: t('wallet.activity.detail.receipt'),
        onPress: onPressReceipt,
      }}
    />
  );
}
