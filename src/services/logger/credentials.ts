/** Fields that open an account, a card or somebody's identity. No log may carry them. */
const CREDENTIAL_FIELDS = [
  'authorization',
  'token',
  'refreshToken',
  'validateSecretKey',
  'externalLoginToken',
  'otpCode',
  'cvv',
  'ccNo',
  'cardNumber',
  'cardNo',
  'cardToken',
  'verifiedKey',
  'nationalId',
].map((name) => name.toLowerCase());

/** Answers that are a secret as a whole. */
const SECRET_ANSWERS = ['masterpass/get-token'];

export const isCredential = (name: string): boolean =>
  CREDENTIAL_FIELDS.includes(name.toLowerCase());

/** The same value without its credential fields, at any depth. JSON text stays JSON text. */
export function withoutCredentials(value: unknown): unknown {
  if (typeof value === 'string') return withoutCredentialsInText(value);
  if (Array.isArray(value)) return value.map(withoutCredentials);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !isCredential(name))
      .map(([name, part]) => [name, withoutCredentials(part)]),
  );
}

export const withoutCredentialsInAnswer = (url: string, body: unknown): unknown =>
  SECRET_ANSWERS.some((path) => url.includes(path)) ? undefined : withoutCredentials(body);

/** The address without its credential parameters; every other character stays as it was. */
export function withoutCredentialsInUrl(url: string): string {
  const [path = '', ...queries] = url.split('?');
  if (queries.length === 0) return url;
  const pairs = queries.join('?').split('&');
  const kept = pairs.filter((pair) => !isCredential(decode(pair.split('=')[0] ?? '')));
  return kept.length === 0 ? path : `${path}?${kept.join('&')}`;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function withoutCredentialsInText(text: string): string {
  if (!/^\s*[[{]/.test(text)) return text;
  try {
    return JSON.stringify(withoutCredentials(JSON.parse(text)));
  } catch {
    return text;
  }
}
