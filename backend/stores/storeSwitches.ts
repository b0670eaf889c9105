import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const storeSwitches = {
  /** Changes a restaurant: {"id", "status"?, "isActive"?, "deliveryRadius"?, "minimumBasketAmount"?}. */
  store: ({ world }: Backend, body: Fields) => {
    const shop = world.stores.find(body.text('id')) ?? refuse(404, 'StoreNotFound');
    shop.status = body.number('status') ?? shop.status;
    shop.deliveryRadius = body.number('deliveryRadius') ?? shop.deliveryRadius;
    shop.minimumBasketAmount = body.number('minimumBasketAmount') ?? shop.minimumBasketAmount;
    if (body.has('isActive')) shop.isActive = body.flag('isActive');
  },

  /** Puts a page together anew: {"page": "login-split", "codes": [1, 99]}. */
  widgets: ({ world }: Backend, body: Fields) => {
    world.stores.widgetPages.set(body.text('page'), body.texts('codes').map(Number));
  },
};
