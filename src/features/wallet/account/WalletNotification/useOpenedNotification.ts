import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { followLink } from '#/services/navigation/followLink';
import { queryClient } from '#/services/query/queryClient';
import { useVeil } from '#/ui/Loading/veil';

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
  /** An object of its own for each tap. */
  const [opened, setOpened] = useState<{ message: OpenedNotification }>();
  const { data: message, isError, isLoading } = useWalletNotificationGetQuery(openedId);
  useVeil(isLoading);

  // The id goes with the answer, and with the page: whoever has left meanwhile is not led elsewhere, and a
  // message can always be tapped again.
  if (openedId !== '' && (message || isError || !isInFront)) {
    setOpenedId('');
    if (message && isInFront) setOpened({ message });
  }

  useEffect(() => {
    if (!opened?.message.deepLink) return;
    walletNotificationClickEvent(opened.message.title);
    followLink(opened.message.deepLink);
  }, [opened]);

  return (id) => {
    setOpenedId(id);
    // One that was opened before opens at once, and is asked for anew behind it.
    void queryClient.refetchQueries({ queryKey: walletKeyFactory.notificationGet(id) });
  };
}
