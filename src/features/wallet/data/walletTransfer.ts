import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { CountryCode } from './walletEnums';
import { walletKeyFactory } from './walletKeyFactory';

/** Who has the wallet that belongs to a telephone number. */
export interface PersonalWallet {
  exist?: boolean;
  firstName?: string;
  lastName?: string;
  walletNumber?: string;
}

export const useCheckPersonalWalletQuery = (phone?: string, enabled = true) =>
  useFetchByQuery<PersonalWallet | null>({
    queryKey: walletKeyFactory.checkPersonalWallet(phone),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.checkPersonalWallet,
    params: { ...splitPhone(phone), currencyCode: 'TRY' },
    enabled,
  });

const NATIONAL_LENGTH = 10;

/**
 * The country and the national part of a number in any writing. A leading "0" belongs to a national number;
 * every other digit in front names the country, or money would go to a stranger at home.
 */
export function splitPhone(phone = '') {
  const digits = phone.replace(/\D/g, '');
  const country = digits.slice(0, -NATIONAL_LENGTH);
  return {
    phoneCountryNumber: country === '' || country === '0' ? CountryCode.TRY : country,
    phoneNumber: digits.slice(-NATIONAL_LENGTH),
  };
}

export interface WalletTransferBody {
  /** In lira. A link that asks for money gives it as text. */
  amount: number | string;
  senderWalletNumber?: string;
  receiverWalletNumber?: string;
  currencyCode: 'TRY';
}

/** Sends money to another user's wallet. A refusal gives its reason in `data.message` and `error.message`. */
export const useWalletIntraMoneyMutation = (callbacks?: WalletCallbacks<WalletTransferAnswer>) =>
  useWalletCall<WalletTransferAnswer, WalletTransferBody>({
    ...callbacks,
    path: PaymentEndpointEnum.personalTransfer,
    mutationKey: walletKeyFactory.walletIntraMoney(),
  });

export type WalletTransferAnswer = { message?: string } | null;
