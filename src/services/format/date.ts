import { translate } from '#/i18n/translate';

export interface Choice {
  title: string;
  value: number;
}

/** A working shift of a store: two moments that the date constructor accepts. */
export interface TimeSlot {
  begin: string;
  end: string;
}

export interface CalendarDate {
  day: number;
  /** 1 to 12. */
  month: number;
  year: number;
}

type DateValue = string | number | Date;

const LOCALE = 'tr-TR';
const DAY = 86_400_000;

const choices = (titles: string[]): Choice[] =>
  titles.map((title, index) => ({ title, value: index + 1 }));

const months = choices([
  translate('january'),
  translate('february'),
  translate('march'),
  translate('april'),
  translate('may'),
  translate('june'),
  translate('july'),
  translate('august'),
  translate('september'),
  translate('october'),
  translate('november'),
  translate('december'),
]);

const weekdays = choices([
  translate('day.monday'),
  translate('day.tuesday'),
  translate('day.wednesday'),
  translate('day.thursday'),
  translate('day.friday'),
  translate('day.saturday'),
  translate('day.sunday'),
]);

const deliveryDays = choices([translate('today'), translate('tomorrow')]);

export const getMonth = (): Choice[] => months;

/** "Pazartesi". */
export const getWeekday = (date: Date): string | undefined =>
  weekdays[(date.getDay() + 6) % 7]?.title;

/** Today and tomorrow, the days that an order can be planned for. */
export const getDeliveryDate = (): Choice[] => deliveryDays;

// Opening hours and the times to choose from

/** The times at which an order can be planned: from an hour after opening to an hour before closing. */
export function generateTimeRange(opening: string, closing: string, step: number): Choice[] {
  const first = minuteOfDay(opening) + 60;
  const last = (closing === '00:00:00' ? 24 * 60 : minuteOfDay(closing)) - 60;
  const times: string[] = [];
  for (let minute = first; minute <= last; minute += step) times.push(clockText(minute));
  return choices(times);
}

/**
 * The first quarter hour at which something can be planned today. Late in the evening that is "24:00", from
 * which no time follows any more.
 */
export function findNextMultipleOf15(time: string): string {
  const now = new Date();
  const currentMinute = now.getHours() * 60 + now.getMinutes();
  const wanted = minuteOfDay(time);
  if (wanted <= currentMinute) return clockText(nextQuarter(currentMinute));
  return clockText(nextQuarter(wanted) % (24 * 60));
}

const nextQuarter = (minute: number) => Math.ceil(minute / 15) * 15;

function minuteOfDay(time: string): number {
  const [hour, minute] = time.split(':').map(Number);
  return (hour ?? NaN) * 60 + (minute ?? NaN);
}

/** Minutes as "14:30", or seconds as what is left of a countdown. */
export const clockText = (minute: number) =>
  `${twoDigits(Math.floor(minute / 60))}:${twoDigits(minute % 60)}`;

export const getOpeningAndClosingHours = ({ begin, end }: TimeSlot) => ({
  openingHour: clockWithSeconds(new Date(begin)),
  closingHour: clockWithSeconds(new Date(end)),
});

const clockWithSeconds = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');

export const isToday = ({ begin }: TimeSlot): boolean => calculateDaysBetween(begin) === 0;

export const isTomorrow = ({ begin }: TimeSlot): boolean => calculateDaysBetween(begin) === 1;

/**
 * The moment of a planned order. Its UTC text shows the chosen local date and time: 14:30 chosen in Istanbul
 * reads as 14:30 UTC, and the back end takes it as such.
 */
export function convertToIsoDate(dayNumber: number, time: string): Date {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  const now = new Date();
  const day = now.getDate() + dayNumber - 1;
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), day, hour, minute));
}

// Calendars

export function getDaysInMonth(year = new Date().getFullYear(), month?: number): string[] {
  const days = new Date(year, month || 1, 0).getDate();
  return Array.from({ length: days }, (_, index) => twoDigits(index + 1));
}

/** The years from the given one back to 1900. */
export const getYears = (from = new Date().getFullYear()): number[] =>
  Array.from({ length: Math.max(0, from - 1899) }, (_, index) => from - index);

export const dateToTimestamp = ({ day, month, year }: CalendarDate): number =>
  new Date(year, month - 1, day).getTime();

export function timestampToDate(timestamp?: number): CalendarDate {
  return timestamp ? calendarDate(new Date(timestamp)) : { day: 0, month: 0, year: 0 };
}

const calendarDate = (date: Date): CalendarDate => ({
  day: date.getDate(),
  month: date.getMonth() + 1,
  year: date.getFullYear(),
});

// Distances in time

export const getDaysInMilliSeconds = (days: number): number => days * DAY;

/** Whole days from today to a date. Rounding evens out the days of 23 and 25 hours. */
export const calculateDaysBetween = (value: DateValue): number =>
  Math.round((midnight(new Date(value)) - midnight(new Date())) / DAY) + 0;

const midnight = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();

/** Whether a date like "5.3.2027" still lies ahead. Today does not. */
export function compareDateWithToday(text: string): boolean {
  if (!text) return false;
  const [day = NaN, month = NaN, year = NaN] = text.split('.').map(Number);
  return dateToTimestamp({ day, month, year }) > Date.now();
}

/** Full years since a birth date. */
export function calculateAge(birthDate?: DateValue | null): number | undefined {
  if (!birthDate) return undefined;
  const birth = new Date(birthDate);
  const now = new Date();
  const isBirthdayAhead =
    now.getMonth() < birth.getMonth() ||
    (now.getMonth() === birth.getMonth() && now.getDate() < birth.getDate());
  return now.getFullYear() - birth.getFullYear() - (isBirthdayAhead ? 1 : 0);
}

// Dates as people read them

/** "2027-03-05" as "5 Mart 2027". */
export function formatDateWithDayAndMonth(text: string): string {
  const [year = '', month = '', day = ''] = text.split('-');
  return `${day.replace(/^0/, '')} ${months[Number(month) - 1]?.title ?? ''} ${year}`;
}

/** "05 Mart 2027". */
export const formatDateByLocale = (value: DateValue): string =>
  new Date(value).toLocaleDateString(LOCALE, { day: '2-digit', month: 'long', year: 'numeric' });

/** "05 Mart 2027 Cuma 14:30". */
export function getFormattedDate(date: Date): string | null {
  return orNull(date, () => {
    const weekday = getWeekday(date);
    const text = formatDateByLocale(date);
    return weekday ? `${text} ${weekday} ${clockOf(date)}` : text;
  });
}

const clockOf = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

/** "5.3.2027". */
export const parseDate = (value: DateValue): string | null =>
  orNull(new Date(value), (date) => {
    const { day, month, year } = calendarDate(date);
    return `${day}.${month}.${year}`;
  });

/** "05.03.2027", as the calendar stands in UTC. */
export const parseDateSlash = (value?: DateValue | null): string | null =>
  value ? orNull(new Date(value), (date) => numericDate(date, 'UTC')) : null;

/** "05/03/2027". An empty value comes back as it is. */
export const formatDate = <T extends DateValue | null | undefined>(value: T): T | string =>
  value ? localDate(new Date(value), '/') : value;

/** "05.03.2027". */
export const convertIsoToDateString = (value: DateValue): string => numericDate(new Date(value));

/** "05.03.2027 - 14:30". An empty value comes back as it is. */
export function formatDateTime<T extends DateValue | null | undefined>(value: T): T | string {
  if (!value) return value;
  const date = new Date(value);
  return `${localDate(date, '.')} - ${clockOf(date)}`;
}

/** The day of a planned order, whose UTC text shows the chosen time. */
export const parseScheduleDate = (value: DateValue): string =>
  new Date(value).toLocaleDateString(LOCALE, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

export const parseScheduleTime = (value: DateValue, isIstanbulTime = false): string =>
  new Date(value).toLocaleTimeString(LOCALE, {
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
    timeZone: isIstanbulTime ? 'Europe/Istanbul' : 'UTC',
  });

/** When a payment was made, by the clock of its country: "5.3.2027" and "14:30". Empty texts if nobody knows. */
export function istanbulTime(value?: string | null): { day: string; time: string } {
  const date = new Date(value ?? NaN);
  if (Number.isNaN(date.getTime())) return { day: '', time: '' };
  const day = numericDate(date, 'Europe/Istanbul').split('.').map(Number).join('.');
  return { day, time: parseScheduleTime(date, true) };
}

const localDate = (date: Date, separator: string) =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join(separator);

const numericDate = (date: Date, timeZone?: string) =>
  date.toLocaleDateString(LOCALE, {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
    timeZone,
  });

function orNull(date: Date, write: (date: Date) => string): string | null {
  if (!Number.isNaN(date.getTime())) return write(date);
  // eslint-disable-next-line no-console -- a developer looks for this line, whatever the logger is set to
  console.debug('Error parsing date:', new RangeError('Invalid Date'));
  return null;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
