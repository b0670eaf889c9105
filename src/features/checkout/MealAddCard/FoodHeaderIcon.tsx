import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { colors } from '#/ui/theme/colors';

/** The mark of a meal card's provider, above what it asks for. */
export const FoodHeaderIcon = ({ icons }: { icons: IconName }) => (
  <View style={styles.box}>
    <Icon source={icons} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 96,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['BW-disable'],
  },
});
