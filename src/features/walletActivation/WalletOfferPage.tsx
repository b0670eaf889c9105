import { ScrollView, StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

import { NonActivatedWalletView } from './NonActivatedWalletView';
import { WalletFrame } from './WalletFrame';

/** Stands in the place of a page that only people with a wallet can use. */
export const WalletOfferPage = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <WalletFrame>
      <NonActivatedWalletView />
    </WalletFrame>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-white'] },
  content: { padding: 16 },
});
