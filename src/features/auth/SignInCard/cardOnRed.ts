import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

/** The look of every step of signing in: a white card over a red band. */
export const cardOnRed = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 234,
    backgroundColor: colors['brand-red'],
  },
  card: {
    gap: 16,
    padding: 16,
    paddingTop: 24,
    borderRadius: 20,
    backgroundColor: colors['BW-white'],
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
  },
});
