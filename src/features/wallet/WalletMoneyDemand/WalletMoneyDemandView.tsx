import { StyleSheet } from 'react-native';

import { MainButton } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { CurrentBalance, explainBalance } from '../CurrentBalance/CurrentBalance';
import { writeNow } from '../rules/moneyRequest';
import { WalletActivityCard } from '../WalletActivitiesDetail/WalletActivityCard';

interface WalletMoneyDemandViewProps {
  walletDemandInfo: { phoneNumber: string; amount: string; name: string; accountNumber: string };
  walletBalance?: number;
  /** Missing while nothing can be paid. */
  onPressApprove?: () => void;
}

export function WalletMoneyDemandView({
  walletDemandInfo: { phoneNumber, amount, name, accountNumber },
  walletBalance,
  onPressApprove,
}: WalletMoneyDemandViewProps) {
  const t = useTranslate();
  return (
    <KeyboardPage
      style={styles.page}
      contentStyle={styles.content}
      footer={
        <MainButton
          color="primary"
          text={t('wallet.demand.approve')}
          disabled={!onPressApprove}
          onPress={onPressApprove}
        />
      }
    >
      <CurrentBalance
        text={t('wallet.demand.send', { amount: formatAndAddCurrency(walletBalance) })}
        onPressInfo={() =>
          explainBalance(
            'big_info_circle',
            'wallet.demand.send.question',
            'wallet.demand.send.text',
          )
        }
      />
      <CustomText typography="Subtitle1" color="BW-stone">
        {t('wallet.demand.description')}
      </CustomText>
      <WalletActivityCard
        title={t('wallet.demand.request.amount')}
        description={formatAndAddCurrency(amount)}
      />
      <WalletActivityCard
        title={t('wallet.demand.phone')}
        description={`${name.replace('-', ' ')} (${phoneNumber})`.trim()}
      />
      <WalletActivityCard title={t('wallet.demand.veskopay.account')} description={accountNumber} />
      <WalletActivityCard
        title={t('wallet.demand.transaction.type')}
        description={t('wallet.demant.type')}
      />
      <WalletActivityCard title={t('wallet.demand.date')} description={writeNow()} />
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
