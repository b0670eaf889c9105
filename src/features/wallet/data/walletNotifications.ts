import { withQuery } from '#/services/endpoints/apiPath';
import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';

export interface WalletNotificationEntry {
  id: string;
  title: string;
  description?: string;
  createdAt?: string;
  isViewed?: boolean;
}

export const notificationList = answerQuery<WalletNotificationEntry[]>({
  needs: ['id', 'title'],
  queryKey: walletKeyFactory.notificationList(),
  path: PaymentEndpointEnum.notificationList,
});

export const useWalletNotificationListQuery = () => useFetchByQuery(notificationList);

const unviewedCount = answerQuery<{ result: number }>({
  queryKey: walletKeyFactory.notificationUnviwedCount(),
  path: PaymentEndpointEnum.notificationUnviwedCount,
});

export const useWalletNotificationUnviwedCountQuery = () => useFetchByQuery(unviewedCount);

export interface OpenedNotification {
  id?: string;
  title?: string;
  /** Where it leads in the app. */
  deepLink?: string;
}

/** Opens one message, which counts as viewed from then on. */
export const openedNotification = (id: string) =>
  answerQuery<OpenedNotification>({
    queryKey: walletKeyFactory.notificationGet(id),
    path: withQuery(PaymentEndpointEnum.notificationGet, { id }),
  });

/** Nothing is sent while the id is empty. */
export const useWalletNotificationGetQuery = (id: string) =>
  useFetchByQuery({ ...openedNotification(id), enabled: id !== '' });

export const useWalletNotificationDelete = (callbacks?: WalletCallbacks<unknown>) =>
  useWalletCall<unknown, { ids: string[] }>({
    ...callbacks,
    method: RequestMethodEnum.DELETE,
    path: PaymentEndpointEnum.notificationDelete,
    mutationKey: walletKeyFactory.notificationDelete(),
  });
