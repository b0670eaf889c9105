import type { StoreShift } from '../../src/features/basket/data/cart';
import type { WorkingHours } from '../../src/features/restaurant/data/storeDetail';
import { BrandStoreStatus } from '../../src/features/discovery/data/store';
import { ISTANBUL } from '../core/clock';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Sells at this moment. */
export const isOpen = (status: BrandStoreStatus): boolean =>
  status === BrandStoreStatus.ActiveForSales || status === BrandStoreStatus.ActiveForScheduledOrder;

/** Takes orders for a later time. */
export const takesScheduledOrders = (status: BrandStoreStatus): boolean =>
  status === BrandStoreStatus.ActiveForScheduledOrder ||
  status === BrandStoreStatus.PassiveForScheduledOrder;

/**
 * The periods in which the restaurant sells, from today on: what is open now stays open until midnight,
 * what is closed now opens tomorrow.
 */
export function shiftsOf(status: BrandStoreStatus, now: number): StoreShift[] {
  const today = Math.floor((now + ISTANBUL) / DAY) * DAY - ISTANBUL;
  const currentHour = Math.floor((now - today) / HOUR);
  const shift = (day: number, hour: number) => ({
    begin: new Date(day + hour * HOUR).toISOString(),
    end: new Date(day + DAY).toISOString(),
  });
  const tomorrow = shift(today + DAY, 10);
  return isOpen(status) ? [shift(today, Math.min(currentHour, 9)), tomorrow] : [tomorrow];
}

/** Today's hours, then the next opening. */
export function workingHoursOf(status: BrandStoreStatus, now: number): WorkingHours[] {
  const shifts = shiftsOf(status, now);
  const first = shifts[0];
  const next = shifts[1] ?? first;
  return [
    { openingTime: first && clockTime(first.begin), closingTime: first && clockTime(first.end) },
    { openingDate: next?.begin },
  ];
}

const clockTime = (date: string) =>
  new Date(Date.parse(date) + ISTANBUL).toISOString().slice(11, 19);
