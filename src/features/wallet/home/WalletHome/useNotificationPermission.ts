import { useEffect, useState } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { isPushPermitted } from '#/platform/pushPermission';

/** Whether the phone shows the app's notifications. It looks again when the app comes back, and never asks. */
export function useNotificationPermission() {
  const [notificationPermission, setNotificationPermission] = useState(false);

  const requestNotificationPermission = async () =>
    setNotificationPermission(await isPushPermitted());

  useEffect(() => {
    const look = () => void isPushPermitted().then(setNotificationPermission);
    look();
    return onReturnToApp(look);
  }, []);

  return { notificationPermission, requestNotificationPermission };
}
