import { translate } from '#/i18n/translate';

export interface Choice {
  title: string;
  value: number;
}

/** A working shift of a store: two moments that the date constructor accepts. */
interface TimeSlot {
  begin: string;
  end: string;
}

interface CalendarDate {
  day: number;
  /** 1 to 12. */
  month: number;
  year: number;
}

type DateValue = string | number | Date;

const DAY = 86_400_000;

/**
 * How far Istanbul's clocks are ahead of UTC, all year since 2016. Looking it up in the phone's time zones would cost
 * twenty times as much, for each date of a list.
 */
const ISTANBUL = 3 * 3_600_000;

/**
 * What clock and calendar show in Istanbul, in the date's UTC fields. Restaurants, orders and wallets follow them, wherever
 * the phone is. A text that names no zone means Istanbul's, too.
 */
function istanbulClock(value: DateValue): Date {
  const isWithoutZone = typeof value === 'string' && /T[\d:.]+$/.test(value);
  return isWithoutZone ? new Date(`${value}Z`) : new Date(new Date(value).getTime() + ISTANBUL);
}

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
export const getWeekday = (value: DateValue): string | undefined => weekdayOf(istanbulClock(value));

const weekdayOf = (clock: Date) => weekdays[(clock.getUTCDay() + 6) % 7]?.title;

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
  const currentMinute = minuteOfDay(clockOf(istanbulClock(Date.now())));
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
  openingHour: clockWithSeconds(istanbulClock(begin)),
  closingHour: clockWithSeconds(istanbulClock(end)),
});

const clockWithSeconds = (clock: Date) => `${clockOf(clock)}:${twoDigits(clock.getUTCSeconds())}`;

export const isToday = ({ begin }: TimeSlot): boolean => calculateDaysBetween(begin) === 0;

export const isTomorrow = ({ begin }: TimeSlot): boolean => calculateDaysBetween(begin) === 1;

/**
 * The time of a planned order, on a day counted from `today` as 1. Its UTC text shows the chosen day and time, and the back
 * end takes it as such.
 */
export function convertToIsoDate(dayNumber: number, time: string, today = Date.now()): Date {
  return new Date((dayOf(today) + dayNumber - 1) * DAY + minuteOfDay(time) * 60_000);
}

/** The moment that a planned order means. Reading its text as it stands would be three hours late. */
export const wallClockDate = (scheduledOrderDate: string): Date =>
  new Date(new Date(scheduledOrderDate).getTime() - ISTANBUL);

// Calendars

export function getDaysInMonth(year = new Date().getFullYear(), month?: number): string[] {
  const days = new Date(year, month || 1, 0).getDate();
  return Array.from({ length: days }, (_, index) => twoDigits(index + 1));
}

/** The years from the given one back to 1900. */
export const getYears = (from = new Date().getFullYear()): number[] =>
  Array.from({ length: Math.max(0, from - 1899) }, (_, index) => from - index);

/** When the day begins. */
export const dateToTimestamp = ({ day, month, year }: CalendarDate): number =>
  Date.UTC(year, month - 1, day) - ISTANBUL;

export function timestampToDate(timestamp?: number): CalendarDate {
  return timestamp ? calendarDate(istanbulClock(timestamp)) : { day: 0, month: 0, year: 0 };
}

const calendarDate = (clock: Date): CalendarDate => ({
  day: clock.getUTCDate(),
  month: clock.getUTCMonth() + 1,
  year: clock.getUTCFullYear(),
});

// Distances in time

export const getDaysInMilliSeconds = (days: number): number => days * DAY;

/** Whole days from today to a date. */
export const calculateDaysBetween = (value: DateValue): number => dayOf(value) - dayOf(Date.now());

const dayOf = (value: DateValue) => Math.floor(istanbulClock(value).getTime() / DAY);

/** Whether a date like "5.3.2027" still lies ahead. Today does not. */
export function compareDateWithToday(text: string): boolean {
  if (!text) return false;
  const [day = NaN, month = NaN, year = NaN] = text.split('.').map(Number);
  return dateToTimestamp({ day, month, year }) > Date.now();
}

/** Full years since a birth date. */
export function calculateAge(birthDate?: DateValue | null): number | undefined {
  if (!birthDate) return undefined;
  const birth = calendarDate(istanbulClock(birthDate));
  const now = calendarDate(istanbulClock(Date.now()));
  const isBirthdayAhead =
    now.month < birth.month || (now.month === birth.month && now.day < birth.day);
  return now.year - birth.year - (isBirthdayAhead ? 1 : 0);
}

// Dates as people read them

/** "2027-03-05" as "5 Mart 2027". */
export function formatDateWithDayAndMonth(text: string): string {
  const [year = '', month = '', day = ''] = text.split('-');
  return `${day.replace(/^0/, '')} ${months[Number(month) - 1]?.title ?? ''} ${year}`;
}

/** "05 Mart 2027". */
export function formatDateByLocale(value: DateValue): string {
  const { day, month, year } = calendarDate(istanbulClock(value));
  return `${twoDigits(day)} ${months[month - 1]?.title} ${year}`;
}

/** "05 Mart 2027 Cuma 14:30". */
export const getFormattedDate = (value: DateValue): string | null =>
  orNull(istanbulClock(value), (clock) =>
    [formatDateByLocale(value), weekdayOf(clock), clockOf(clock)].join(' '),
  );

const clockOf = (clock: Date) => clockText(clock.getUTCHours() * 60 + clock.getUTCMinutes());

/** "5.3.2027". */
export const parseDate = (value: DateValue): string | null =>
  orNull(istanbulClock(value), (clock) => Object.values(calendarDate(clock)).join('.'));

/** "05.03.2027", as the calendar stands in UTC. */
export const parseDateSlash = (value?: DateValue | null): string | null =>
  value ? orNull(new Date(value), (date) => numericDate(date, '.')) : null;

/** "05/03/2027". An empty value comes back as it is. */
export const formatDate = <T extends DateValue | null | undefined>(value: T): T | string =>
  value ? numericDate(istanbulClock(value), '/') : value;

/** "05.03.2027". */
export const convertIsoToDateString = (value: DateValue): string =>
  numericDate(istanbulClock(value), '.');

/** "05.03.2027 - 14:30". An empty value comes back as it is. */
export const formatDateTime = <T extends DateValue | null | undefined>(value: T): T | string =>
  value
    ? convertIsoToDateString(value) &&
      `${convertIsoToDateString(value)} - ${parseScheduleTime(value, true)}`
    : value;

/** "5 Mart 2027 Cuma": the day of a planned order, whose UTC text shows the chosen time. */
export function parseScheduleDate(value: DateValue): string {
  const date = new Date(value);
  const { day, month, year } = calendarDate(date);
  return [day, months[month - 1]?.title, year, weekdayOf(date)].join(' ');
}

/** "14:30". */
export const parseScheduleTime = (value: DateValue, isIstanbulTime = false): string =>
  clockOf(isIstanbulTime ? istanbulClock(value) : new Date(value));

/** When a payment was made: "5.3.2027" and "14:30". Empty texts if nobody knows. */
export function istanbulTime(value?: string | null): { day: string; time: string } {
  if (!value || Number.isNaN(istanbulClock(value).getTime())) return { day: '', time: '' };
  return { day: parseDate(value) ?? '', time: parseScheduleTime(value, true) };
}

/** Empty for what is no date. */
const numericDate = (clock: Date, separator: string) => {
  if (Number.isNaN(clock.getTime())) return '';
  const { day, month, year } = calendarDate(clock);
  return [twoDigits(day), twoDigits(month), year].join(separator);
};

function orNull(date: Date, write: (date: Date) => string): string | null {
  if (!Number.isNaN(date.getTime())) return write(date);
  // eslint-disable-next-line no-console -- a developer looks for this line, whatever the logger is set to
  console.debug('Error parsing date:', new RangeError('Invalid Date'));
  return null;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
