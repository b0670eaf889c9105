import type { MerchantType } from '../../src/services/channel/merchant';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { ISTANBUL } from '../core/clock';
import { isInSmartBox, type PlacedOrder } from './placedOrder';

const MINUTE = 60_000;

type Steps = readonly (readonly [status: Status, duration: number])[];

/** What an order goes through, and how long each state lasts. */
const STEPS: Record<MerchantType, Steps> = {
  Delivery: [
    [Status.OrderReceived, MINUTE],
    [Status.OrderPreparing, 3 * MINUTE],
    [Status.OrderOnTheWay, 20 * MINUTE],
    [Status.Delivered, Infinity],
  ],
  Pickup: [
    [Status.OrderReceived, MINUTE],
    [Status.OrderPreparing, 4 * MINUTE],
    [Status.RestaurantPreparedOrder, 15 * MINUTE],
    [Status.Delivered, Infinity],
  ],
  QR: [
    [Status.OrderReceived, MINUTE],
    [Status.OrderPreparing, 10 * MINUTE],
    [Status.Delivered, Infinity],
  ],
};

const SMART_BOX_STEPS: Steps = [
  [Status.OrderReceived, MINUTE],
  [Status.OrderPreparing, 4 * MINUTE],
  [Status.RestaurantPreparedOrderSmartBox, 15 * MINUTE],
  [Status.Delivered, Infinity],
];

/** A restaurant begins with a scheduled order so long before its time. */
const HEAD_START = 45 * MINUTE;

/** Scheduled times are written as if they were UTC, but mean the clock in Türkiye. */
export const scheduledTime = (scheduledFor: string) => Date.parse(scheduledFor) - ISTANBUL;

/** The state that follows, and when; nothing after the last one. */
export function nextStep(order: PlacedOrder): { status: Status; at: number } | undefined {
  const steps = isInSmartBox(order) ? SMART_BOX_STEPS : STEPS[order.channel];
  const index = steps.findIndex(([status]) => status === order.status);
  const current = steps[index];
  const next = steps[index + 1];
  if (!current || !next) return undefined;
  return { status: next[0], at: Math.max(order.statusSince, beginOf(order)) + current[1] };
}

const beginOf = ({ scheduledFor, placedAt }: PlacedOrder) =>
  scheduledFor ? scheduledTime(scheduledFor) - HEAD_START : placedAt;

/** Such orders stand in the list of running ones. */
export const isActive = ({ status }: PlacedOrder): boolean =>
  status !== Status.Delivered &&
  status !== Status.OrderCancelled &&
  status !== Status.OrderReturned;

/** A scheduled order can be cancelled until the restaurant begins with it. */
export const isCancelable = ({ scheduledFor, status }: PlacedOrder): boolean =>
  scheduledFor !== undefined && status === Status.OrderReceived;
