import { useState } from 'react';
import { Platform } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { copyToClipboard } from '#/platform/clipboard';
import { Popup } from '#/ui/Popup/Popup';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { WalletType } from '../../data/walletEnums';
import { useOpeningWallet } from '../../useOpeningWallet';
import { addMoneyInformationViewEvent, itemCopiedEvent } from '../fundingEvents';
import { type BankFieldTypes, WalletBankDetailView } from './WalletBankDetailView';

/** What people have to enter at their own bank to send money to their wallet. */
export function WalletBankDetailScreen() {
  const t = useTranslate();
  const { params } = useScreen<'WalletBankDetail'>();
  const { bankDetail } = params;
  const { wallet, isError, ask } = useOpeningWallet(WalletType.Wallet);
  const [copied, setCopied] = useState<string>();

  useOnOpen(() => {
    addMoneyInformationViewEvent({ page: 'WalletBankDetail', bankName: bankDetail.bankName });
    Popup.ask({
      topIcon: 'danger_circle',
      title: t('wallet.bankDetail.warningTitle'),
      description: t('wallet.bankDetail.warningDescription'),
      primaryButtonText: t('common.approve'),
    });
  });

  const copy = (text: string, copiedItem: BankFieldTypes) => {
    void copyToClipboard(text);
    setCopied(text);
    // Android says so itself.
    if (Platform.OS === 'ios') {
      Toast.show({ text: t('wallet.bankDetail.copied'), icon: 'check_circle' });
    }
    itemCopiedEvent({ copiedItem });
  };

  const explainLimit = () =>
    Popup.ask({
      title: t('wallet.bankDetail.topUpLimitInfoTitle'),
      description: t('wallet.bankDetail.topUpLimitInfoDescription'),
      primaryButtonText: t('wallet.bankDetail.topUpLimitInfoButton'),
    });

  // Money that is sent without the wallet's number finds no wallet.
  if (isError && !wallet) return <FailedPage onRetry={ask} />;
  return (
    <WalletBankDetailView
      bankDetail={bankDetail}
      walletNumber={wallet?.number ?? ''}
      topUpLimit={wallet?.transactionLimits?.topUpCreditLimit ?? 0}
      copied={copied}
      onCopy={copy}
      onPressLimit={explainLimit}
    />
  );
}
