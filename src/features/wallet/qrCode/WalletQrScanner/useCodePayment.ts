import { useEffect } from 'react';

import { qrReadEvent } from '#/features/checkout/paymentEvents';
import { currentMerchant } from '#/services/channel/merchant';
import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { lookBefore, type MoneyOutcome, moveMoney } from '../../data/moneyMove';
import { type QrPaymentBody, QRResultCodes, useQrScannerPayMutation } from '../../data/qrPayment';
import { useVeskopayCardListQuery, type VirtualCard } from '../../data/virtualCard';
import type { KYCStatus } from '../../data/walletEnums';
import { lastKnownWallet, refreshBalances } from '../../data/walletList';
import { openWalletAnew } from '../../enterWallet';
import { showUnknownResult } from '../../result/showUnknownResult';
import { handleQrResult, paidResult } from './qrResults';
import { allowAnotherTry, isIgnored, outcomeSince, rememberOutcome } from './triedCodes';

/** Whoever goes back while a payment is on its way can open the scanner again, but not pay a second time. */
const payOnce = oneAtATime();

/** Pays a code from the wallet, and says what has become of it. The second value says whether it is at it. */
export function useCodePayment(kycStatus?: KYCStatus) {
  const { data: cards } = useVeskopayCardListQuery({ enabled: true });
  const { mutateAsync: pay } = useQrScannerPayMutation({});

  useEffect(() => allowAnotherTry(), []);

  const show = (outcome: MoneyOutcome) => {
    if (outcome.state === 'unknown') return showUnknownResult();
    if (outcome.state === 'done') {
      navigationRef.navigate('WalletResult', {
        ...paidResult,
        onButtonPress: () => openWallet('WalletHome'),
      });
      return qrReadEvent(currentMerchant.read(), true);
    }
    const { failure } = outcome;
    navigationRef.navigate('WalletResult', {
      type: 'error',
      ...handleQrResult(failure),
      onButtonPress: () => goOnAfter(failure.data?.code, kycStatus),
    });
  };

  return useOneAtATime(async (qrCode: string) => {
    if (isIgnored(qrCode)) return;
    await behindVeil(async (isStillHere) => {
      const before = await lookBefore();
      // Who has left has called it off, and may pay in cash by now.
      if (!isStillHere()) return;
      await payOnce(async () => {
        // Without a connection the last answer has to do, or nobody could ever tell whether the code was paid.
        const known = before ?? lastKnownWallet();
        const send = () => pay(paymentOf(qrCode, cards?.results?.[0]));
        const outcome = outcomeSince(qrCode, before) ?? (await moveMoney({ send, before }));
        if (!outcome) return;
        refreshBalances();
        rememberOutcome(qrCode, outcome, known);
        show(outcome);
      });
    });
  });
}

function paymentOf(qrCode: string, card?: VirtualCard): QrPaymentBody {
  const holder = card?.walletInfo?.userKycInfo;
  return {
    cardId: card?.jsonConfig?.cardNo,
    cardHolderFirstName: holder?.firstName,
    cardHolderLastName: holder?.lastName,
    qrCode,
  };
}

/** Leaves no camera beneath: it may still have the code in view when people come back to it. */
function openWallet(screen: 'WalletHome' | 'WalletPayWithQr'): void {
  navigationRef.navigate('WalletMainTab', { screen });
  dropRoutes('WalletQrCode', 'WalletResult');
}

function goOnAfter(code: string | undefined, kycStatus?: KYCStatus): void {
  if (code === QRResultCodes.KYC_LIMIT) {
    return navigationRef.navigate('WalletVerificationSteps', { kycStatus });
  }
  if (code === QRResultCodes.LIMIT_CHECK) return openWalletAnew();
  allowAnotherTry();
  openWallet('WalletPayWithQr');
}
