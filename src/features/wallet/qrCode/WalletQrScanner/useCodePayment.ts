import { qrReadEvent } from '#/features/checkout/paymentEvents';
import { currentMerchant } from '#/services/channel/merchant';
import { dropRoutes, navigationRef, openAbove } from '#/services/navigation/navigationRef';
import { isAnythingUnderWay } from '#/services/underWay';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  findPayment,
  lookBefore,
  type MoneyBefore,
  type MoneyOutcome,
  paymentKinds,
} from '../../data/moneyMove';
import { type QrPaymentBody, QRResultCodes, useQrScannerPayMutation } from '../../data/qrPayment';
import { useVeskopayCardListQuery, type VirtualCard } from '../../data/virtualCard';
import type { KYCStatus } from '../../data/walletEnums';
import { openWalletAnew } from '../../enterWallet';
import { type KnownOutcome, payments } from '../../result/payments';
import { handleQrResult, paidResult } from './qrResults';
import { allowAnotherTry, codesInDoubt, doubtCode, noteTry, settleCode } from './triedCodes';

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
      const earlier = await findEarlierTry(qrCode);
      const before = earlier?.before ?? (await lookBefore());
      // Who has left has called it off, and may pay in cash by now.
      if (!isStillHere()) return;
      noteTry(qrCode);
      let endWaiting = () => {};
      const isInDoubt = new Promise<void>((resolve) => (endWaiting = resolve));
      const payment = pay({
        earlierOutcome: earlier?.outcome,
        before,
        isIt: paymentKinds.code(),
        // The service says yes without a word.
        accepts: () => true,
        send: () => {
          doubtCode(qrCode, before);
          return send(paymentOf(qrCode, cards?.results?.[0]));
        },
        close: () => {
          dropRoutes('WalletQrCode');
          endWaiting();
        },
        show: (outcome) => {
          settleCode(qrCode, outcome.state === 'done');
          show(outcome);
        },
      });
      // What became of it may take long to find out. The wallet's tab has its camera again by then.
      await Promise.race([payment, isInDoubt]);
    }),
  );
}

/** An earlier try that may have paid the code. All codes in doubt are settled, before another payment could pass for theirs. */
async function findEarlierTry(qrCode: string) {
  const tries = await Promise.all(
    codesInDoubt().map(async (one) => ({ ...one, outcome: await outcomeSince(one.before) })),
  );
  for (const { code, outcome } of tries) {
    if (outcome?.state !== 'unknown') settleCode(code, outcome !== undefined);
  }
  return tries.find(({ code, outcome }) => code === qrCode && outcome);
}

/** Nothing where it is certain that nothing was paid. While a payment is under way, it may be this one. */
async function outcomeSince(before: MoneyBefore): Promise<MoneyOutcome | undefined> {
  const finding = await findPayment(before, paymentKinds.code());
  if (finding === 'not found' && !isAnythingUnderWay()) return undefined;
  return finding === 'found' ? { state: 'done', data: undefined } : { state: 'unknown' };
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
