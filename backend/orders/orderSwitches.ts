import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const orderSwitches = {
  /** Moves an order to a state: {"userId", "orderId", "status": 4}. From there it goes on with the clock. */
  order: ({ world }: Backend, body: Fields) => {
    const order = world.orders.find(body.text('userId'), body.text('orderId'));
    const status = body.number('status');
    if (!order || status === undefined) refuse(404, 'OrderNotFound');
    order.isHeld = false;
    world.orders.move(order, status);
  },
};
