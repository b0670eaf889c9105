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

  sheetTitle: { paddingHorizontal: 16, paddingTop: 8 },
  walletCard: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
});
