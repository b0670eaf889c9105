import { useEffect, useEffectEvent } from 'react';

import { useUpdateUserPermissionsMutation } from '#/features/auth/data/profile';
import { onReturnToApp } from '#/platform/appActivity';
import { isPushPermitted } from '#/platform/pushPermission';
import { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { logger } from '#/services/logger/logger';
import { useAuthContext } from '#/services/session/auth.context';
import { getBooleanItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY } from '#/services/storage/storageKeys';

/** Keeps what the back end knows of a user's push permission in line with the phone. */
export function useNotificationPermissionForUser(): void {
  const { isLoggedIn } = useAuthContext();
  const { mutateAsync: updatePermission } = useUpdateUserPermissionsMutation();

  const send = (permissionValue: PermissionValueEnum) =>
    updatePermission({ permissionType: PermissionTypeEnum.PUSH_NOTIFICATION, permissionValue });

  const sync = useEffectEvent(async () => {
    if (!isLoggedIn) return;
    if (!(await isPushPermitted())) {
      await send(PermissionValueEnum.NOT_PERMITTED);
    } else if (getBooleanItemFromStorage(NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY)) {
      await send(PermissionValueEnum.PERMITTED);
      setItemToStorage(NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY, false);
    }
  });

  useEffect(() => {
    // A failed update goes out again at the next return.
    const run = () => void sync().catch((error) => logger.error('Permission sync', String(error)));
    run();
    return onReturnToApp(run);
  }, []);
}
