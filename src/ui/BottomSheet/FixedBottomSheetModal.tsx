import { StyleSheet, View } from 'react-native';

import type { BottomSheetModalProps } from './bottomSheetProps';
import { SheetDocument } from './SheetParts';

interface BodyProps extends BottomSheetModalProps {
  /** What the footer covers. */
  footerHeight: number;
}

/** A body that has the sheet's height. */
export const FixedBottomSheetModal = ({ children, htmlContent, footerHeight }: BodyProps) => (
  <>
    {!!children && <View style={[styles.rest, { paddingBottom: footerHeight }]}>{children}</View>}
    {!!htmlContent && <SheetDocument html={htmlContent} footerHeight={footerHeight} />}
  </>
);

const styles = StyleSheet.create({
  rest: { flex: 1 },
});
