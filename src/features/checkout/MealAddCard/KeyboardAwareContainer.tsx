import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { colors } from '#/ui/theme/colors';

/** The meal cards' page: all of it, buttons too, moves out of the keyboard's way. */
export const KeyboardAwareContainer = ({ children }: PropsWithChildren) => (
  <KeyboardPage style={styles.page} contentStyle={styles.content}>
    {children}
  </KeyboardPage>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 16, padding: 16 },
});
