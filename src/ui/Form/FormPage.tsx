import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../theme/colors';
import { KeyboardPage } from './KeyboardPage';

interface FormPageProps extends PropsWithChildren {
  /** The buttons, which stay in sight at the bottom. */
  footer: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A page of fields. */
export function FormPage({ footer, contentStyle, children }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardPage
      footer={<View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{footer}</View>}
      style={styles.page}
      contentStyle={[styles.content, contentStyle]}
    >
      {children}
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  footer: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
});
