import { StyleSheet } from 'react-native';

import type { SelectionState } from '../SelectionBox/SelectionBox';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

export const containerStyleNamesEnum = {
  disabled: 'disabledCheckBoxContainer',
  selected: 'selectedCheckBoxContainer',
  default: 'checkBoxContainer',
} as const satisfies Record<SelectionState, string>;

export const innerStyleNamesEnum = {
  disabled: 'disabledCheckBoxInner',
  selected: 'selectedCheckBoxInner',
  default: 'checkBoxInner',
} as const satisfies Record<SelectionState, string>;

/** The frame and the mark of each state, in the given colour or else the current channel's. */
export function useStyles(color?: ColorName) {
  const { themeColor } = useTheme();
  const selectedColor = colors[color ?? themeColor];
  const frame = { borderRadius: 5 };
  const mark = { width: 12, height: 12, borderRadius: 3, backgroundColor: selectedColor };

  return StyleSheet.create({
    disabledCheckBoxContainer: { ...frame, borderColor: colors['BW-disable'] },
    selectedCheckBoxContainer: { ...frame, borderColor: selectedColor },
    checkBoxContainer: { ...frame, borderColor: colors['BW-jet'] },
    disabledCheckBoxInner: mark,
    selectedCheckBoxInner: mark,
    checkBoxInner: mark,
  });
}
