// A birth date is a day of the calendar, the same everywhere. It travels as that day's midnight in UTC.

/** The birth date of a day that was picked on this phone, given as the day's midnight here. */
export function birthDateOf(localMidnight: number): Date {
  const date = new Date(localMidnight);
  return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
}

/** "03/05/1990". A stored text begins with the day, whatever time and zone may follow. */
export function formatBirthDate(value?: string | Date | null): string {
  if (!value) return '';
  const day = typeof value === 'string' ? value : value.toISOString();
  return day.slice(0, 10).split('-').reverse().join('/');
}
