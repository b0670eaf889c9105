import type { PropsWithChildren, ReactNode, RefObject } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { BottomBar } from '../BottomBar/BottomBar';
import { colors } from '../theme/colors';
import { KeyboardPage } from './KeyboardPage';

interface FormPageProps extends PropsWithChildren {
  /** The buttons, which stay in sight at the bottom. */
  footer: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** For pages that scroll by themselves. */
  scrollView?: RefObject<ScrollView | null>;
}

/** A page of fields. */
export function FormPage({ footer, contentStyle, scrollView, children }: FormPageProps) {
  return (
    <KeyboardPage
      footer={<BottomBar>{footer}</BottomBar>}
      style={styles.page}
      contentStyle={[styles.content, contentStyle]}
      scrollView={scrollView}
    >
      {children}
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
});
