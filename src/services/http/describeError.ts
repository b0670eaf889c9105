import { isAxiosError } from 'axios';

/** What a log may know of an error: never the request, which holds tokens. */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return JSON.stringify(String(error));
  const { name, message } = error;
  const { code, response } = isAxiosError(error) ? error : {};
  return JSON.stringify({ name, message, code, status: response?.status });
}
