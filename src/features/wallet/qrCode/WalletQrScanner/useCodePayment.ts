import { qrReadEvent } from '#/features/checkout/paymentEvents';
import { currentMerchant } from '#/services/channel/merchant';
import { dropRoutes, navigationRef, openAbove } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { hasMoved, lookBefore, paymentKinds } from '../../data/moneyMove';
import { type QrPaymentBody, QRResultCodes, useQrScannerPayMutation } from '../../data/qrPayment';
import { useVeskopayCardListQuery, type VirtualCard } from '../../data/virtualCard';
import type { KYCStatus } from '../../data/walletEnums';
import { openWalletAnew } from '../../enterWallet';
import { type KnownOutcome, payments } from '../../result/payments';
import { handleQrResult, paidResult } from './qrResults';
import { allowAnotherTry, beforeFirstTry, doubtCode, noteTry, settleCode } from './triedCodes';

const pay = payments();

/** Pays a code from the wallet, and says what has become of it. The second value says whether it is at it. */
export function useCodePayment(kycStatus?: KYCStatus) {
  const { data: cards } = useVeskopayCardListQuery({ enabled: true });
  const { mutateAsync: send } = useQrScannerPayMutation();

  useOnOpen(() => allowAnotherTry());

  const show = (outcome: KnownOutcome) => {
    if (outcome.state === 'done') {
      openAbove('WalletResult', { ...paidResult, onButtonPress: () => openWallet('WalletHome') });
      return qrReadEvent(currentMerchant.read(), true);
    }
    const { failure } = outcome;
    openAbove('WalletResult', {
      type: 'error',
      ...handleQrResult(failure),
      onButtonPress: () => goOnAfter(failure.data?.code, kycStatus),
    });
  };

  return useOneAtATime((qrCode: string) =>
    behindVeil(async (isStillHere) => {
      const first = beforeFirstTry(qrCode);
      const isPaid = first && (await hasMoved(first, paymentKinds.code()));
      const before = first ?? (await lookBefore());
      // Who has left has called it off, and may pay in cash by now.
      if (!isStillHere()) return;
      noteTry(qrCode);
      await pay({
        before,
        isIt: paymentKinds.code(),
        // The service says yes without a word.
        accepts: () => true,
        send: async () => {
          if (isPaid) return { data: undefined };
          if (first && isPaid === undefined) throw new Error('It may have been paid already');
          doubtCode(qrCode, before);
          return send(paymentOf(qrCode, cards?.results?.[0]));
        },
        close: () => dropRoutes('WalletQrCode'),
        show: (outcome) => {
          settleCode(qrCode, outcome.state === 'done');
          show(outcome);
        },
      });
    }),
  );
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
