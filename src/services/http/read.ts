import { isAxiosError } from 'axios';

import { inTime } from '#/platform/inTime';

import { ResponseStatusEnum } from '../endpoints/endpoints';
import { markSession } from '../session/currentSession';
import { isTokenRenewed } from '../session/refusedToken';
import type { ApiResponse } from './apiResponse';
import { send } from './httpClient';

/** Nobody waits longer for a new token, in milliseconds. */
const LONGEST_WAIT = 10_000;

/** Sends a request that changes nothing. Where only the token had ended, it goes out again with the next one. */
export async function read<T>(request: Parameters<typeof send>[0]): Promise<ApiResponse<T>> {
  const isSameSession = markSession();
  try {
    return await send<T>(request);
  } catch (error) {
    if (!isAxiosError(error) || error.response?.status !== ResponseStatusEnum.Error401) throw error;
    const mayAskAgain = await inTime(isTokenRenewed(isSameSession), LONGEST_WAIT).catch(
      () => false,
    );
    if (!mayAskAgain) throw error;
    return send<T>(request);
  }
}
