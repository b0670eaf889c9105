import type { AxiosError } from 'axios';

/** The back end knows of no such restaurant or product. After any other failure there may well be one. */
export const isGone = (error: AxiosError | null): boolean =>
  [400, 404].includes(Number(error?.response?.status));
