import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

interface CardItemProps extends PropsWithChildren {
  cardTitle?: string;
  /** Masked. */
  cardNumber?: string;
  /** The name that stands on it. */
  cardName?: string;
  onPress: () => void;
}

/** One card of a list, with what else there is to say of it beneath. */
export const CardItem = ({ cardTitle, cardNumber, cardName, onPress, children }: CardItemProps) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.card}>
    <Row gap={12}>
      <View style={styles.texts}>
        <Heading>{cardTitle}</Heading>
        <Body color="BW-jet">{cardNumber}</Body>
        <Body>{cardName}</Body>
      </View>
      <Icon source="alt_arrow_right" size={24} />
    </Row>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    ...frame,
    borderColor: colors['BW-disable'],
  },
  texts: { flex: 1, gap: 4 },
});
