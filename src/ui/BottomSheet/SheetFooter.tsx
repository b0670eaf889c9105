import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext } from 'react';
import { type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';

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
  return (
    <BottomSheetFooter {...properties}>
      <View onLayout={onLayout} style={styles.footer}>
        <OverlayBody>{footer}</OverlayBody>
        <View style={styles.ground} />
      </View>
    </BottomSheetFooter>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: Platform.OS === 'ios' ? 40 : 24,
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
