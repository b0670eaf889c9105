/*
 * Renders the bottom bar with up to two buttons: one opens the wallet's QR code page, the other
 * runs the main action handed in by the parent. Which of them appear follows from the campaign's
 * channels and from whether the user is logged in. The remaining time and the label of the QR
 * button come from the shared QR state, which is passed in rather than read here.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Label } from '#/ui/Text/Text';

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
  // The campaign must list the QR sales channel. Until that channel's id is known, or if the
  // campaign lists no channels, this is false.
  const isForQr = Boolean(qrSalesChannelId && salesChannelIds?.includes(qrSalesChannelId));
  // A logged-out user gets no QR button, whatever the campaign allows.
  const hasQrButton = isForQr && isLoggedIn;
  // Either kind of info is enough. A campaign with neither can be used by QR code only.
  const hasMainButton = Boolean(deliveryInfo || pickupInfo);

  // Avoids an empty bar: for example, a campaign with only the QR channel shows nothing to a
  // logged-out user. The main button is filled when it stands alone and outlined beside the QR
  // button, which then leads.
  if (!hasQrButton && !hasMainButton) return null;
  return (
    <BottomBar>
      {isForQr && qr.timeLeft && (
        <Row gap={8}>
          <Body color="BW-jet" style={styles.label}>
            {translate('campaign.qr.remainigTime')}
          </Body>
          <Icon source="time" color="brand-blue" size={24} />
          <Label color="brand-blue">{qr.timeLeft}</Label>
        </Row>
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
  label: { flex: 1 },
});
