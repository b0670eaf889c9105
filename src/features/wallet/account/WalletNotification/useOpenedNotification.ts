import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { translate } from '#/i18n/translate';
import { followLink } from '#/services/navigation/followLink';
import { queryClient } from '#/services/query/queryClient';
import { useVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import {
  type OpenedNotification,
  useWalletNotificationGetQuery,
} from '../../data/walletNotifications';
import { walletKeyFactory } from '../../data/walletKeyFactory';
import { walletNotificationClickEvent } from '../notificationEvents';

/** Gives what opens a message: it is asked for its link, which is followed once. */
export function useOpenedNotification(): (id: string) => void {
  const isInFront = useIsFocused();
  const [openedId, setOpenedId] = useState('');
  /** An object of its own for each tap, without the message if that could not be read. */
  const [opened, setOpened] = useState<{ message?: OpenedNotification }>();
  const { data: message, isError, isLoading } = useWalletNotificationGetQuery(openedId);
  useVeil(isLoading);

  // The id goes with the answer, and with the page: whoever has left meanwhile is not led elsewhere, and a
  // message can always be tapped again.
  if (openedId !== '' && (message || isError || !isInFront)) {
    setOpenedId('');
    if (isInFront) setOpened({ message });
  }

  useEffect(() => {
    if (!opened) return;
    const { message } = opened;
    if (!message) Toast.show({ text: translate('BE.unExpectedError') });
    if (!message?.deepLink) return;
    walletNotificationClickEvent(message.title);
    followLink(message.deepLink);
  }, [opened]);

  return (id) => {
    setOpenedId(id);
    // One that was opened before opens at once, and is asked for anew behind it.
    void queryClient.refetchQueries({ queryKey: walletKeyFactory.notificationGet(id) });
  };
}
