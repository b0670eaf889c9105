import { insiderSetPushOptin } from '#/analytics/insider';
import { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { getBooleanItemFromStorage, removeItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { useUpdateUserPermissionsMutation } from './data/profile';

/**
 * Tells the back end what a guest has answered at the first start about push messages. Who hasn't been asked keeps
 * what the account says; a new account says no.
 */
export function usePushPermissionSync() {
  const { mutateAsync: update } = useUpdateUserPermissionsMutation();

  const sync = async (isNewUser: boolean) => {
    const answer = getBooleanItemFromStorage(StorageKeyEnum.NotificationPermission);
    if (answer !== null || isNewUser) {
      await update({
        permissionType: PermissionTypeEnum.PUSH_NOTIFICATION,
        permissionValue: answer ? PermissionValueEnum.PERMITTED : PermissionValueEnum.NOT_PERMITTED,
      });
    }
    insiderSetPushOptin(answer ?? false);
    removeItemFromStorage(StorageKeyEnum.NotificationPermission);
  };

  /** Nobody waits for it. What has failed stays stored. */
  return (isNewUser: boolean): void => void sync(isNewUser).catch(() => undefined);
}
