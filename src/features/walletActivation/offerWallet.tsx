import { StyleSheet, View } from 'react-native';

import { type TextKey, translate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Heading } from '#/ui/Text/Text';

import { NonActivatedWalletView } from './NonActivatedWalletView';
import { WalletFrame } from './WalletFrame';

interface Offer {
  title?: TextKey;
  onClose?: () => void;
}

/** Offers a wallet to people without one, in a sheet that shows the whole offer on short phones, too. */
export const offerWallet = ({
  title = 'orderDetail.veskoparaEarning.bottomSheetTitle',
  onClose,
}: Offer = {}): void =>
  CustomBottomSheet.show({
    snapPoints: [270],
    // People who had a wallet before read more.
    scrollable: true,
    children: <NonActiveWallet title={title} />,
    onClose,
  });

const NonActiveWallet = ({ title }: { title: TextKey }) => (
  <View style={styles.body}>
    <Heading>{translate(title)}</Heading>
    <WalletFrame>
      <NonActivatedWalletView />
    </WalletFrame>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});
