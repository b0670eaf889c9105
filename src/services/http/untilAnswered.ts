import { isAxiosError } from 'axios';

/**
 * For a call that does no harm twice: without an answer nobody knows whether it was heard, so it goes out once more.
 *
 *     await untilAnswered(() => select({ addressId }));
 */
export const untilAnswered = <T>(call: () => Promise<T>): Promise<T> =>
  call().catch((error) => {
    if (!isAxiosError(error) || error.response) throw error;
    return call();
  });
