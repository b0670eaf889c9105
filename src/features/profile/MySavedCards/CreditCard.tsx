import { StyleSheet, View } from 'react-native';

import type { SavedCard } from '#/features/checkout/data/card';
import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface CreditCardProps {
  item: SavedCard;
  isPreferred: boolean;
  handleDeleteCard: (card: SavedCard) => void;
}

export function CreditCard({ item, isPreferred, handleDeleteCard }: CreditCardProps) {
  const t = useTranslate();
  const name = item.cardIssuerBank || item.cardAlias;
  return (
    <View style={[styles.card, isPreferred && styles.preferred]}>
      <View style={styles.row}>
        <Heading numberOfLines={1} style={styles.name}>
          {name}
        </Heading>
        {isPreferred && (
          <Badge
            variant="success"
            label={t('profile.mySavedCards.selectedCard')}
            style={styles.badge}
          />
        )}
        <View style={styles.grow} />
        <Icon source="trash" color="brand-red" onPress={() => handleDeleteCard(item)} />
      </View>
      <Body>{item.maskedCardNumber || item.cardNumber}</Body>
      <View style={styles.row}>
        <Body numberOfLines={1} style={styles.grow}>
          {item.customerName}
        </Body>
        <Icon source={item.isMasterpassCard ? 'mastercard' : 'wallet'} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['BW-lilia'],
    padding: 16,
    backgroundColor: colors['BW-white'],
  },
  preferred: {
    borderColor: colors['green-seafoam-type'],
    backgroundColor: colors['green-seafoam-light'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  badge: { position: 'relative' },
  grow: { flex: 1 },
});
