import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';

export const styles = StyleSheet.create({
  pill: {
    width: '100%',
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-white'],
    justifyContent: 'center',
  },
  thumb: {
    width: '48%',
    height: 32,
    borderRadius: 20,
    backgroundColor: colors['red-chilipepper'],
    ...shadow,
  },
  // Android draws what is raised above everything else, so the labels are raised as high as the thumb.
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row', elevation: shadow.elevation },
  half: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
