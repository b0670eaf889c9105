import {
  type UseMutationOptions,
  type UseMutationResult,
  useMutation,
} from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { type RequestMethod, RequestMethodEnum } from '#/services/endpoints/endpoints';

import type { ApiResponse } from './apiResponse';
import { send } from './httpClient';

interface MutationRequest {
  method?: RequestMethod;
  path: string;
  /** Sent with every call; a variable of the same name wins. */
  params?: object;
}

/**
 * Tells the back end to do something. The call's variables go out as the body, with GET as URL
 * parameters, and the call resolves to the whole answer.
 */
export function useFetchByMutation<T = unknown, V extends object | void = void>({
  method = RequestMethodEnum.GET,
  path,
  params,
  ...options
}: MutationRequest &
  Omit<
    UseMutationOptions<ApiResponse<T>, AxiosError, V>,
    'mutationFn' | 'retry'
  >): UseMutationResult<ApiResponse<T>, AxiosError, V> {
  return useMutation({
    ...options,
    mutationFn: (variables) => {
      const sent = { ...params, ...variables };
      const place = method === RequestMethodEnum.GET ? { params: sent } : { data: sent };
      return send<T>({ method, url: path, ...place });
    },
    retry: false,
  });
}
