import { type PropsWithChildren, type ReactNode, type RefObject, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFieldInView } from './useFieldInView';

interface KeyboardPageProps extends PropsWithChildren {
  /** Stays in sight at the bottom, and keeps clear of the home bar itself. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** For pages that scroll by themselves. */
  scrollView?: RefObject<ScrollView | null>;
}

/** A page that scrolls. The keyboard covers neither the field in use nor the footer. */
export function KeyboardPage({
  footer,
  style,
  contentStyle,
  scrollView,
  children,
}: KeyboardPageProps) {
  const { bottom } = useSafeAreaInsets();
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  const ownScrollView = useRef<ScrollView>(null);
  const column = scrollView ?? ownScrollView;
  const { scroller, page } = useFieldInView(column);

  return (
    <View
      ref={frame}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      style={[styles.page, style]}
    >
      <KeyboardAvoidingView
        behavior="padding"
        // The keyboard covers the room of the home bar, too.
        keyboardVerticalOffset={top - bottom}
        style={styles.page}
      >
        <ScrollView
          ref={column}
          {...scroller}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          <View ref={page} style={contentStyle}>
            {children}
          </View>
        </ScrollView>
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
