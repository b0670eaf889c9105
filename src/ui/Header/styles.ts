import { StyleSheet } from 'react-native';

import { type ColorName, colors } from '../theme/colors';
import type { SlotWeights } from './headerLook';

interface HeaderLayout extends SlotWeights {
  centered: boolean;
  backgroundColor: ColorName;
  borderBottomColor: ColorName;
  searchBackgroundColor: ColorName;
  /** The height of the phone's status bar, which the header fills with its colour. */
  topInset: number;
}

export const useStyles = ({
  centered,
  backgroundColor,
  borderBottomColor,
  searchBackgroundColor,
  leftFlex,
  middleFlex,
  rightFlex,
  topInset,
}: HeaderLayout) =>
  StyleSheet.create({
    bar: {
      paddingTop: topInset,
      paddingHorizontal: 16,
      backgroundColor: colors[backgroundColor],
      borderBottomWidth: 1,
      borderBottomColor: colors[borderBottomColor],
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 44,
      // For titles of three lines.
      paddingVertical: 4,
    },
    left: { flex: leftFlex, alignItems: 'flex-start' },
    middle: { flex: middleFlex, alignItems: centered ? 'center' : 'flex-start' },
    right: {
      flex: rightFlex,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 12,
    },
    actions: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    bottom: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingBottom: 8,
    },
    bottomMiddle: { flex: 1, gap: 8 },
    searchBox: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: 44,
      borderRadius: 22,
      paddingHorizontal: 16,
      backgroundColor: colors[searchBackgroundColor],
    },
    searchBoxText: { flexShrink: 1 },
  });

export type HeaderStyles = ReturnType<typeof useStyles>;
