import { translate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { navigationRef } from '#/services/navigation/navigationRef';
import { forThisSession } from '#/services/session/currentSession';
import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import { insiderMasterPassAccountMatchSuccess } from '../paymentEvents';
import { NETWORK_PATIENCE } from '../data/networkMoney';
import { faultOf, MasterpassErrorCodes } from '../rules/networkFault';
import { isMasterpassNeedUpdate } from './linkState';
import { readMasterpassToken } from './masterpassToken';
import {
  askNetwork,
  MasterpassResponseCodes,
  msisdn,
  sayThatItIsClosed,
  showFault,
} from './network';

/** Asks the user whether to link the network's wallet. The code that is sent then ends the link. */
export function linkMasterpass(): void {
  insiderMasterPassAccountMatchSuccess();
  const token = readMasterpassToken();
  if (!token) return sayThatItIsClosed('sad_face');

  const phoneNumber = getItemFromStorage(StorageKeyEnum.PhoneNumber) ?? '';
  Popup.show({
    contentIcon: 'masterpass_logo',
    title: translate('checkout.masterpassTitle'),
    description: `${phoneNumber} ${translate('checkout.masterpassDescription')}`,
    buttonGrid: 'horizontal',
    primaryButtonText: translate('checkout.masterpassApplyButton'),
    onPressPrimaryButton: () => void linkOnce(() => link(token)),
    secondaryButtonText: translate('common.cancel'),
    onPressSecondaryButton: () => {
      setItemToStorage(StorageKeyEnum.MasterpassPopupShown, true);
      Popup.hide();
    },
  });
}

const linkOnce = onePressAtATime();

async function link(token: string) {
  const userId = getItemFromStorage(StorageKeyEnum.UserId);
  if (isMasterpassNeedUpdate.read() && userId) await updateUser(token, userId);
  else await linkAccount(token);
  Popup.hide();
}

async function updateUser(token: string, userId: string) {
  try {
    const answer = await answered(askNetwork('updateUser', token, msisdn(), userId));
    if (answer !== MasterpassResponseCodes.BlockedSimCard) return askForCode();
    Toast.show({ text: translate('masterpass.blockedSimCard') });
  } catch {
    Toast.show({ text: translate('BE.unExpectedError') });
  }
}

async function linkAccount(token: string) {
  try {
    await answered(askNetwork('linkAccountToMerchant', token, msisdn()));
    askForCode();
  } catch (error) {
    if (faultOf(error).code !== MasterpassErrorCodes.OtpSentBefore) return showFault(error);
    void resendMasterpassOtp(true).then((isSent) => {
      if (isSent) askForCode();
    });
  }
}

/** A silent network keeps nobody from trying again, and whoever has signed out hears nothing of it. */
const answered = <T>(answer: Promise<T>) => forThisSession(inTime(answer, NETWORK_PATIENCE));

const askForCode = () => navigationRef.navigate('CheckoutOtp', { type: 'masterpass' });

/** Sends another code, and tells whether it went out. */
export async function resendMasterpassOtp(isSilent = false): Promise<boolean> {
  const token = readMasterpassToken();
  if (!token) return false;
  try {
    await askNetwork('resendMasterpassOtp', token);
  } catch (error) {
    if (faultOf(error).code === MasterpassErrorCodes.CannotCallOtpServiceAgain) {
      Toast.show({ text: translate('masterpass.CannotCallOtpServiceAgain') });
    }
    return false;
  }
  if (!isSilent) Toast.show({ text: translate('masterpass.otpResend') });
  return true;
}
