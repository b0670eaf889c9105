import { translate } from '#/i18n/translate';
import { fetchAnswer, readAnswer } from '#/services/http/answerQuery';
import { followLink } from '#/services/navigation/followLink';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { type OpenedNotification, openedNotification } from '../../data/walletNotifications';
import { walletNotificationClickEvent } from '../notificationEvents';

/** Asks for the link of a message, and follows it unless people have gone on meanwhile. */
export async function openNotification(id: string): Promise<void> {
  const query = openedNotification(id);
  const known = readAnswer(query);
  const asked = fetchAnswer(query).catch(() => undefined);
  // One that was opened before opens at once, and is asked for anew behind it.
  if (known) return followLinkOf(known);
  await behindVeil(async (isStillHere) => {
    const message = await asked;
    if (!isStillHere()) return;
    if (message) followLinkOf(message);
    else Toast.show({ text: translate('BE.unExpectedError') });
  });
}

function followLinkOf({ title, deepLink }: OpenedNotification) {
  if (!deepLink) return;
  walletNotificationClickEvent(title);
  followLink(deepLink);
}
