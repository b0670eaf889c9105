import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { CustomText } from '#/ui/Text/Text';

import { NonActivatedWalletView } from '../WalletActivation/NonActivatedWalletView';
import { WalletFrame } from '../WalletActivation/WalletFrame';

/** Offers a wallet to people who would pay with one. */
export function NonActiveWallet() {
  const t = useTranslate();
  return (
    <View style={styles.body}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet">
        {t('wallet.qrcode.title')}
      </CustomText>
      <WalletFrame>
        <NonActivatedWalletView />
      </WalletFrame>
    </View>
  );
}

export const offerWallet = () =>
  CustomBottomSheet.show({
    snapPoints: ['30%'],
    // On short phones the block is higher than the sheet.
    scrollable: true,
    children: <NonActiveWallet />,
  });

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
