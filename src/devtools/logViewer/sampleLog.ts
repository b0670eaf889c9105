/*
 * Builds recorded requests from one complete default, an answered POST. The given members replace
 * the default ones whole: request: {} leaves neither headers nor body, it does not merge with
 * them. The time is made from local parts, so it reads 03:05:07.009 in any time zone.
 */
import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';

/** A recorded request for stories and tests. */
export const logEntry = (entry: Partial<DiagnosticLogEntry> = {}): DiagnosticLogEntry => ({
  isError: false,
  baseURL: 'https://api.example.com/',
  url: 'mv/merchant/api/v1/cart/get-user-cart-summary',
  method: 'POST',
  status: 200,
  screen: 'Home',
  time: new Date(2027, 2, 2, 3, 5, 7, 9).toISOString(),
  request: { headers: { language: 'tr-TR' }, body: '{"channel":1}' },
  response: {
    headers: { 'content-type': 'application/json' },
    body: { data: [{ cartType: 1, itemCount: 2, totalAmount: 310.5 }] },
  },
  ...entry,
});

/**
 * Stories pick entries by position, so new ones belong at the end. Among them are successes, a
 * timeout, a refusal without an error code, and a request that got no answer, with status 0.
 */
export const sampleLog: DiagnosticLogEntry[] = [
  logEntry(),
  logEntry({ url: 'mv/user/api/v1/users', method: 'GET', request: {} }),
  logEntry({
    url: 'mv/merchant/api/v1/tenant/app-settings',
    method: 'GET',
    status: 504,
    isError: true,
    errorCode: 'ECONNABORTED',
    errorMessage: 'timeout of 30000ms exceeded',
    response: {},
  }),
  logEntry({ url: 'mv/user/api/v1/auth/validate-otp', status: 400, isError: true, screen: '' }),
  logEntry({
    url: 'mv/merchant/api/v1/v2/tenant/sales-channels',
    method: 'GET',
    status: 0,
    isError: true,
    errorCode: 'ERR_NETWORK',
    errorMessage: 'Network Error',
    response: {},
  }),
];
