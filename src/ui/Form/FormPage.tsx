import { type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../theme/colors';
import { useFieldInView } from './useFieldInView';

interface FormPageProps extends PropsWithChildren {
  /** The buttons, which stay in sight at the bottom. */
  footer: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A page of fields that scrolls. The keyboard covers neither the field in use nor the buttons. */
export function FormPage({ footer, contentStyle, children }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  const { scroller, page } = useFieldInView();

  return (
    <View
      ref={frame}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      style={styles.page}
    >
      <KeyboardAvoidingView
        behavior="padding"
        // The keyboard covers the room of the home bar, too.
        keyboardVerticalOffset={top - bottom}
        style={styles.page}
      >
        <ScrollView {...scroller} keyboardShouldPersistTaps="handled">
          <View ref={page} style={[styles.content, contentStyle]}>
            {children}
          </View>
        </ScrollView>
        <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{footer}</View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-white'] },
  content: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  footer: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
});
