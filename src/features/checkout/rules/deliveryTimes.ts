import { translate } from '#/i18n/translate';
import type { CartStoreInfo, StoreShift } from '#/features/basket/data/cart';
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
} from '#/services/format/date';

const STEP = 15;

/** When a restaurant takes the order: at once, and for a chosen time. One that tells no hours is asked all the same. */
export function offeredTimes(store?: CartStoreInfo) {
  const hasHours = store?.storeShifts?.plan?.slots?.length !== 0;
  const isForLaterOnly = store?.status === StoreStatus.PassiveSales_ActiveScheduledOrder;
  const isForBoth = store?.status === StoreStatus.ActiveSales_ActiveScheduledOrder;
  return { now: hasHours && !isForLaterOnly, later: hasHours && (isForLaterOnly || isForBoth) };
}

export interface DeliveryTimes {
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
