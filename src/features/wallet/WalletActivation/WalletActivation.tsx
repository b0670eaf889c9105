import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';

import { NonActivatedWalletView } from './NonActivatedWalletView';
import { WalletFrame } from './WalletFrame';

/** What people without a wallet see in its place. */
export function WalletActivation() {
  const t = useTranslate();
  return (
    <View style={styles.body}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet">
        {t('orderDetail.veskoparaEarning.bottomSheetTitle')}
      </CustomText>
      <WalletFrame>
        <NonActivatedWalletView />
      </WalletFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});
