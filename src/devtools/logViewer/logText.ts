import { attempt } from '#/platform/attempt';
import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';
import { maskSecrets } from '#/services/secrets';

import { generateCurl } from './diagnosticText';

const ABSENT = 'None';

// The log is recorded without secrets. Masking them here too keeps them off the screen and out of what is
// shared, whoever writes to the log.

/** Headers or a body, one member a line. */
export const jsonText = (value: unknown): string =>
  value === undefined ? ABSENT : (attempt(() => JSON.stringify(value, maskSecrets, 1)) ?? '');

export const requestBodyText = (body: unknown): string => jsonText(parsed(body));

/** A command line that repeats the request. */
export const curlText = ({ baseURL, url, method, request }: DiagnosticLogEntry): string =>
  generateCurl({
    url: `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`,
    method,
    headers: request.headers,
    data: maskedBody(request.body),
  });

/** Only records have members to mask; any other text goes out as it was sent. */
function maskedBody(body: unknown): unknown {
  const value = parsed(body);
  return typeof value === 'object' ? JSON.stringify(value, maskSecrets) : body;
}

/** What a JSON text says; anything else stays as it is. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
