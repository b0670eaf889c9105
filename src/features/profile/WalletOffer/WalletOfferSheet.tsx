import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';

import { WalletOffer } from './WalletOffer';

export function WalletOfferTitle() {
  const t = useTranslate();
  return (
    <CustomText
      typography="Headline2"
      weight="bold"
      color="BW-jet"
      textAlign="center"
      role="heading"
    >
      {t('wallet.home.title')}
    </CustomText>
  );
}

export const WalletOfferSheet = () => (
  <View style={styles.sheet}>
    <WalletOffer />
  </View>
);

const styles = StyleSheet.create({ sheet: { padding: 16 } });
