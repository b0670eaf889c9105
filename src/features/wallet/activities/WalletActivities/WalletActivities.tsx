import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Emblem } from '#/ui/Icon/Emblem';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { resetWalletActivities } from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { clickActivitiesAllEvent } from '../../home/walletHomeEvents';
import { ActivityRow } from './ActivityRow';

interface WalletActivitiesProps {
  title: string;
  walletActivities?: WalletTransaction[];
  vpCurrenctCode?: string;
  walletType?: WalletType;
  /** The rows could not be read: asks again. */
  onRetry?: () => void;
  /** Leads to another list than the wallet's. */
  onPressAllActivities?: () => void;
}

/** The latest of a wallet's history. */
export function WalletActivities({
  title,
  walletActivities,
  vpCurrenctCode,
  walletType,
  onRetry,
  onPressAllActivities,
}: WalletActivitiesProps) {
  const translate = useTranslate();

  const openAll = () => {
    resetWalletActivities();
    if (onPressAllActivities) return onPressAllActivities();
    clickActivitiesAllEvent();
    navigationRef.navigate('WalletActivities');
  };
  const page = walletType === WalletType.Wallet ? 'WalletHomeScreen' : 'WalletVeskoMoneyScreen';

  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Heading style={styles.title}>{title}</Heading>
        <Body color="brand-red" accessibilityRole="button" onPress={openAll}>
          {translate('wallet.home.components.walletActivities.all')}
        </Body>
      </View>
      {onRetry && <FailedPage isSmall onRetry={onRetry} />}
      {walletActivities?.length === 0 && <NothingYet />}
      {walletActivities?.map((activity) => (
        <ActivityRow
          key={activity.id}
          activity={activity}
          page={page}
          walletType={walletType}
          currencyCode={vpCurrenctCode}
        />
      ))}
    </View>
  );
}

function NothingYet() {
  const translate = useTranslate();
  return (
    <View style={styles.nothing}>
      <Emblem source="invoice_file" size={21} ground="icon_bg" groundSize={60} />
      <Body textAlign="center">
        {translate('wallet.home.components.walletActivityTypes.notFound')}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: colors['BW-white'] },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 4 },
  title: { flexShrink: 1 },
  nothing: { alignItems: 'center', gap: 12, paddingVertical: 16 },
});
