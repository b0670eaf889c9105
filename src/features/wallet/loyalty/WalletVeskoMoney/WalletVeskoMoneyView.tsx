import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { colors } from '#/ui/theme/colors';

import { WalletType } from '../../data/walletEnums';
import type { WalletListEntry, WalletTransaction } from '../../data/walletRecords';
import { WalletActivities } from '../../activities/WalletActivities/WalletActivities';
import { WalletInfo } from '../../WalletInfo';
import { Advantages } from './Advantages';

interface WalletVeskoMoneyViewProps {
  loyaltyInfo?: WalletListEntry;
  isPendingWalletsInfo: boolean;
  walletActivities?: WalletTransaction[];
  /** There while the activities could not be read. */
  onRetryActivities?: () => void;
  onPressAllActivities: () => void;
}

export function WalletVeskoMoneyView({
  loyaltyInfo,
  isPendingWalletsInfo,
  walletActivities,
  onRetryActivities,
  onPressAllActivities,
}: WalletVeskoMoneyViewProps) {
  const t = useTranslate();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View style={styles.balance}>
        <WalletInfo
          title={t('wallet.veskomoney.title.balance')}
          walletInfo={loyaltyInfo}
          currency={loyaltyInfo?.currencyCode}
          isShowAccountNo={false}
          isPendingWalletsInfo={isPendingWalletsInfo}
        />
      </View>
      <WalletActivities
        title={t('wallet.veskomoney.transaction')}
        walletActivities={walletActivities}
        vpCurrenctCode={loyaltyInfo?.currencyCode}
        walletType={WalletType.VeskoMoney}
        onRetry={onRetryActivities}
        onPressAllActivities={onPressAllActivities}
      />
      <Advantages />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-pearl'] },
  content: { gap: 8, paddingVertical: 8 },
  balance: { marginHorizontal: 16, marginVertical: 8 },
});
