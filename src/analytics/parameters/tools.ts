import { parseDate } from '#/services/format/date';

/** The fields in which a record differs from another one. Without another one there are none. */
export function getDifferentKeys<T extends object>(record: T, other?: Partial<T>): string[] {
  if (!other) return [];
  const others = new Map(Object.entries(other));
  return Object.entries(record)
    .filter(([key, value]) => others.get(key) !== value)
    .map(([key]) => key);
}

/** "5/3/2027". */
export const getCurrentDate = (): string => String(parseDate(Date.now())).replaceAll('.', '/');

/** The whole minutes between now and a date, before or after. */
export const getDifferenceBetweenTwoDates = (date: string | number | Date): number =>
  Math.floor(Math.abs(Date.now() - new Date(date).getTime()) / 60_000);
