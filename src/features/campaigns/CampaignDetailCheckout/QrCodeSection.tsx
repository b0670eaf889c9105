import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { useScreen } from '#/ui/Screen/useScreen';
import { CustomText } from '#/ui/Text/Text';

import type { Campaign } from '../data/campaign';
import type { CampaignQr } from './useCampaignQr';

interface QrCodeSectionProps {
  campaign: Campaign;
  mainButton: { text: string; press: () => void };
  qr: CampaignQr;
}

/** The ways to use a campaign: with a code at the restaurant, and with an order. */
export function QrCodeSection({ campaign, mainButton, qr }: QrCodeSectionProps) {
  const { navigation } = useScreen<'CampaignDetailCheckout'>();
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const { qrSalesChannelId } = useSalesChannelId();
  const { salesChannelIds, deliveryInfo, pickupInfo, campaignInfo } = campaign;
  const isForQr = Boolean(qrSalesChannelId && salesChannelIds?.includes(qrSalesChannelId));
  const hasQrButton = isForQr && isLoggedIn;
  const hasMainButton = Boolean(deliveryInfo || pickupInfo);

  if (!hasQrButton && !hasMainButton) return null;
  return (
    <BottomBar>
      {isForQr && qr.timeLeft && (
        <View style={styles.countdown}>
          <CustomText typography="Subtitle1" color="BW-jet" style={styles.label}>
            {translate('campaign.qr.remainigTime')}
          </CustomText>
          <Icon source="time" color="brand-blue" size={styles.clock} />
          <CustomText typography="Subtitle1" weight="bold" color="brand-blue">
            {qr.timeLeft}
          </CustomText>
        </View>
      )}
      {hasQrButton && (
        <Button
          size="large"
          text={translate(qr.isRunning ? 'campaign.showQrCode' : 'campaign.useQrCode')}
          onPress={() =>
            navigation.navigate('WalletQrCode', {
              isQrCodeScanner: true,
              isQrCodeCampaigns: true,
              title: campaignInfo?.headerName,
            })
          }
        />
      )}
      {hasMainButton && (
        <Button
          size="large"
          variant={hasQrButton ? 'outlined' : 'contained'}
          text={mainButton.text}
          onPress={mainButton.press}
        />
      )}
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  countdown: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  clock: { width: 24, height: 24 },
});
