import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext } from 'react';
import { type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Answers } from '../Popup/Content';
import type { PopupOptions } from '../Popup/popupOptions';
import { OverlayBody } from '../Screen/OverlayBody';
import { colors } from '../theme/colors';

interface SheetFooterValue {
  footer: ReactNode;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The sheet draws its footer by a component that must stay the same, so what is in it comes this way. */
export const SheetFooterContext = createContext<SheetFooterValue>({
  footer: null,
  onLayout: () => undefined,
});

export function SheetFooter(properties: BottomSheetFooterProps) {
  const { footer, onLayout } = useContext(SheetFooterContext);
  const { bottom } = useSafeAreaInsets();
  // Android's bar is high where it has buttons. That of iPhones always fits.
  const space = Platform.OS === 'ios' ? 40 : Math.max(24, bottom + 16);
  return (
    <BottomSheetFooter {...properties}>
      <View onLayout={onLayout} style={[styles.footer, { paddingBottom: space }]}>
        <OverlayBody>{footer}</OverlayBody>
        <View style={styles.ground} />
      </View>
    </BottomSheetFooter>
  );
}

interface SheetAnswersProps {
  options: PopupOptions;
  /** Some of the text lies beneath them. */
  isTextCut: boolean;
}

/** The buttons of a dialog. They stay in sight, however long its text is. */
export const SheetAnswers = ({ options, isTextCut }: SheetAnswersProps) => (
  <>
    {isTextCut && <View style={styles.edge} />}
    <View style={styles.answers}>
      <Answers {...options} />
    </View>
  </>
);

const styles = StyleSheet.create({
  // In line with the text.
  answers: { paddingHorizontal: 8 },
  edge: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: colors['BW-lilia'],
  },
  footer: {
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    backgroundColor: colors['BW-white'],
  },
  // The body must not show beneath the footer when the sheet is pulled higher than it goes.
  ground: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 40,
    backgroundColor: colors['BW-white'],
  },
});
