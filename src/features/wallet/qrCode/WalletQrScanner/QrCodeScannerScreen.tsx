import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProfileQuery } from '#/features/auth/data/profile';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { translate } from '#/i18n/translate';
import { CameraPermissionStatus } from '#/platform/codeScanner.types';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Popup } from '#/ui/Popup/Popup';
import { retryMissing } from '#/ui/Query/retryMissing';
import { useWhen } from '#/ui/Screen/useOnChange';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useWalletPaymentSettings } from '../../data/walletAccount';
import { KYCStatus } from '../../data/walletEnums';
import { useGetWalletListQuery } from '../../data/walletList';
import { QrAccessCloseScreen } from './QrAccessCloseView';
import { QrCodeScannerView } from './QrCodeScannerView';
import { isPaid, isTried } from './triedCodes';
import { useCameraPermission } from './useCameraPermission';
import { useCodePayment } from './useCodePayment';

interface QrCodeScannerScreenProps {
  setQrCodeScanner: (isScanner: boolean) => void;
  /** A link has opened the camera: whoever follows one doesn't mean to pay what happens to be in view. */
  mustConfirm: boolean;
}

/** Reads a till's code with the camera, and pays it at once. */
export function QrCodeScannerScreen({ setQrCodeScanner, mustConfirm }: QrCodeScannerScreenProps) {
  const isFocused = useIsFocused();
  const permission = useCameraPermission();
  const profileQuery = useProfileQuery(true);
  const settingsQuery = useWalletPaymentSettings();
  const { data: profile } = profileQuery;
  const { data: settings } = settingsQuery;
  const { data: wallets, isFetching } = useGetWalletListQuery();
  const kycLevel = wallets?.kycLevel;
  const [pay, isPaying] = useCodePayment(kycLevel);
  const isWallet = profile?.isWallet === true;
  const isEnabled = settings?.trQrIsEnable === true;

  const lacksWallet = profile !== undefined && !isWallet;
  useEffect(() => {
    if (lacksWallet) offerWallet({ title: 'wallet.qrcode.title' });
  }, [lacksWallet]);

  // People may have been lifted since the last answer. A payment, and what became of it, has the page for itself.
  const isLevelCertain = !isFetching && !isPaying && isFocused;
  const mustVerify = isEnabled && isLevelCertain && kycLevel === KYCStatus.PhoneNumberVerified;
  useWhen(mustVerify, () => showVerification(() => setQrCodeScanner(false)));

  const retry = retryMissing([profileQuery, settingsQuery]);
  if (retry) return <FailedPage onRetry={retry} />;
  const isKnown = profile !== undefined && settings !== undefined;
  if (permission === CameraPermissionStatus.DENIED || (isKnown && !(isWallet && isEnabled))) {
    return <QrAccessCloseScreen />;
  }
  const isAllowed = isKnown && permission === CameraPermissionStatus.GRANTED;
  if (!isAllowed || !isFocused || isPaying) return <View style={styles.empty} />;
  // Behind the question the camera goes on, but nobody means to pay what it sees.
  return <Scanner pay={mustVerify ? undefined : pay} mustConfirm={mustConfirm} />;
}

interface ScannerProps {
  pay?: (code: string) => void;
  mustConfirm: boolean;
}

/** What waits for a press ends with the camera's picture: nobody sees that code any more. */
function Scanner({ pay, mustConfirm }: ScannerProps) {
  const [codeInView, setCodeInView] = useState<string>();
  const read = (code: string) => {
    if (isPaid(code)) return;
    if (mustConfirm || isTried(code)) setCodeInView(code);
    else pay?.(code);
  };
  return (
    <QrCodeScannerView
      onScan={read}
      onConfirm={pay && codeInView ? () => pay(codeInView) : undefined}
    />
  );
}

const showVerification = (showOwnCode: () => void) =>
  Popup.ask({
    title: translate('wallet.qr.camera.verify.title'),
    description: translate('wallet.qr.camera.verify.text'),
    primaryButtonText: translate('wallet.qr.camera.verify.button'),
    onPressPrimaryButton: () => {
      navigationRef.navigate('WalletVerificationSteps', {
        kycStatus: KYCStatus.PhoneNumberVerified,
        onPressNavigate: () => {
          // The page may lie beneath, opened for the code long ago: a camera would pay what it sees.
          showOwnCode();
          navigationRef.navigate('WalletQrCode', { isQrCodeScanner: false });
        },
      });
    },
    secondaryButtonText: translate('common.cancel'),
    onPressSecondaryButton: showOwnCode,
  });

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: colors['BW-white'] } });
