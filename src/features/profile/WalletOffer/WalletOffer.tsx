import { StyleSheet, View } from 'react-native';

import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { colors } from '#/ui/theme/colors';

/** The offer to open a wallet, on pages that need one. */
export const WalletOffer = () => (
  <View style={styles.box}>
    <NonActivatedWalletView isTextStatus />
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['red-firetruck-dark'],
    padding: 16,
    backgroundColor: colors['red-firetruck'],
  },
});
