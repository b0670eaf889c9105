import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const orderSwitches = {
  /** Adds to what a user has spent this month: {"userId", "amount": 400}. */
  spending: ({ world }: Backend, body: Fields) =>
    void world.orders.spentElsewhere.set(body.text('userId'), body.number('amount') ?? 0),

  /** Moves an order to a state: {"userId", "orderId", "status": 4}. From there it goes on with the clock. */
  order: ({ world }: Backend, body: Fields) => {
    const order = world.orders.find(body.text('userId'), body.text('orderId'));
    const status = body.number('status');
    if (!order || status === undefined) refuse(404, 'OrderNotFound');
    order.isHeld = false;
    world.orders.move(order, status);
  },
};
