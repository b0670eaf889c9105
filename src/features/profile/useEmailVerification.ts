import { useState } from 'react';

import { useResendEmailMutation } from '#/features/auth/data/emailConfirmation';
import { useCountdownTimer } from '#/features/auth/useCountdownTimer';
import { translate } from '#/i18n/translate';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Popup } from '#/ui/Popup/Popup';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

const DATE = StorageKeyEnum.sentEmailVerificationDate;
const TIMER = StorageKeyEnum.TimerUserInformationScreen;
const MINUTES_BETWEEN = 5;

/**
 * When the message that confirms the user's address was last sent, and how long until the next. All pages that
 * can send it share what is kept here.
 */
export function useEmailVerification() {
  const [isSentRecently, setIsSentRecently] = useState(wasSentRecently);
  const { timer, timerStarted, timerEnded, onStart, loadTimer } = useCountdownTimer();
  const { mutateAsync: send } = useResendEmailMutation();

  // The page on top may have sent a message in the meantime.
  useOnFocus(() => loadTimer(TIMER));

  return {
    isSentRecently,
    /** A message went out, and its link works no more. */
    isLinkOver: !isSentRecently && Boolean(getItemFromStorage(DATE)),
    /** "04:59", while it runs. */
    timeLeft: timerStarted && !timerEnded ? timer : undefined,
    /** Tells people what became of it, and the caller whether the message went out. */
    sendEmail: () =>
      send().then(
        () => {
          showEmailPopup();
          return true;
        },
        (error) => {
          showBackEndToast(error);
          return false;
        },
      ),
    startCountdown: () => void onStart(MINUTES_BETWEEN, TIMER),
    rememberSent: () => {
      setItemToStorage(DATE, new Date().toUTCString());
      setIsSentRecently(true);
    },
    forgetSent: () => {
      removeItemFromStorage(DATE);
      setIsSentRecently(false);
    },
  };
}

/** The link in the message works for two days. */
function wasSentRecently(): boolean {
  const sent = getItemFromStorage(DATE);
  if (!sent) return false;
  const end = new Date(sent);
  end.setDate(end.getDate() + 2);
  return end.getTime() > Date.now();
}

const showEmailPopup = () =>
  Popup.ask({
    topIcon: 'danger_circle',
    hasIconColor: false,
    title: translate('userInformation.popup.success.title'),
    description: translate('userInformation.popup.success.description'),
    primaryButtonText: translate('userInformation.popup.success.ok'),
    buttonColor: 'primary',
  });
