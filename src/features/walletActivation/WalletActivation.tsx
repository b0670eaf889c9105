import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { Heading } from '#/ui/Text/Text';

import { NonActivatedWalletView } from './NonActivatedWalletView';
import { WalletFrame } from './WalletFrame';

interface WalletActivationProps {
  title?: TextKey;
}

/** The sheet that offers a wallet to people without one. */
export function WalletActivation({
  title = 'orderDetail.veskoparaEarning.bottomSheetTitle',
}: WalletActivationProps) {
  const t = useTranslate();
  return (
    <View style={styles.body}>
      <Heading>{t(title)}</Heading>
      <WalletFrame>
        <NonActivatedWalletView />
      </WalletFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});
