import {
  PaymentEndpointEnum,
  QrCodeEndpointEnum,
  RequestMethodEnum,
} from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';

/** What the user shows at the till. */
export interface GeneratedQrCode {
  /** The content of the picture. */
  qrData?: string;
  /** For a till that cannot scan. */
  code?: string;
  /** How long it is valid, from the answer on. */
  ttlAsSecond?: number;
}

export const useGenerateQrCodeQuery = ({
  isForce,
  userId,
  enabled,
}: {
  isForce: boolean;
  userId: string | undefined;
  enabled: boolean;
}) =>
  useFetchByQuery<GeneratedQrCode>({
    queryKey: walletKeyFactory.generateQrCode(),
    method: RequestMethodEnum.POST,
    path: QrCodeEndpointEnum.generateQrCode,
    params: { isForce, userId },
    enabled,
  });

/** The reasons of a refused payment that the app knows, in the answer's `data.code`. */
export const QRResultCodes = {
  /** The account's level does not allow it. */
  KYC_LIMIT: '310',
  /** The balance does not cover it. */
  LIMIT_CHECK: '311',
} as const;

export interface QrPaymentBody {
  cardId?: string;
  cardHolderFirstName?: string;
  cardHolderLastName?: string;
  /** The text that the camera read. */
  qrCode: string;
}

/** Pays a till's code from the wallet. */
export const useQrScannerPayMutation = (callbacks?: WalletCallbacks<unknown>) =>
  useWalletCall<unknown, QrPaymentBody>({
    ...callbacks,
    path: PaymentEndpointEnum.payByTrQr,
    mutationKey: walletKeyFactory.scannerQrCode(),
  });
