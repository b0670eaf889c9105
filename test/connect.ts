import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { attempt } from '#/platform/attempt';
import { deviceUniqueId } from '#/platform/device';
import { httpClient } from '#/services/http/httpClient';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { type Backend, createBackend } from '../backend/createBackend';
import type { WorldOptions } from '../backend/world';

const ORIGIN = 'http://backend.test';

/** A request as it went out, for tests that look at the wire. */
export interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body: unknown;
}

export interface ConnectedBackend extends Backend {
  sent: SentRequest[];
}

/** A back end of its own for one test, to which all the app's requests go without a port between. */
export function connectBackend(options?: WorldOptions): ConnectedBackend {
  const backend = Object.assign(createBackend(options), { sent: [] as SentRequest[] });
  httpClient.defaults.adapter = (request) => deliver(backend, request);
  return backend;
}

/** The same, with somebody signed in; "1" is Deniz, who has a wallet and saved addresses. */
export function connectAsUser(userId = '1', options?: WorldOptions): ConnectedBackend {
  const backend = connectBackend(options);
  signInAs(backend, userId);
  return backend;
}

/** Hands the phone to somebody else, for tests with several people. */
export function signInAs({ world }: Backend, userId: string): void {
  const pair = world.sessions.openUser(userId, deviceUniqueId());
  setItemToStorage(StorageKeyEnum.Token, pair.token);
  setItemToStorage(StorageKeyEnum.RefreshToken, pair.refreshToken);
  setItemToStorage(StorageKeyEnum.IsLoggedIn, true);
}

/** The same for a guest with a public token. */
export function connectAsGuest(options?: WorldOptions): ConnectedBackend {
  const backend = connectBackend(options);
  setItemToStorage(StorageKeyEnum.Token, backend.world.sessions.openGuest(deviceUniqueId()));
  return backend;
}

/** The back end does only now what it was asked first on a path, after a connection that has broken long since. */
export async function arriveLate({ sent, handle }: ConnectedBackend, path: string): Promise<void> {
  const request = sent.find(({ url }) => url === path);
  if (!request) throw new Error(`Not sent: ${path}`);
  await handle({ ...request, path, body: JSON.stringify(request.body), origin: ORIGIN });
}

async function deliver(backend: ConnectedBackend, request: InternalAxiosRequestConfig) {
  const url = new URL(httpClient.getUri(request), ORIGIN);
  const headers = Object.fromEntries(
    Object.entries(request.headers.toJSON()).map(([name, value]) => [
      name.toLowerCase(),
      String(value),
    ]),
  );
  const body = typeof request.data === 'string' ? request.data : undefined;
  const method = (request.method ?? 'get').toUpperCase();
  backend.sent.push({
    method,
    url: url.pathname.slice(1) + url.search,
    headers,
    body: body && JSON.parse(body),
  });

  const answer = await backend.handle({
    method,
    path: url.pathname.slice(1),
    query: url.search.slice(1),
    headers,
    body,
    origin: ORIGIN,
  });
  if (!answer) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);

  const response: AxiosResponse = {
    ...answer,
    data: attempt(() => JSON.parse(answer.body)) ?? answer.body,
    statusText: '',
    config: request,
  };
  if (answer.status < 300) return response;
  throw new AxiosError(
    `Request failed with status code ${answer.status}`,
    answer.status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE,
    request,
    undefined,
    response,
  );
}
