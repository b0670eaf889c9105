import { isAxiosError } from 'axios';

/**
 * What may not leave the app: whoever reads it could open an account or a card, or take somebody's identity.
 * The console, the log of requests, what developers share, the recording's log and crash reports all pass
 * their texts and records through here.
 */
const SECRET_NAMES = [
  'authorization',
  'token',
  'refreshToken',
  'validateSecretKey',
  'externalLoginToken',
  'otpCode',
  'verifiedKey',
  'cvv',
  'ccNo',
  'expiryMonth',
  'expiryYear',
  'cardNumber',
  'cardNo',
  'cardToken',
  'cardUserKey',
  'uniqueCardNumber',
  'apmUserIdentity',
  'nationalId',
].map((name) => name.toLowerCase());

/** Answers that are a secret as a whole: the card network's token, and the code that pays at a till. */
const SECRET_ANSWERS = ['masterpass/get-token', 'qr/generate-qr'];

const MASK = '•••';

const isSecret = (name: string): boolean => SECRET_NAMES.includes(name.toLowerCase());

/** The same value without its secrets, at any depth. JSON text stays JSON text. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return withoutSecretsInText(value);
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !isSecret(name))
      .map(([name, part]) => [name, withoutSecrets(part)]),
  );
}

/** The body of the answer that came from an address. */
export const withoutSecretsInAnswer = (url: string, body: unknown): unknown =>
  SECRET_ANSWERS.some((path) => url.includes(path)) ? undefined : withoutSecrets(body);

/** What an answer repeats of a request: `"cvv":"000"`, also within a text of JSON, where quotes are escaped. */
const FIELD = /(\w+)(\\*"\s*:\s*\\*"?)[^"\\,}\]]+/g;

/** JSON text without its secret fields. Any other text without the secrets in its addresses and its bits of JSON. */
export function withoutSecretsInText(text: string): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(withoutSecrets(JSON.parse(text)));
    } catch {
      // A text that only begins like JSON.
    }
  }
  return text
    .replace(FIELD, (field, name, colon) => (isSecret(name) ? name + colon + MASK : field))
    .replace(/[^\s"']+/g, withoutSecretsInUrl);
}

/** The address without its secret parameters; every other character stays as it was. */
function withoutSecretsInUrl(url: string): string {
  const [path = '', ...queries] = url.split('?');
  if (queries.length === 0) return url;
  const pairs = queries.join('?').split('&');
  const kept = pairs.filter((pair) => !isSecret(decode(pair.split('=')[0] ?? '')));
  return kept.length === 0 ? path : `${path}?${kept.join('&')}`;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What may be told of an error: never the request, which holds tokens. */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return JSON.stringify(withoutSecretsInText(String(error)));
  const { name, message } = error;
  const { code, response } = isAxiosError(error) ? error : {};
  return JSON.stringify({
    name,
    message: withoutSecretsInText(message),
    code,
    status: response?.status,
    answer: withoutSecrets(response?.data?.message),
  });
}

/** For `JSON.stringify`: shows people that there was a secret, but not which one. */
export function maskSecrets(name: string, value: unknown): unknown {
  // The word in front tells how the request was authorised.
  if (name.toLowerCase() === 'authorization') {
    return String(value).replace(/^(\S+ )?.*$/, `$1${MASK}`);
  }
  return isSecret(name) ? MASK : value;
}
