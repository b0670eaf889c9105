import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '#/ui/theme/colors';

interface WalletFrameProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** The red card around everything that offers or shows a wallet outside the wallet itself. */
export const WalletFrame = ({ style, children }: WalletFrameProps) => (
  <View style={[styles.frame, style]}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
});
