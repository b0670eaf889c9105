import type { Backend } from '../createBackend';
import type { Fields } from '../core/fields';

export const cartSwitches = {
  /**
   * The next call about a basket changes nothing and answers with this result: {"infoCode": 4, "infoData":
   * ["Hamburger"]}. For results that the town's restaurants don't bring about by themselves.
   */
  'cart-result': ({ world }: Backend, body: Fields) =>
    world.carts.orderResult({
      infoCode: body.number('infoCode') ?? 0,
      infoData: body.texts('infoData'),
    }),
};
