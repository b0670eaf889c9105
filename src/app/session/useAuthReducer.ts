import { useReducer } from 'react';

import type { AuthSession } from '#/services/session/auth.context';
import { getBooleanItemFromStorage, getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { authReducer } from './authReducer';

/** The session, which begins as the device has kept it. */
export const useAuthReducer = () => useReducer(authReducer, undefined, storedSession);

const storedSession = (): AuthSession => ({
  token: getItemFromStorage(StorageKeyEnum.Token) ?? undefined,
  refreshToken: getItemFromStorage(StorageKeyEnum.RefreshToken) ?? undefined,
  phoneNumber: getItemFromStorage(StorageKeyEnum.PhoneNumber) ?? undefined,
  isLoggedIn: getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) ?? false,
});
