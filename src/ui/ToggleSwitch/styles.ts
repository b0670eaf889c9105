import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';
import { useTheme } from '../theme/ThemeProvider';
import type { ToggleSwitchType } from './toggleSwitchKinds';

const frames = StyleSheet.create({
  baseToggleSwitch: { width: 39, height: 24, borderRadius: 20, padding: 3 },
  toggleSwitchWithIcons: {
    width: 56,
    height: 32,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: colors['BW-pearl'],
  },
  segmentControl: {
    width: '100%',
    borderRadius: 20,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-white'],
  },
});

const parts = StyleSheet.create({
  disabled: { opacity: 0.5 },
  // Its icons stand over the thumb's two places.
  iconStrip: {
    position: 'absolute',
    left: 3,
    width: 50,
    flexDirection: 'row',
    gap: 7,
    paddingLeft: 7,
  },
  // Android draws what is raised above everything else, so the labels are raised as high as the thumb.
  halves: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    // As far from the edges as the thumb's two places.
    paddingHorizontal: 6,
    elevation: shadow.elevation,
  },
  half: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 2,
  },
  halfLabel: { flexShrink: 1 },
});

/** The styles of a switch of the given kind, in the colour of the current channel. */
export function useStyles(type: ToggleSwitchType) {
  const { themeColor } = useTheme();
  const backgroundColor = colors[themeColor];
  const thumbs = {
    baseToggleSwitch: {
      width: 18,
      height: 18,
      borderRadius: 9,
      backgroundColor: colors['BW-white'],
      ...shadow,
    },
    toggleSwitchWithIcons: { width: 24, height: 24, borderRadius: 12, backgroundColor },
    segmentControl: {
      width: '50%' as const,
      height: 32,
      borderRadius: 16,
      backgroundColor,
      ...shadow,
    },
  };
  return { ...parts, container: frames[type], thumb: thumbs[type] };
}

export type ToggleSwitchStyles = ReturnType<typeof useStyles>;
