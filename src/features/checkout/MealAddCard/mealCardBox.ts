import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

/** Frames what a meal card's provider asks for. */
export const { mealCardBox } = StyleSheet.create({
  mealCardBox: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['BW-disable'],
  },
});
