import {
  calculateAge,
  calculateDaysBetween,
  compareDateWithToday,
  convertToIsoDate,
  findNextMultipleOf15,
  formatDateTime,
  formatDateWithDayAndMonth,
  generateTimeRange,
  getDaysInMonth,
  getFormattedDate,
  getYears,
  parseDate,
  parseDateSlash,
  parseScheduleDate,
  parseScheduleTime,
} from './date';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-05T12:31:00+03:00') }));

describe('times to plan an order for', () => {
  it.each([
    ['10:00:00', '22:00:00', 41, '11:00', '21:00'],
    ['10:00:00', '00:00:00', 49, '11:00', '23:00'],
    ['10:00', '12:00', 1, '11:00', '11:00'],
    ['10:00', '11:59', 0, undefined, undefined],
    ['10:00', '02:00', 0, undefined, undefined],
    ['', '22:00', 0, undefined, undefined],
  ])('from %p to %p: %p times', (opening, closing, count, first, last) => {
    const times = generateTimeRange(opening, closing, 15);
    expect(times).toHaveLength(count);
    expect(times[0]?.title).toBe(first);
    expect(times.at(-1)?.title).toBe(last);
    expect(times.at(-1)?.value).toBe(count || undefined);
  });

  it.each([
    ['12:31', '09:00', '12:45'],
    ['12:30', '09:00', '12:30'],
    ['12:30', '14:50', '15:00'],
    ['12:30', '14:00', '14:00'],
    ['12:30', '23:50', '00:00'],
    ['23:46', '09:00', '24:00'],
  ])('at %p, with an opening at %p, the next quarter hour is %p', (now, opening, next) => {
    jest.setSystemTime(new Date(`2027-03-05T${now}:00+03:00`));
    expect(findNextMultipleOf15(opening)).toBe(next);
  });

  it('keeps the chosen wall-clock time in the UTC text', () => {
    const planned = convertToIsoDate(2, '14:30');
    expect(planned.toISOString()).toBe('2027-03-06T14:30:00.000Z');
    expect(parseScheduleDate(planned)).toBe('6 Mart 2027 Cumartesi');
    expect(parseScheduleTime(planned)).toBe('14:30');
    expect(parseScheduleTime(planned, true)).toBe('17:30');
  });
});

it('counts days by the calendar, not by hours', () => {
  expect(calculateDaysBetween('2027-03-05T23:59:00+03:00')).toBe(0);
  expect(calculateDaysBetween('2027-03-06T00:01:00+03:00')).toBe(1);
  expect(calculateDaysBetween('2027-03-04T23:59:00+03:00')).toBe(-1);
  expect(calculateDaysBetween('never')).toBeNaN();
  expect(compareDateWithToday('5.3.2027')).toBe(false);
  expect(compareDateWithToday('06.03.2027')).toBe(true);
  expect(compareDateWithToday('')).toBe(false);
});

it('counts a birthday only once it has come', () => {
  expect(calculateAge('2000-03-05')).toBe(27);
  expect(calculateAge('2000-03-06')).toBe(26);
  expect(calculateAge('')).toBeUndefined();
});

it('writes dates the way the screens show them', () => {
  const sunday = new Date('2027-03-07T09:05:00+03:00');
  const friday = '2027-03-05T23:05:00+03:00';
  expect(getFormattedDate(sunday)).toBe('07 Mart 2027 Pazar 09:05');
  expect(getFormattedDate(friday)).toBe('05 Mart 2027 Cuma 23:05');
  expect(formatDateTime(sunday)).toBe('07.03.2027 - 09:05');
  expect(formatDateTime('2027-03-07T09:05:00')).toBe('07.03.2027 - 09:05');
  expect(parseDate(sunday)).toBe('7.3.2027');
  expect(parseDate('1970-01-01T00:00:00Z')).toBe('1.1.1970');
  expect(parseDateSlash('2027-03-06T01:00:00+03:00')).toBe('05.03.2027');
  expect(formatDateTime('soon')).toBe('');
  expect(formatDateWithDayAndMonth('2027-03-05')).toBe('5 Mart 2027');
});

it('gives null for what is no date', () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation();
  expect([parseDate('x'), parseDateSlash('x'), getFormattedDate(new Date('x'))]).toEqual([
    null,
    null,
    null,
  ]);
  expect(debug).toHaveBeenCalledTimes(3);
  debug.mockRestore();
});

it('knows the calendar', () => {
  expect(getDaysInMonth(2024, 2)).toHaveLength(29);
  expect(getDaysInMonth(2023, 2).at(-1)).toBe('28');
  expect(getDaysInMonth(2023)).toHaveLength(31);
  expect(getYears(1902)).toEqual([1902, 1901, 1900]);
  expect(getYears(1899)).toEqual([]);
});
