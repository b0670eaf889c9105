import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: colors['BW-white'],
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
  },
  item: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 8 },
});
