import { useMutation } from '@tanstack/react-query';

import { deviceUniqueId } from '#/platform/device';
import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { send } from '#/services/http/httpClient';
import {
  getBooleanItemFromStorage,
  getItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

export interface AuthTokens {
  token: string;
  refreshToken: string;
}

// What these calls send is read when they go out: the stored pair changes with each renewal.

const isLoggedIn = () => getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) === true;

/** Asks for a guest's token. */
export const usePublicTokenMutation = () =>
  useMutation({
    mutationFn: async () => {
      const body = await send<Pick<AuthTokens, 'token'>>({
        method: RequestMethodEnum.POST,
        url: AuthEndpointEnum.publicToken,
        data: { deviceUniqueId: deviceUniqueId() },
      });
      requireText(body.data?.token);
      if (!isLoggedIn()) {
        setItemToStorage(StorageKeyEnum.Token, body.data.token);
      }
      return body;
    },
  });

/** Renews the pair of a signed-in user. */
export const useRefreshTokenMutation = () =>
  useMutation({
    mutationFn: async (variables: { firebaseToken: string }) => {
      const body = await send<AuthTokens>({
        method: RequestMethodEnum.POST,
        url: AuthEndpointEnum.refreshToken,
        data: {
          token: getItemFromStorage(StorageKeyEnum.RefreshToken),
          deviceUniqueId: deviceUniqueId(),
          ...variables,
        },
      });
      requireText(body.data?.token);
      requireText(body.data?.refreshToken);
      if (isLoggedIn()) {
        setItemToStorage(StorageKeyEnum.Token, body.data.token);
        setItemToStorage(StorageKeyEnum.RefreshToken, body.data.refreshToken);
      }
      return body;
    },
  });

/** An answer without its token would take the place of a good one. It counts as a failure instead. */
function requireText(token: unknown) {
  if (typeof token !== 'string' || token === '') throw new Error('The answer holds no token');
}

/** Ends the session at the back end. A plain call: nobody watches its state. */
export const logoutMutation = (signal?: AbortSignal) =>
  send({ method: RequestMethodEnum.POST, url: AuthEndpointEnum.logout, data: {}, signal });
