import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { balanceText } from '../../data/walletList';
import type { WalletListEntry } from '../../data/walletRecords';

interface LoyaltyInfoProps {
  loyalty?: WalletListEntry;
  isPending: boolean;
  isUnknown: boolean;
  onPress: () => void;
}

export function LoyaltyInfo({ loyalty, isPending, isUnknown, onPress }: LoyaltyInfoProps) {
  const translate = useTranslate();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon source="star" color="brand-red" size={24} />
      <Label style={styles.title}>{translate('wallet.home.components.loyalty.title')}</Label>
      <Skeleton isLoading={isPending} width={100} height={8}>
        <Label>{isUnknown ? '-' : balanceText(loyalty)}</Label>
      </Skeleton>
      <Icon source="alt_arrow_right" color="BW-jet" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
  title: { flex: 1 },
});
