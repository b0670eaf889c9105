import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

const isIPhone = Platform.OS === 'ios';

/** A page whose content moves out of the keyboard's way. */
export const KeyboardAwareContainer = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView
    behavior={isIPhone ? 'padding' : undefined}
    keyboardVerticalOffset={isIPhone ? 90 : 0}
    style={styles.page}
  >
    <ScrollView
      bounces={false}
      automaticallyAdjustKeyboardInsets
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-white'] },
  content: { gap: 16, padding: 16 },
});
