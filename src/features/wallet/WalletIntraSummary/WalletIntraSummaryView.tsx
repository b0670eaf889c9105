import { StyleSheet } from 'react-native';

import { MainButton } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { convertIsoToDateString } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { PersonalWallet } from '../data/walletTransfer';
import { WalletActivityCard } from '../WalletActivitiesDetail/WalletActivityCard';

interface WalletIntraSummaryViewProps {
  checkPersonalWalletData: PersonalWallet;
  amount: number;
  phoneNumber: string;
  isLocked: boolean;
  handleSubmit: () => void;
}

export function WalletIntraSummaryView({
  checkPersonalWalletData: { firstName, lastName, walletNumber = '' },
  amount,
  phoneNumber,
  isLocked,
  handleSubmit,
}: WalletIntraSummaryViewProps) {
  const t = useTranslate();
  const name = [firstName, lastName].filter(Boolean).join(' ');
  return (
    <KeyboardPage
      style={styles.page}
      contentStyle={styles.content}
      footer={
        <MainButton
          color="primary"
          text={t('wallet.intra.summary.approveAndSend')}
          disabled={isLocked}
          onPress={handleSubmit}
        />
      }
    >
      <CustomText typography="Subtitle1" color="BW-stone">
        {t('wallet.intra.summary.confirmationDescription')}
      </CustomText>
      <WalletActivityCard
        title={t('wallet.intra.summary.totalAmount')}
        description={formatAndAddCurrency(amount)}
      />
      <WalletActivityCard
        title={t('wallet.intra.summary.phoneNumber')}
        description={`${name} (${phoneNumber})`}
      />
      <WalletActivityCard
        title={t('wallet.intra.summary.accountNumber')}
        description={walletNumber}
      />
      <WalletActivityCard
        title={t('wallet.intra.summary.transactionType')}
        description={t('wallet.intra.summary.intraTransfer')}
      />
      <WalletActivityCard
        title={t('wallet.intra.summary.transactionDate')}
        description={writeNow()}
      />
      <WalletActivityCard
        title={t('wallet.intra.summary.transactionFee')}
        description={t('wallet.intra.summary.noFee')}
      />
    </KeyboardPage>
  );
}

/** "05.03.2027 14:05". */
function writeNow(): string {
  const now = new Date();
  return `${convertIsoToDateString(now)} ${now.toLocaleTimeString('tr-TR').slice(0, 5)}`;
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
});
