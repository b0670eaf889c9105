import { StyleSheet } from 'react-native';

import type { SelectionState } from '../SelectionBox/SelectionBox';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

export const containerStyleNamesEnum = {
  disabled: 'disabledRadioBoxContainer',
  selected: 'selectedRadioBoxContainer',
  default: 'radioBoxContainer',
} as const satisfies Record<SelectionState, string>;

export const innerStyleNamesEnum = {
  disabled: 'disabledRadioBoxInner',
  selected: 'selectedRadioBoxInner',
  default: 'radioBoxInner',
} as const satisfies Record<SelectionState, string>;

/** The frame and the dot of each state, in the given colour or else the current channel's. */
export function useStyles(color?: ColorName) {
  const { themeColor } = useTheme();
  const selectedColor = colors[color ?? themeColor];
  const frame = { borderRadius: 11 };
  const dot = { width: 12, height: 12, borderRadius: 6, backgroundColor: selectedColor };

  return StyleSheet.create({
    disabledRadioBoxContainer: { ...frame, borderColor: colors['BW-disable'] },
    selectedRadioBoxContainer: { ...frame, borderColor: selectedColor },
    radioBoxContainer: { ...frame, borderColor: colors['BW-jet'] },
    disabledRadioBoxInner: { ...dot, backgroundColor: colors['BW-disable'] },
    selectedRadioBoxInner: dot,
    radioBoxInner: dot,
  });
}
