import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';
import type { HeaderLook, SlotWeights } from './headerLook';

interface HeaderLayout extends SlotWeights, HeaderLook {
  centered: boolean;
  /** The height of the phone's status bar, which the header fills with its colour. */
  topInset: number;
}

export const useStyles = ({ centered, topInset, ...layout }: HeaderLayout) =>
  StyleSheet.create({
    bar: {
      paddingTop: topInset,
      paddingHorizontal: 16,
      backgroundColor: colors[layout.backgroundColor],
      borderBottomWidth: 1,
      borderBottomColor: colors[layout.borderBottomColor],
    },
    // The room above and below is for titles of three lines.
    row: { minHeight: 44, paddingVertical: 4 },
    left: { flex: layout.leftFlex, alignItems: 'flex-start' },
    middle: { flex: layout.middleFlex, alignItems: centered ? 'center' : 'flex-start' },
    // Beside a text the title keeps the width that it needs.
    besideText: { flexGrow: 0, flexBasis: 'auto' },
    right: { flex: layout.rightFlex, justifyContent: 'flex-end' },
    bottom: { paddingBottom: 8 },
    bottomMiddle: { flex: 1, gap: 8 },
    searchBox: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: 44,
      borderRadius: 22,
      paddingHorizontal: 16,
      backgroundColor: colors[layout.searchBackgroundColor],
    },
    searchBoxText: { flexShrink: 1 },
  });

export type HeaderStyles = ReturnType<typeof useStyles>;
