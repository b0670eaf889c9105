import { StyleSheet, View } from 'react-native';

import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** One fact about a payment, beneath its name. */
export const WalletActivityCard = ({
  title,
  description,
}: {
  title: string;
  description: string | number;
}) => (
  <View style={styles.card}>
    <Body>{title}</Body>
    <Heading selectable>{description}</Heading>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
});
