import { translate } from '#/i18n/translate';
import type { CartStoreInfo, StoreShift } from '#/features/basket/data/cart';
import { PaymentErrorMessageEnum as Reason } from '#/features/checkout/data/addOrder';
import { StoreStatus } from '#/services/enums/orderEnums';
import {
  calculateDaysBetween,
  type Choice,
  convertIsoToDateString,
  getWeekday,
  findNextMultipleOf15,
  generateTimeRange,
  getOpeningAndClosingHours,
  isToday,
  isTomorrow,
  wallClockDate,
} from '#/services/format/date';

const STEP = 15;

const CLOSED = [
  StoreStatus.PassiveSales_PassiveScheduledOrder,
  StoreStatus.PassiveSales_ActiveScheduledOrder,
];
const PLANNED = [
  StoreStatus.ActiveSales_ActiveScheduledOrder,
  StoreStatus.PassiveSales_ActiveScheduledOrder,
];

/** When a restaurant takes the order: at once, and for a chosen time. One that tells no hours is asked all the same. */
export function offeredTimes({ status, storeShifts }: Partial<CartStoreInfo> = {}) {
  const hasHours = storeShifts?.plan?.slots?.length !== 0;
  const isIn = (states: StoreStatus[]) => status !== undefined && states.includes(status);
  return { now: hasHours && !isIn(CLOSED), later: hasHours && isIn(PLANNED) };
}

/** Why the restaurant doesn't take an order for this time. Without one it is for now. */
export function obstacleOfTime(
  store: CartStoreInfo | undefined,
  plannedFor: string | undefined,
): string | undefined {
  const { now, later } = offeredTimes(store);
  if (!plannedFor) return now ? undefined : Reason.StoreIsNotAvailable;
  if (!later) return Reason.StoreScheduledOrderIsNotAvailable;
  return wallClockDate(plannedFor) <= new Date() ? Reason.InvalidOrderScheduledDate : undefined;
}

interface DeliveryTimes {
  today: Choice[];
  tomorrow: Choice[];
}

/** The times for which an order can be planned, from the next two shifts of its restaurant. */
export function deliveryTimes([first, second]: readonly StoreShift[] = []): DeliveryTimes {
  const isOpenToday = first !== undefined && isToday(first);
  const next = isOpenToday ? second : first;
  return {
    today: isOpenToday ? timesOf(first, findNextMultipleOf15) : [],
    tomorrow: next && isTomorrow(next) ? timesOf(next) : [],
  };
}

function timesOf(shift: StoreShift, startOf = (opening: string) => opening): Choice[] {
  const { openingHour, closingHour } = getOpeningAndClosingHours(shift);
  return generateTimeRange(startOf(openingHour), closingHour, STEP);
}

/** "21.12.2026 - Bugün", "22.12.2026 - Salı", or the date alone. */
export function dayText(date: Date): string {
  const days = calculateDaysBetween(date);
  const name = days === 0 ? translate('today') : days === 1 && getWeekday(date);
  return [convertIsoToDateString(date), name].filter(Boolean).join(' - ');
}

export const isForTomorrow = (date: Date): boolean => calculateDaysBetween(date) === 1;
