import { useEffect } from 'react';

import { refreshBalances } from '../../data/walletList';
import { qrReadEvent } from '#/features/checkout/paymentEvents';
import { currentMerchant } from '#/services/channel/merchant';
import { toKurus } from '#/services/format/money';
import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { type QrPaymentBody, QRResultCodes, useQrScannerPayMutation } from '../../data/qrPayment';
import { useVeskopayCardListQuery, type VirtualCard } from '../../data/virtualCard';
import { hasNoAnswer, mayStillRun, type WalletFailure, walletFailure } from '../../data/walletCall';
import { type KYCStatus, WalletType } from '../../data/walletEnums';
import { findWallet, useWalletsInfoMutation } from '../../data/walletsInfo';
import { openWalletAnew } from '../../enterWallet';
import type { WalletRoutes } from '../../routes';
import { showUnknownResult } from '../../result/showUnknownResult';
import { handleQrResult, paidResult } from './qrResults';

/** Whoever goes back while a payment is on its way can open the scanner again, but not pay a second time. */
const payOnce = oneAtATime();

/**
 * The code that was paid last, or may have been. The phone's back key leads from the result to the camera, which still
 * has the code in view: that alone pays nothing.
 */
let settledCode: string | undefined;
let isPaying = false;

type Outcome =
  { state: 'paid' } | { state: 'unknown' } | { state: 'refused'; failure?: WalletFailure };

/** Pays a code from the wallet, and says what has become of it. The second value says whether it is at it. */
export function useCodePayment(kycStatus?: KYCStatus) {
  const { data: cards } = useVeskopayCardListQuery({ enabled: true });
  const { mutateAsync: pay } = useQrScannerPayMutation({});
  const { mutateAsync: askForWallets } = useWalletsInfoMutation();

  useEffect(() => {
    if (!isPaying) settledCode = undefined;
  }, []);

  const readBalance = () =>
    askForWallets({}).then(
      ({ data }) => findWallet(data, WalletType.Wallet)?.totalBalance,
      () => undefined,
    );

  /** Without an answer, the balance tells whether the money has gone. */
  const send = async (qrCode: string): Promise<Outcome> => {
    const [card] = cards?.results ?? [];
    const before = await readBalance();
    try {
      await pay(paymentOf(qrCode, card));
      return { state: 'paid' };
    } catch (error) {
      if (!hasNoAnswer(error)) return { state: 'refused', failure: walletFailure(error) };
      const after = await readBalance();
      if (before === undefined || after === undefined) return { state: 'unknown' };
      if (toKurus(after) < toKurus(before)) return { state: 'paid' };
      return { state: mayStillRun(error) ? 'unknown' : 'refused' };
    }
  };

  const show = (result: WalletRoutes['WalletResult'] & { title: string }, goOn: () => void) =>
    navigationRef.navigate('WalletResult', {
      ...result,
      onButtonPress: () => {
        settledCode = undefined;
        goOn();
      },
    });

  const payCode = async (qrCode: string) => {
    const outcome = await send(qrCode);
    refreshBalances();
    if (outcome.state === 'paid') {
      show(paidResult, () => openWallet('WalletHome'));
      return qrReadEvent(currentMerchant.read(), true);
    }
    if (outcome.state === 'unknown') return showUnknownResult();
    const { failure } = outcome;
    if (failure) settledCode = undefined;
    show({ type: 'error', ...handleQrResult(failure) }, () =>
      goOnAfter(failure?.data?.code, kycStatus),
    );
  };

  return useOneAtATime((qrCode: string) => {
    if (qrCode === settledCode) return undefined;
    return payOnce(async () => {
      settledCode = qrCode;
      isPaying = true;
      await behindVeil(() => payCode(qrCode)).finally(() => {
        isPaying = false;
      });
    });
  });
}

function paymentOf(qrCode: string, card?: VirtualCard): QrPaymentBody {
  const holder = card?.walletInfo?.userKycInfo;
  return {
    cardId: card?.jsonConfig.cardNo,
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
  openWallet('WalletPayWithQr');
}
