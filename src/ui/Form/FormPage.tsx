import type { PropsWithChildren, RefObject } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { MainButton, type MainButtonProps } from '../BottomBar/BottomBar';
import { colors } from '../theme/colors';
import { KeyboardPage } from './KeyboardPage';

interface FormPageProps extends PropsWithChildren {
  /** What the page is for. It stays in sight at the bottom. */
  button: MainButtonProps;
  contentStyle?: StyleProp<ViewStyle>;
  /** For pages that scroll by themselves. */
  scrollView?: RefObject<ScrollView | null>;
}

/** A page of fields. */
export function FormPage({ button, contentStyle, scrollView, children }: FormPageProps) {
  return (
    <KeyboardPage
      footer={<MainButton {...button} />}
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
