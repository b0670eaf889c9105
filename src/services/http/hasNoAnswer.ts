import { isAxiosError } from 'axios';

interface ErrorBody {
  data?: { message?: string } | null;
}

/** Nobody knows what became of the call: no answer came, or only one of a machine on the way. */
export function hasNoAnswer(error: unknown): boolean {
  const answer = isAxiosError<ErrorBody | undefined>(error) ? error.response : undefined;
  return !answer || (answer.status >= 500 && !answer.data?.data?.message);
}
