import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HtmlDocument } from '#/platform/HtmlPage';

import { Content } from '../Popup/Content';
import type { BottomSheetModalProps } from './bottomSheetProps';

interface BodyProps extends BottomSheetModalProps {
  /** What the footer covers. */
  footerHeight: number;
}

/** A body that has the sheet's height, down to the footer or the phone's own bar. */
export function FixedBottomSheetModal({ children, htmlContent, footerHeight }: BodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.rest, { paddingBottom: footerHeight || bottom }]}>
      {children}
      {!!htmlContent && (
        <View style={styles.document}>
          <HtmlDocument html={htmlContent} />
        </View>
      )}
    </View>
  );
}

interface ScrollableBodyProps extends BodyProps {
  /** Hears how high the body is when nothing of it is cut. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** A body that scrolls in the sheet. */
export function ScrollableBottomSheetModal({ onLayout, ...body }: ScrollableBodyProps) {
  const { options, children, htmlContent, footerHeight } = body;
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetScrollView
      contentContainerStyle={[styles.fill, { paddingBottom: footerHeight }]}
      alwaysBounceVertical={false}
    >
      <View onLayout={onLayout} style={{ paddingBottom: footerHeight ? 0 : bottom + 16 }}>
        {options && (
          <View style={styles.dialog}>
            <Content {...options} />
          </View>
        )}
        {children}
      </View>
      {!!htmlContent && (
        <View style={styles.document}>
          <HtmlDocument html={htmlContent} />
        </View>
      )}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  fill: { flexGrow: 1 },
  // The footer begins with space of its own.
  dialog: { marginBottom: -16 },
  document: { flex: 1, marginTop: 6, marginHorizontal: 16 },
});
