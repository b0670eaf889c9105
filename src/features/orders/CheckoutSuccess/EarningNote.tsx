import { StyleSheet, View } from 'react-native';

import { VeskoparaEarningToast } from '#/features/wallet/loyalty/VeskoparaEarning/VeskoparaEarningToast';
import { WalletVeskopayBenefit } from '#/features/wallet/loyalty/VeskoparaEarning/WalletVeskopayBenefit';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { useTranslate } from '#/i18n/translate';
import { fractionMoney } from '#/services/format/money';
import { CustomText } from '#/ui/Text/Text';

interface EarningNoteProps {
  /** Loyalty money, in lira. Less than one whole is not worth a word. */
  amount?: number | string;
  isWallet: boolean;
  onPressBenefits: () => void;
}

/** What the order earns; to people without a wallet, what it would have earned. */
export function EarningNote({ amount = 0, isWallet, onPressBenefits }: EarningNoteProps) {
  const t = useTranslate();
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
      <WalletVeskopayBenefit onPress={onPressBenefits} />
    </View>
  );
}

const styles = StyleSheet.create({ offer: { gap: 16 } });
