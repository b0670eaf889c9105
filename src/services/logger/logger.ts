import type { AxiosError, InternalAxiosRequestConfig } from 'axios';

import { env } from '#/services/env';
import { withoutSecrets } from '#/services/secrets';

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
      url: request.url,
      baseURL: request.baseURL,
      method: request.method,
      auth: request.auth && 'left out',
      headers: request.headers,
      params: request.params ?? '',
      body: request.data ?? '',
    }),

  apiError: (error: AxiosError) => writeApiError('API Error', error),
  retryApiError: (error: AxiosError) => writeApiError('Retry API Error', error),
};

function write(channel: Channel, color: string, label: unknown, rest: unknown[]) {
  if (env.LOGGER !== true) return;
  if (rest.length === 0) console[channel](asText(label));
  else console[channel](color, withoutSecrets(label), LogColor.Reset, ...rest.map(asText));
}

const asText = (value: unknown) => JSON.stringify(withoutSecrets(value), null, 2);

function writeApiError(label: string, { code, message, config }: AxiosError) {
  const { url, method, headers, data, timeout, params } = config ?? {};
  logger.error(`${label} ${code} ${message}`, { url, method, headers, data, timeout, params });
}
