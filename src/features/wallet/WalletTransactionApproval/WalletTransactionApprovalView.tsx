import { StyleSheet } from 'react-native';

import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Button } from '#/ui/Button/Button';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { writeNow } from '../rules/moneyRequest';
import { WalletActivityCard } from '../WalletActivitiesDetail/WalletActivityCard';

interface WalletTransactionApprovalViewProps {
  walletAmount: number;
  refealCode?: string;
  /** Missing while nothing can be shared. */
  onPressApprove?: () => void;
  onPressGoHome: () => void;
}

export function WalletTransactionApprovalView({
  walletAmount,
  refealCode,
  onPressApprove,
  onPressGoHome,
}: WalletTransactionApprovalViewProps) {
  const t = useTranslate();
  return (
    <KeyboardPage
      style={styles.page}
      contentStyle={styles.content}
      footer={
        <BottomBar>
          <Button
            size="large"
            color="primary"
            text={t('wallet.demand.approve')}
            disabled={!onPressApprove}
            onPress={onPressApprove}
          />
          <Button
            size="large"
            color="primary"
            variant="outlined"
            text={t('wallet.demand.home')}
            onPress={onPressGoHome}
          />
        </BottomBar>
      }
    >
      <CustomText typography="Subtitle1" color="BW-stone">
        {t('wallet.request.money.info')}
      </CustomText>
      <WalletActivityCard
        title={t('wallet.demand.request.amount')}
        description={formatAndAddCurrency(walletAmount)}
      />
      <WalletActivityCard
        title={t('wallet.demand.transaction.type')}
        description={t('wallet.demant.type')}
      />
      {!!refealCode && (
        <WalletActivityCard title={t('wallet.demand.date')} description={writeNow()} />
      )}
      <WalletActivityCard
        title={t('wallet.demand.transaction.fee')}
        description={t('wallet.free')}
      />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
});
