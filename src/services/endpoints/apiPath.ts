type QueryValue = string | number | boolean | null | undefined | readonly (string | number)[];

/**
 * A path of the back end, continued with segments that may come from a user or a link. Each one is
 * encoded, so it can never lead to another endpoint.
 */
export const joinPath = (base: string, ...segments: (string | number)[]): string =>
  [base, ...segments.map(encode)].join('/');

/**
 * The path with a query string, in the order of the record. Absent and null values are left out;
 * lists are joined by commas.
 */
export function withQuery(path: string, query: Record<string, QueryValue>): string {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${name}=${encodeValue(value)}`],
  );
  if (pairs.length === 0) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

/** For pairs that are not sent at all when they are absent, the empty text or 0. */
export const optional = <T extends QueryValue>(value: T): T | undefined => value || undefined;

/**
 * A filter record as query pairs: everything but absent and empty values, so a 0 is sent. Kitchens have
 * another name in a query than in the record.
 */
export const filterFields = (filter: Record<string, QueryValue>): Record<string, QueryValue> =>
  Object.fromEntries(
    Object.entries(filter)
      .filter(([, value]) => value !== '')
      .map(([name, value]) => [name === 'commerceAreaId' ? 'CommerceAreas' : name, value]),
  );

/** A "." or ".." would climb to another endpoint, and no encoding protects it: browsers resolve both forms. */
export const climbs = (path: string): boolean =>
  (path.split(/[?#]/)[0] ?? '').split('/').some((segment) => /^(\.|%2e){1,2}$/i.test(segment));

const encodeValue = (value: NonNullable<QueryValue>) =>
  typeof value === 'object' ? encodeURIComponent(value.join(',')) : encode(value);

/** A text that names several things itself keeps its commas. */
const encode = (value: string | number | boolean) =>
  encodeURIComponent(value).replaceAll('%2C', ',');
