import {
  type AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';

import { isProduction } from '#/services/env';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';
import { withoutSecrets, withoutSecretsInAnswer, withoutSecretsInText } from '#/services/secrets';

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

// Each new entry moves all others: comparing them one by one with the old list would cost more than the request.
queryClient.setQueryDefaults(appKeyFactory.diagnosticData, {
  ...queryClient.getQueryDefaults(appKeyFactory.diagnosticData),
  structuralSharing: false,
});

export const useDiagnosticData = diagnosticLog.useValue;

/** Older entries make room. */
const MOST_ENTRIES = 200;

export function addToLogDiagnosticData(answer: AxiosResponse): void {
  add(answer.config, () => ({
    isError: false,
    status: answer.status,
    response: receivedMessage(answer),
  }));
}

export function addToErrorLogDiagnosticData(error: AxiosError): void {
  const { config, response, code, message } = error;
  add(config, () => ({
    isError: true,
    errorCode: code,
    errorMessage: message,
    status: response?.status || (code === ErrorCodes.ECONNABORTED ? 504 : 0),
    response: response ? receivedMessage(response) : {},
  }));
}

type Outcome = Pick<
  DiagnosticLogEntry,
  'isError' | 'errorCode' | 'errorMessage' | 'status' | 'response'
>;

function add(request: InternalAxiosRequestConfig | undefined, outcome: () => Outcome) {
  if (isProduction) return;
  const entry: DiagnosticLogEntry = {
    ...outcome(),
    baseURL: request?.baseURL ?? '',
    url: withoutSecretsInText(request?.url ?? ''),
    method: (request?.method ?? '').toUpperCase(),
    screen: currentRouteName(),
    time: new Date().toISOString(),
    request: { headers: plain(request?.headers), body: withoutSecrets(request?.data ?? undefined) },
  };
  diagnosticLog.change((log) => [entry, ...log].slice(0, MOST_ENTRIES));
}

const receivedMessage = ({ config, headers, data }: AxiosResponse): RecordedMessage => ({
  headers: plain(headers),
  body: withoutSecretsInAnswer(config.url ?? '', data),
});

const plain = (headers: object | undefined) =>
  withoutSecrets(AxiosHeaders.from({ ...headers }).toJSON()) as Record<string, unknown>;
