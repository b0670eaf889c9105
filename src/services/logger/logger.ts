import type { AxiosError, InternalAxiosRequestConfig } from 'axios';

import { env } from '#/services/env';

import { withoutCredentials, withoutCredentialsInUrl } from './credentials';
import { LogColor } from './LogColor';

type Channel = 'log' | 'info' | 'warn' | 'error';

/** The developer's console. It writes only in builds that ask for it. */
export const logger = {
  log: (label: unknown, ...rest: unknown[]) => write('log', LogColor.BgGray, label, rest),
  info: (label: unknown, ...rest: unknown[]) => write('info', LogColor.BgBlue, label, rest),
  warn: (label: unknown, ...rest: unknown[]) => write('warn', LogColor.BgOrange, label, rest),
  error: (label: unknown, ...rest: unknown[]) => write('error', LogColor.BgRed2, label, rest),

  apiInfo: (request: InternalAxiosRequestConfig) =>
    logger.info('API info', {
      url: withoutCredentialsInUrl(request.url ?? ''),
      baseURL: request.baseURL,
      method: request.method,
      auth: request.auth && 'left out',
      headers: withoutCredentials({ ...request.headers }),
      params: withoutCredentials(request.params) ?? '',
      body: withoutCredentials(request.data) ?? '',
    }),

  apiError: (error: AxiosError) => writeApiError('API Error', error),
  retryApiError: (error: AxiosError) => writeApiError('Retry API Error', error),
};

function write(channel: Channel, color: string, label: unknown, rest: unknown[]) {
  if (env.LOGGER !== true) return;
  if (rest.length === 0) console[channel](asText(label));
  else console[channel](color, label, LogColor.Reset, ...rest.map(asText));
}

const asText = (value: unknown) => JSON.stringify(value, null, 2);

function writeApiError(label: string, { code, message, config }: AxiosError) {
  logger.error(`${label} ${code} ${message}`, {
    url: withoutCredentialsInUrl(config?.url ?? ''),
    method: config?.method,
    headers: withoutCredentials({ ...config?.headers }),
    data: withoutCredentials(config?.data),
    timeout: config?.timeout,
    params: withoutCredentials(config?.params),
  });
}
