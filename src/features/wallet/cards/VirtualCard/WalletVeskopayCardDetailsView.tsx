import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Heading, Label, Title } from '#/ui/Text/Text';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';
import { Touchable } from '#/ui/Touchable/Touchable';

import { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { WalletActivities } from '../../activities/WalletActivities/WalletActivities';
import { CARD_MARGIN, CardFace } from '../WalletCardDetails/CardFace';

interface WalletVeskopayCardDetailsViewProps {
  cardName: string;
  cardNumber?: string;
  /** When the card expires. */
  details?: string;
  walletBalance?: number;
  /** Absent until they have loaded. */
  walletActivities?: WalletTransaction[];
  /** There while they could not be read. */
  onRetryActivities?: () => void;
  /** What the card may spend in a month, in lira. Absent until it has loaded. */
  limit?: number;
  /** Absent until it has loaded. */
  isActive?: boolean;
  handlePressTransactionLimit: () => void;
  onPressActive: (isActive: boolean) => void;
}

export function WalletVeskopayCardDetailsView({
  cardName,
  cardNumber,
  details,
  walletBalance,
  walletActivities,
  onRetryActivities,
  limit,
  isActive,
  handlePressTransactionLimit,
  onPressActive,
}: WalletVeskopayCardDetailsViewProps) {
  const t = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <CardFace>
          <View style={styles.lines}>
            <Heading>{cardName}</Heading>
            <Body color="BW-jet">{cardNumber}</Body>
            <Body color="BW-jet">{details && `${t('card.skt')}: ${details}`}</Body>
          </View>
          <Title>{walletBalance === undefined ? '-' : formatAndAddCurrency(walletBalance)}</Title>
        </CardFace>
      </View>
      <Touchable style={styles.row} onPress={handlePressTransactionLimit}>
        <Body color="BW-jet" style={styles.label}>
          {t('wallet.virtualCard.transactionLimit')}
        </Body>
        <Label>{limit === undefined ? '-' : formatAndAddCurrency(limit)}</Label>
        <Icon source="alt_arrow_right" color="BW-jet" size={20} />
      </Touchable>
      {(walletActivities || onRetryActivities) && (
        <WalletActivities
          title={t('wallet.home.components.walletActivities.title')}
          walletActivities={walletActivities}
          walletType={WalletType.Wallet}
          onRetry={onRetryActivities}
        />
      )}
      {isActive !== undefined && (
        <View style={styles.row}>
          <Body color="BW-jet" style={styles.label}>
            {t('wallet.virtualCard.status')}
          </Body>
          <ToggleSwitch
            accessibilityLabel={t('wallet.virtualCard.status')}
            checked={isActive}
            onToggle={onPressActive}
          />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: CARD_MARGIN, gap: 8 },
  card: { paddingHorizontal: CARD_MARGIN },
  lines: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  label: { flex: 1 },
});
