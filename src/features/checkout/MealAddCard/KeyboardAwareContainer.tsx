import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardPage } from '#/ui/Form/KeyboardPage';

/** The meal cards' page: all of it, buttons too, moves out of the keyboard's way. */
export const KeyboardAwareContainer = ({ children }: PropsWithChildren) => (
  <KeyboardPage contentStyle={styles.content}>{children}</KeyboardPage>
);

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
