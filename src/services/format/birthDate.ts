import { timestampToDate } from './date';

// A birth date is a day of the calendar, the same everywhere. It travels as that day's midnight in UTC.

/** The birth date of a day that was picked, given as the moment at which it begins. */
export function birthDateOf(timestamp: number): Date {
  const { day, month, year } = timestampToDate(timestamp);
  return new Date(Date.UTC(year, month - 1, day));
}

/** "03/05/1990". A stored text begins with the day, whatever time and zone may follow. */
export function formatBirthDate(value?: string | Date | null): string {
  if (!value) return '';
  const day = typeof value === 'string' ? value : value.toISOString();
  return day.slice(0, 10).split('-').reverse().join('/');
}
