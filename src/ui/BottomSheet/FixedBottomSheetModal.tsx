import { StyleSheet, View } from 'react-native';

import { SafeAreaView } from '../SafeAreaView/SafeAreaView';
import type { BottomSheetModalProps } from './bottomSheetProps';
import { SheetDialog, SheetDocument } from './SheetParts';

interface BodyProps extends BottomSheetModalProps {
  /** What the footer covers. */
  footerHeight: number;
}

/** A body that has the sheet's height. */
export const FixedBottomSheetModal = ({
  options,
  children,
  htmlContent,
  footerHeight,
}: BodyProps) => (
  <>
    {options && (
      <SafeAreaView style={styles.dialog}>
        <SheetDialog options={options} />
      </SafeAreaView>
    )}
    {!!children && <View style={[styles.rest, { paddingBottom: footerHeight }]}>{children}</View>}
    {!!htmlContent && <SheetDocument html={htmlContent} footerHeight={footerHeight} />}
  </>
);

const styles = StyleSheet.create({
  dialog: { paddingTop: 0 },
  rest: { flex: 1 },
});
