import { useState } from 'react';

import { qrPageViewEvent } from '#/features/profile/events';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { useWalletPaymentSettings } from '../../data/walletAccount';
import { QrCodeScannerScreen } from '../WalletQrScanner/QrCodeScannerScreen';
import { QrCodeGenerateScreen } from './QrCodeGenerateScreen';
import { SmartBoxCode } from './SmartBoxCode';

/** Paying at the restaurant: with a code to show, or by scanning the till's. Also a tab of the wallet. */
export function WalletQrCodeScreen() {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { params } = useScreen<'WalletQrCode'>();
  const { isQrCodeCampaigns, isSmartBox, orderId } = params;
  const { data: settings } = useWalletPaymentSettings();

  // Links alone bring the text; the app's own buttons open the code with whatever else.
  const isScannerAsked = params.isQrCodeScanner === 'true';
  // Each link brings parameters of its own, also one that says the same again: what was chosen before it counts no more.
  const occasion = typeof params.isQrCodeScanner === 'string' ? params : params.isQrCodeScanner;
  const [chosen, setChosen] = useState<boolean>();
  const [followed, setFollowed] = useState<unknown>(occasion);
  if (followed !== occasion) {
    setFollowed(occasion);
    setChosen(undefined);
  }
  const isQrCodeScanner = chosen ?? isScannerAsked;

  useOnChange(params.isQrCodeScanner, () => qrPageViewEvent(merchant, isScannerAsked, true));

  useHeader({
    backIconColor: isQrCodeCampaigns || isSmartBox ? 'brand-blue' : 'brand-red',
    backIconSource: isQrCodeCampaigns ? 'clear' : 'alt_arrow_left',
    bottomMiddle: settings?.trQrIsEnable === true && (
      <ToggleSwitch
        type="segmentControl"
        activeSwitchColor="brand-red"
        leftIcon="qr_scanner"
        leftText={t('wallet.qrcode.qr.generate')}
        rightIcon="qr_generate_small"
        rightText={t('wallet.qrcode.qr.scanner')}
        checked={isQrCodeScanner}
        onToggle={setChosen}
      />
    ),
  });

  if (isQrCodeScanner) {
    return <QrCodeScannerScreen setQrCodeScanner={setChosen} mustConfirm={chosen === undefined} />;
  }
  if (isSmartBox) return <SmartBoxCode orderId={orderId} />;
  return <QrCodeGenerateScreen isQrCodeCampaigns={isQrCodeCampaigns} />;
}
