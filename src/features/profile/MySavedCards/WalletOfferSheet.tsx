import { StyleSheet } from 'react-native';

import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { WalletFrame } from '#/features/walletActivation/WalletFrame';
import { useTranslate } from '#/i18n/translate';
import { Heading } from '#/ui/Text/Text';

export function WalletOfferTitle() {
  const t = useTranslate();
  return (
    <Heading textAlign="center" role="heading">
      {t('wallet.home.title')}
    </Heading>
  );
}

export const WalletOfferSheet = () => (
  <WalletFrame style={styles.frame}>
    <NonActivatedWalletView isTextStatus />
  </WalletFrame>
);

const styles = StyleSheet.create({ frame: { margin: 16 } });
