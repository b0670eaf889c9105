import { fullstoryErrorLog } from '#/analytics/fullstory';
import { translate } from '#/i18n/translate';
import { masterpassManager } from '#/platform/masterpass';
import type { MasterpassError, MasterpassManager } from '#/platform/masterpass.types';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import type { IconName } from '#/ui/Icon/icons';
import { Toast } from '#/ui/Toast/Toast';

export const MasterpassErrorCodes = {
  AccountNotLinked: 'ACCOUNT_NOT_LINKED_TO_MERCHANT',
  OtpSentBefore: 'ERROR_CALLED_OTP_SERVICE_ONE_MORE_TIME_BEFORE_TIMEOUT_EXPIRED',
  CannotCallOtpServiceAgain: 'ERR_YOU_CAN_NOT_CALL_OTP_SERVICE_ONE_MORE_TIME',
  UserNotFound: 'USER_NOT_FOUND',
  Eunspecified: 'EUNSPECIFIED',
  AccountNotFound: 'ACCOUNT_NOT_FOUND',
} as const;

export const MasterpassResponseCodes = {
  Success: '0000',
  RequiredOtp: '5001',
  Required3D: '5010',
  BlockedSimCard: '6010',
} as const;

/** Runs one operation of the network's SDK, and writes its failure down. */
export async function askNetwork<Name extends keyof MasterpassManager>(
  operation: Name,
  ...given: Parameters<MasterpassManager[Name]>
): Promise<Awaited<ReturnType<MasterpassManager[Name]>>> {
  try {
    const sdk = masterpassManager();
    if (!sdk) throw new Error('There is no SDK');
    const run = sdk[operation] as (...values: unknown[]) => ReturnType<MasterpassManager[Name]>;
    return await run(...given);
  } catch (error) {
    const { code, message } = faultOf(error);
    fullstoryErrorLog(`Masterpass.${operation} error: ${JSON.stringify({ code, message })}`);
    throw error;
  }
}

export const faultOf = (error: unknown): MasterpassError =>
  typeof error === 'object' && error !== null ? error : {};

/** Users are known to the network by their telephone number. */
export const msisdn = (): string => `90${getItemFromStorage(StorageKeyEnum.PhoneNumber) ?? ''}`;

/** The network's own words. */
export const showFault = (error: unknown): void =>
  Toast.show({ text: faultOf(error).message || translate('masterpass.unknownError') });

export const sayThatItIsClosed = (icon?: IconName): void =>
  Toast.show({ text: translate('masterpass.tokenError'), icon });
