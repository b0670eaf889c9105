import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

export const basketStyles = StyleSheet.create({
  page: { flex: 1 },
  store: {
    padding: 16,
    borderBottomWidth: 8,
    borderBottomColor: colors['BW-pearl'],
  },
  /** The bar about the minimum floats over the page's end. */
  belowMinimum: { height: 50 },
});

export const basketDetailStyles = StyleSheet.create({
  block: { paddingTop: 16 },
  title: { paddingHorizontal: 16 },
  addMore: { alignSelf: 'flex-end', padding: 16 },
});

export const basketBottomStyles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    paddingTop: 12,
    gap: 12,
    backgroundColor: colors['BW-white'],
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
  },
  minimum: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: '100%',
    marginBottom: 8,
    pointerEvents: 'none',
  },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '92%' },
});

/** Each hint points at the middle of the channel that it speaks of. */
export const headerToggleStyles = {
  toDelivery: {
    position: { position: 'relative', alignSelf: 'flex-start', marginTop: 12 },
    arrowPosition: { top: -6, left: 76 },
  },
  toPickup: {
    position: { position: 'relative', alignSelf: 'flex-end', marginTop: 12 },
    arrowPosition: { top: -6, right: 76 },
  },
} as const;
