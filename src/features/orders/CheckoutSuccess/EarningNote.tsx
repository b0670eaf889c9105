import { StyleSheet, View } from 'react-native';

import { VeskoparaEarningToast } from '#/features/wallet/loyalty/VeskoparaEarning/VeskoparaEarningToast';
import { WalletVeskopayBenefit } from '#/features/wallet/loyalty/VeskoparaEarning/WalletVeskopayBenefit';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { useTranslate } from '#/i18n/translate';
import { fractionMoney } from '#/services/format/money';
import { useScreen } from '#/ui/Screen/useScreen';
import { CustomText } from '#/ui/Text/Text';

interface EarningNoteProps {
  /** Loyalty money, in lira. Less than one whole is not worth a word. */
  amount?: number | string;
  isWallet: boolean;
}

/** What the order earns; to people without a wallet, what it would have earned. */
export function EarningNote({ amount = 0, isWallet }: EarningNoteProps) {
  const t = useTranslate();
  const { navigation } = useScreen<'CheckoutSuccess'>();
  if (!(Math.trunc(Number(amount)) > 0)) return null;

  const earned = (
    <CustomText weight="bold">
      {` ${fractionMoney(Number(amount))} ${t('orderDetail.veskoparaEarning.vpAmount')}`}
    </CustomText>
  );
  if (isWallet) {
    return (
      <VeskoparaEarningToast type="success" icon="confetti">
        {t('orderDetail.veskoparaEarning.success2')}
        {earned}
        {t('orderDetail.veskoparaEarning.success3')}
      </VeskoparaEarningToast>
    );
  }
  return (
    <View style={styles.offer}>
      <VeskoparaEarningToast type="error" icon="sad_face">
        {`${t('orderDetail.veskoparaEarning.warning1')}  `}
        {earned}
        {`${t('orderDetail.veskoparaEarning.warning2')}  `}
        <CustomText weight="bold" onPress={() => offerWallet()}>
          {`${t('orderDetail.veskoparaEarning.warning3')}  `}
        </CustomText>
        {t('orderDetail.veskoparaEarning.warning4')}
      </VeskoparaEarningToast>
      <WalletVeskopayBenefit
        onPress={() =>
          navigation.navigate('WalletOnboarding', {
            onCloseWalletOnbarding: () => navigation.goBack(),
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ offer: { gap: 16 } });
