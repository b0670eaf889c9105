import {
  type AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';

import { isProduction } from '#/services/env';
import {
  withoutCredentials,
  withoutCredentialsInAnswer,
  withoutCredentialsInUrl,
} from '#/services/logger/credentials';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { clientState } from '#/services/query/clientState';

import { ErrorCodes } from './errorCodes';

interface RecordedMessage {
  headers?: Record<string, unknown>;
  body?: unknown;
}

/** One exchange with the back end, as developers read it on the phone. */
export interface DiagnosticLogEntry {
  isError: boolean;
  errorCode?: string;
  errorMessage?: string;
  baseURL: string;
  url: string;
  method: string;
  status: number;
  /** The route in front when the answer came. */
  screen: string;
  time: string;
  request: RecordedMessage;
  response: RecordedMessage;
}

const NO_ENTRIES: DiagnosticLogEntry[] = [];

export const diagnosticLog = clientState(appKeyFactory.diagnosticData, NO_ENTRIES);

export const useDiagnosticData = diagnosticLog.use;

export function addToLogDiagnosticData({ config, status, headers, data }: AxiosResponse): void {
  add(config, {
    isError: false,
    status,
    response: { headers: plain(headers), body: withoutCredentialsInAnswer(config.url ?? '', data) },
  });
}

export function addToErrorLogDiagnosticData(error: AxiosError): void {
  const { config, response, code, message } = error;
  add(config, {
    isError: true,
    errorCode: code,
    errorMessage: message,
    status: response?.status || (code === ErrorCodes.ECONNABORTED ? 504 : 0),
    response: response
      ? {
          headers: plain(response.headers),
          body: withoutCredentialsInAnswer(config?.url ?? '', response.data),
        }
      : {},
  });
}

type Outcome = Pick<
  DiagnosticLogEntry,
  'isError' | 'errorCode' | 'errorMessage' | 'status' | 'response'
>;

function add(request: InternalAxiosRequestConfig | undefined, outcome: Outcome) {
  if (isProduction) return;
  const entry: DiagnosticLogEntry = {
    ...outcome,
    baseURL: request?.baseURL ?? '',
    url: withoutCredentialsInUrl(request?.url ?? ''),
    method: (request?.method ?? '').toUpperCase(),
    screen: currentRouteName(),
    time: new Date().toISOString(),
    request: { headers: plain(request?.headers), body: withoutCredentials(request?.data) },
  };
  diagnosticLog.write([entry, ...diagnosticLog.read()]);
}

/** The headers as a plain record, without the one that opens the account. */
function plain(headers: object | undefined): Record<string, unknown> {
  const { authorization, Authorization, ...rest } = AxiosHeaders.from({ ...headers }).toJSON();
  return rest;
}
