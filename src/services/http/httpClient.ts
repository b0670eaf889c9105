import axios from 'axios';
import { Platform } from 'react-native';

import { setCrashTag } from '#/platform/crashReports';
import { appVersion } from '#/platform/device';
import { setDefaultEventParameters } from '#/platform/eventAnalytics';
import { setRecordedUserVariables } from '#/platform/sessionRecording';
import { newUuid } from '#/platform/uuid';
import { AuthEndpointEnum, type RequestMethod } from '#/services/endpoints/endpoints';
import { env } from '#/services/env';
import { forThisSession, markSession } from '#/services/session/currentSession';
import { isTokenRenewed } from '#/services/session/refusedToken';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { isUnauthorised, namesReason } from './answer';
import type { ApiResponse } from './apiResponse';
import { httpRequestInterceptor } from './interceptors';

interface ApiRequest {
  method: RequestMethod;
  url: string;
  params?: unknown;
  data?: unknown;
  /** Gives the request up when nobody waits for its answer any more. */
  signal?: AbortSignal;
}

const DEVICE_TYPES: Record<string, number> = { android: 0, ios: 1 };

/** One id for all that happens until the app's code starts again; every service learns it first. */
function startSession(): string {
  const sessionId = newUuid();
  setItemToStorage(StorageKeyEnum.SessionId, sessionId);
  setCrashTag('sessionId', sessionId);
  setRecordedUserVariables({ sessionId });
  setDefaultEventParameters({ sessionId });
  return sessionId;
}

const sessionId = startSession();

export const httpClient = axios.create({
  baseURL: env.BASE_URL,
  timeout: 30000,
  headers: {
    'Content-Type': 'application/json;charset=utf-8',
    'Access-Control-Allow-Origin': '*',
    'tenant-id': env.TENANT_ID,
    'device-type': DEVICE_TYPES[Platform.OS] ?? 2,
    'session-id': sessionId,
    'app-version': appVersion(),
    language: 'tr-TR',
  },
  // Without any body the library would leave out the Content-Type, which strict servers refuse.
  transformRequest: [axios.defaults.transformRequest ?? [], (body: unknown) => body ?? null].flat(),
});

httpRequestInterceptor(httpClient);

/**
 * Sends one request and gives the answer's body. Where only the token had ended, nothing was done: the request goes out
 * again with the next one.
 */
export function send<T>(request: ApiRequest): Promise<ApiResponse<T>> {
  const isSameSession = markSession();
  const call = () => httpClient.request<T, ApiResponse<T>>(request);
  const answer = call().catch(async (error) => {
    const isOver = isUnauthorised(error) && !isAnswerItself(request.url, error);
    if (!isOver || !(await isTokenRenewed(isSameSession))) throw error;
    return call();
  });
  return forThisSession(answer);
}

/** Where a 401 doesn't mean that the token has ended, or where no next one could help. */
const isAnswerItself = (url: string, error: unknown) =>
  TOKEN_CALLS.includes(url) || (SIGN_IN_CALLS.includes(url) && namesReason(error));

const TOKEN_CALLS: string[] = [
  AuthEndpointEnum.publicToken,
  AuthEndpointEnum.refreshToken,
  AuthEndpointEnum.logout,
];

/** They also answer so for reasons of their own: a wrong code, an account that nobody knows. */
const SIGN_IN_CALLS: string[] = [
  AuthEndpointEnum.generateOTP,
  AuthEndpointEnum.validateOTP,
  AuthEndpointEnum.saveProfile,
  AuthEndpointEnum.checkExternalLogin,
];
