import type { Order } from '../data/order';

const HOURS_48 = 48 * 3_600_000;

/** Whether an order was placed within the last 48 hours. What has no readable date counts as old. */
export const isRecent = ({ createdAt }: Order): boolean =>
  Date.now() - Date.parse(createdAt ?? '') <= HOURS_48;
