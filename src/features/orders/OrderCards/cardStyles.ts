import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

/** What the cards of an order's pages have in common. */
export const cardStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  cards: { gap: 8 },
  card: { gap: 16, padding: 16, backgroundColor: colors['BW-white'] },
  box: { ...frame, gap: 4, padding: 12 },
  apart: { justifyContent: 'space-between' },
  text: { flexShrink: 1 },
});
