import { StyleSheet } from 'react-native';

import { MainButton } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { istanbulTime } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { colors } from '#/ui/theme/colors';

import type { WalletTransaction } from '../data/walletRecords';
import { WalletActivityCard } from './WalletActivityCard';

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
    <KeyboardPage
      style={styles.page}
      contentStyle={styles.content}
      footer={
        <MainButton
          color="primary"
          text={t('wallet.activity.detail.receipt')}
          onPress={onPressReceipt}
        />
      }
    >
      <WalletActivityCard
        title={t('wallet.activity.detail.amount')}
        description={formatAndAddCurrency(amount)}
      />
      <WalletActivityCard
        title={t('wallet.activity.detail.veskopay.accout')}
        description={walletNumber}
      />
      <WalletActivityCard
        title={t('wallet.activity.detail.date')}
        description={`${day} ${time}`.trim()}
      />
      <WalletActivityCard
        title={t('wallet.activity.detail.price')}
        description={t('wallet.activity.detail.free')}
      />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
});
