import { hasText, translate } from '#/i18n/translate';

import { QRResultCodes } from '../../data/qrPayment';
import type { WalletFailure } from '../../data/walletCall';

const buttons: Record<string, { resultTitle: string; buttonText: string }> = {
  [QRResultCodes.KYC_LIMIT]: {
    resultTitle: translate('wallet.qrcode.result.kycLimit'),
    buttonText: translate('wallet.qrcode.result.kycLimitButton'),
  },
  [QRResultCodes.LIMIT_CHECK]: {
    resultTitle: translate('wallet.qrcode.result.limitCheck'),
    buttonText: translate('wallet.qrcode.result.limitCheckButton'),
  },
};

const tryAgain = {
  resultTitle: translate('wallet.qrcode.result.cancelTitle'),
  buttonText: translate('wallet.qrcode.result.tryAgain'),
};

/** What people read when nothing was paid. */
export function handleQrResult({ data }: WalletFailure = {}) {
  const { code, message } = data ?? {};
  const text = message || 'wallet.qrcode.result.cancelDescription';
  return {
    title: translate('wallet.qrcode.result.cancelTitle'),
    icon: 'danger_circle',
    resultText: hasText(text) ? translate(text) : text,
    // The service's codes are texts: a number is none of them.
    ...((typeof code === 'string' && buttons[code]) || tryAgain),
  } as const;
}

export const paidResult = {
  type: 'success',
  icon: 'check_round',
  title: translate('wallet.qrcode.checkout.success'),
  resultTitle: translate('wallet.qrcode.checkout.money'),
  resultText: translate('wallet.qrcode.scanner.result'),
  buttonText: translate('wallet.qrcode.scanner.button'),
} as const;
