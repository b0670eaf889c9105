import type { Order } from '../data/order';

export const newestFirst = (orders: Order[]): Order[] =>
  [...orders].sort((one, other) => placedAt(other) - placedAt(one));

const placedAt = ({ createdAt = '' }: Order) => Date.parse(createdAt) || 0;
