import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';

import { SafeAreaView } from '../SafeAreaView/SafeAreaView';
import type { BottomSheetModalProps } from './bottomSheetProps';
import { SheetDialog, SheetDocument } from './SheetParts';

interface BodyProps extends BottomSheetModalProps {
  /** What the footer covers. */
  footerHeight: number;
}

/** A body that scrolls in the sheet. */
export const ScrollableBottomSheetModal = ({
  options,
  children,
  htmlContent,
  footerHeight,
}: BodyProps) => (
  <BottomSheetScrollView contentContainerStyle={styles.fill}>
    <SafeAreaView style={[styles.body, { paddingBottom: footerHeight }]}>
      {options && <SheetDialog options={options} />}
      {children}
      {!!htmlContent && <SheetDocument html={htmlContent} footerHeight={0} />}
    </SafeAreaView>
  </BottomSheetScrollView>
);

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  body: { flexGrow: 1, paddingTop: 0 },
});
