import type { StoreShift } from '../../src/features/basket/data/cart';
import type { WorkingHours } from '../../src/features/restaurant/data/storeDetail';
import { BrandStoreStatus as Status } from '../../src/features/discovery/data/store';
import { ISTANBUL } from '../core/clock';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** From which hour to which: `{ from: 11, to: 26 }` closes at 2 in the morning. */
export interface Hours {
  from: number;
  to: number;
}

interface Schedule {
  /** What the restaurant does within its hours. */
  status: Status;
  /** Without hours of its own, a restaurant is open for as long as its status says so. */
  hours?: Hours | 'unknown';
}

/** Sells at this moment. */
export const isOpen = (status: Status): boolean =>
  status === Status.ActiveForSales || status === Status.ActiveForScheduledOrder;

/** Takes orders for a later time. */
export const takesScheduledOrders = (status: Status): boolean =>
  status === Status.ActiveForScheduledOrder || status === Status.PassiveForScheduledOrder;

export function statusAt({ status, hours }: Schedule, now: number): Status {
  const isClosed = typeof hours === 'object' && !ownShifts(hours, now).some(isRunning(now));
  if (!isClosed || !isOpen(status)) return status;
  return takesScheduledOrders(status) ? Status.PassiveForScheduledOrder : Status.PassiveForSales;
}

/**
 * The next periods in which the restaurant sells, up to tomorrow. Without hours of its own, what is open now stays open until
 * midnight, and what is closed now opens tomorrow. Nothing where the restaurant doesn't tell.
 */
export function shiftsOf({ status, hours }: Schedule, now: number): StoreShift[] | undefined {
  if (hours === 'unknown') return undefined;
  if (hours) return ownShifts(hours, now);
  const currentHour = Math.floor((now - midnightBefore(now)) / HOUR);
  const tomorrow = shift(now, 1, { from: 10, to: 24 });
  return isOpen(status)
    ? [shift(now, 0, { from: Math.min(currentHour, 9), to: 24 }), tomorrow]
    : [tomorrow];
}

/** Yesterday's counts as long as it runs: some close after midnight. */
const ownShifts = (hours: Hours, now: number): StoreShift[] =>
  [-1, 0, 1]
    .map((day) => shift(now, day, hours))
    .filter(({ end }) => Date.parse(end) > now)
    .slice(0, 2);

function shift(now: number, day: number, { from, to }: Hours): StoreShift {
  const midnight = midnightBefore(now) + day * DAY;
  return {
    begin: new Date(midnight + from * HOUR).toISOString(),
    end: new Date(midnight + to * HOUR).toISOString(),
  };
}

const midnightBefore = (now: number) => Math.floor((now + ISTANBUL) / DAY) * DAY - ISTANBUL;

export const isRunning =
  (now: number) =>
  ({ begin, end }: StoreShift): boolean =>
    Date.parse(begin) <= now && now <= Date.parse(end);

/** Today's hours, then the next opening. */
export function workingHoursOf(schedule: Schedule, now: number): WorkingHours[] | undefined {
  const [first, second] = shiftsOf(schedule, now) ?? [];
  if (!first) return undefined;
  const next = isRunning(now)(first) ? second : first;
  return [
    { openingTime: clockTime(first.begin), closingTime: clockTime(first.end) },
    { openingDate: next?.begin },
  ];
}

const clockTime = (date: string) =>
  new Date(Date.parse(date) + ISTANBUL).toISOString().slice(11, 19);
