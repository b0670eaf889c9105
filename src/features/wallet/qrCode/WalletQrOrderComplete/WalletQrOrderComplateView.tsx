import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';

import { WalletVeskopayBenefit } from '../../loyalty/VeskoparaEarning/WalletVeskopayBenefit';
import { Wallet } from '../WalletQrCode/Wallet';
import { OrderHeader } from './OrderHeader';

interface WalletQrOrderComplateViewProps {
  hasWallet: boolean;
  /** Missing unless the wallet has paid it. */
  amount?: number;
  /** In loyalty money. */
  earnedVp?: number;
  onPressbackHome: () => void;
  onPressRegisterWallet: () => void;
  onPressAdvantage: () => void;
}

/** An order that was paid at the till, and what it brought; to people without a wallet, what one would bring. */
export function WalletQrOrderComplateView({
  hasWallet,
  amount,
  earnedVp,
  onPressbackHome,
  onPressRegisterWallet,
  onPressAdvantage,
}: WalletQrOrderComplateViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <OrderHeader amount={amount} />
        {hasWallet ? (
          <>
            {!!earnedVp && (
              <CampaignCard
                icon="confetti"
                text={`**${earnedVp} ${t('wallet.qrcode.qr.campaign.complate')}`}
              />
            )}
            <Wallet />
          </>
        ) : (
          <>
            <CampaignCard
              icon="sad_face"
              color="secondary"
              backgroundColor="secondary"
              text={t('wallet.qrcode.qr.text.complate')}
              onPress={onPressRegisterWallet}
            />
            <WalletVeskopayBenefit onPress={onPressAdvantage} />
          </>
        )}
      </ScrollView>
      <MainButton text={t('wallet.qr.order.complate.button')} onPress={onPressbackHome} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 16, paddingTop: 32 },
});
