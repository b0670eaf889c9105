import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: colors['BW-white'],
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
  },
  item: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
  },
  /** Long labels take room from short ones. */
  fitted: { flexBasis: 'auto' },
});
