import { StyleSheet, View } from 'react-native';

import type { SavedCard } from '#/features/checkout/data/card';
import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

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
      <Row gap={8}>
        <Heading numberOfLines={1} style={styles.name}>
          {name}
        </Heading>
        {isPreferred && <Badge variant="success" label={t('profile.mySavedCards.selectedCard')} />}
        <View style={styles.grow} />
        <Icon source="trash" color="brand-red" onPress={() => handleDeleteCard(item)} />
      </Row>
      <Body>{item.maskedCardNumber || item.cardNumber}</Body>
      <Row gap={8}>
        <Body numberOfLines={1} style={styles.grow}>
          {item.customerName}
        </Body>
        <Icon source={item.isMasterpassCard ? 'mastercard' : 'wallet'} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    ...frame,
    padding: 16,
    backgroundColor: colors['BW-white'],
  },
  preferred: {
    borderColor: colors['green-seafoam-type'],
    backgroundColor: colors['green-seafoam-light'],
  },
  name: { flexShrink: 1 },
  grow: { flex: 1 },
});
