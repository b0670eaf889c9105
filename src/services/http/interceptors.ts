import {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isCancel,
} from 'axios';

import { newUuid } from '#/platform/uuid';
import { climbs } from '#/services/endpoints/apiPath';
import { ResponseStatusEnum } from '#/services/endpoints/endpoints';
import { logger } from '#/services/logger/logger';
import { authorization, noteRefused } from '#/services/session/refusedToken';

import { addToErrorLogDiagnosticData, addToLogDiagnosticData } from './diagnosticLog';
import { isAnswer } from './answer';
import { noteServiceTime } from './serviceTime';
import { withoutNulls } from './withoutNulls';

/** Every request carries the token of this moment: one written between two requests goes out with the second. */
export function requestConfigInterceptor(request: InternalAxiosRequestConfig) {
  if (climbs(request.url ?? '')) {
    throw new AxiosError('The path leads elsewhere', AxiosError.ERR_BAD_REQUEST, request);
  }
  request.headers.set('correlation-id', newUuid());
  request.headers.set('Authorization', authorization());
  logger.apiInfo(request);
  return request;
}

export const requestErrorInterceptor = (error: unknown) => Promise.reject(error);

/**
 * Calls resolve to the answer's body alone. The log keeps it as it came. A page of a gateway, or half an answer, counts as
 * none, whatever its status says.
 */
export function responseSuccessInterceptor(response: AxiosResponse) {
  addToLogDiagnosticData(response);
  const { data, config, headers } = response;
  if (isAnswer(data)) {
    // A gateway has a clock of its own.
    noteServiceTime(headers.date, headers.age);
    response.data = withoutNulls(data || {});
    return response.data;
  }
  const error = new AxiosError('No answer of the back end', AxiosError.ERR_BAD_RESPONSE, config);
  logger.apiError(error);
  throw error;
}

export function responseErrorInterceptor(error: AxiosError) {
  // A request that was given up has not failed.
  if (!isCancel(error)) {
    if (error.response?.status === ResponseStatusEnum.Error401) {
      noteRefused(error.config?.headers.get('Authorization'));
    }
    logger.apiError(error);
    addToErrorLogDiagnosticData(error);
    if (error.response) error.response.data = withoutNulls(error.response.data);
  }
  return Promise.reject(error);
}

export function httpRequestInterceptor(client: AxiosInstance): void {
  client.interceptors.request.use(requestConfigInterceptor, requestErrorInterceptor);
  client.interceptors.response.use(responseSuccessInterceptor, responseErrorInterceptor);
}
