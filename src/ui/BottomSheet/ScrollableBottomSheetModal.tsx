import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BottomSheetModalProps } from './bottomSheetProps';
import { Content } from '../Popup/Content';
import { SheetDocument } from './SheetParts';

interface BodyProps extends BottomSheetModalProps {
  /** What the footer covers. */
  footerHeight: number;
  /** Hears how high the body is when nothing of it is cut. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** A body that scrolls in the sheet. */
export function ScrollableBottomSheetModal({
  options,
  children,
  htmlContent,
  footerHeight,
  onLayout,
}: BodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetScrollView
      contentContainerStyle={[styles.fill, { paddingBottom: footerHeight }]}
      alwaysBounceVertical={false}
    >
      <View onLayout={onLayout} style={{ paddingBottom: footerHeight ? 0 : Math.max(bottom, 16) }}>
        {options && (
          <View style={styles.dialog}>
            <Content {...options} />
          </View>
        )}
        {children}
      </View>
      {!!htmlContent && <SheetDocument html={htmlContent} footerHeight={0} />}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  // The footer begins with space of its own.
  dialog: { marginBottom: -16 },
});
