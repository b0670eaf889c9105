import { fullstoryErrorLog } from '#/analytics/fullstory';
import { translate } from '#/i18n/translate';
import { masterpassManager } from '#/platform/masterpass';
import type { MasterpassManager } from '#/platform/masterpass.types';
import { forThisSession } from '#/services/session/currentSession';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import type { IconName } from '#/ui/Icon/icons';
import { Toast } from '#/ui/Toast/Toast';

import { faultOf, isNetworkRefusal } from '../rules/networkFault';

export const MasterpassResponseCodes = {
  Success: '0000',
  RequiredOtp: '5001',
  Required3D: '5010',
  BlockedSimCard: '6010',
} as const;

type AnswerTo<Name extends keyof MasterpassManager> = Awaited<ReturnType<MasterpassManager[Name]>>;

/** Runs one operation of the network's SDK, and writes its failure down. */
export async function askNetwork<Name extends keyof MasterpassManager>(
  operation: Name,
  ...given: Parameters<MasterpassManager[Name]>
): Promise<AnswerTo<Name>> {
  try {
    const sdk = masterpassManager();
    if (!sdk) throw new Error('There is no SDK');
    const run = sdk[operation] as (...values: unknown[]) => Promise<AnswerTo<Name>>;
    return await forThisSession(run(...given));
  } catch (error) {
    const { code, message } = faultOf(error);
    fullstoryErrorLog(`Masterpass.${operation} error: ${JSON.stringify({ code, message })}`);
    throw error;
  }
}

/** Users are known to the network by their telephone number. */
export const msisdn = (): string => `90${getItemFromStorage(StorageKeyEnum.PhoneNumber) ?? ''}`;

/** The network's own words, where it has said something. */
export const showFault = (error: unknown): void =>
  Toast.show({
    text:
      (isNetworkRefusal(error) && faultOf(error).message) || translate('masterpass.unknownError'),
  });

export const sayThatItIsClosed = (icon?: IconName): void =>
  Toast.show({ text: translate('masterpass.tokenError'), icon });
