import { attempt } from '#/platform/attempt';
import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';
import { generateCurl } from '#/services/http/diagnosticText';
import { isCredential } from '#/services/logger/credentials';

// The log is recorded without credentials. Masking them here too keeps them off the screen and out of what
// is shared, whoever writes to the log.
const MASK = '•••';
const ABSENT = 'None';

/** Headers or a body, one member a line. */
export const jsonText = (value: unknown): string =>
  value === undefined ? ABSENT : (attempt(() => JSON.stringify(value, masked, 1)) ?? '');

export const requestBodyText = (body: unknown): string => jsonText(parsed(body));

/** A command line that repeats the request. */
export const curlText = ({ baseURL, url, method, request }: DiagnosticLogEntry): string =>
  generateCurl({
    url: baseURL + url,
    method,
    headers: request.headers,
    data: maskedBody(request.body),
  });

/** Only records have members to mask; any other text goes out as it was sent. */
function maskedBody(body: unknown): unknown {
  const value = parsed(body);
  return typeof value === 'object' ? JSON.stringify(value, masked) : body;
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

function masked(name: string, value: unknown): unknown {
  // The word in front tells how the request was authorised.
  if (name.toLowerCase() === 'authorization') {
    return String(value).replace(/^(\S+ )?.*$/, `$1${MASK}`);
  }
  return isCredential(name) ? MASK : value;
}
