import { StyleSheet, View } from 'react-native';

import { CustomText } from '#/ui/Text/Text';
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
    <CustomText typography="Subtitle1" color="BW-stone">
      {title}
    </CustomText>
    <CustomText typography="Headline2" weight="bold" color="BW-jet" selectable>
      {description}
    </CustomText>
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
