import type { Session } from '../accounts/sessions';
import { refuse } from '../core/call';
import type { Backend } from '../createBackend';
import type { Fields } from '../core/fields';
import { standardOptions } from '../stores/choices';
import { CHANNEL_IDS } from '../tenant/tenant';

export const cartSwitches = {
  /**
   * Fills a basket anew: {"userId": "1", "channel": "Delivery"}; a guest's by "deviceId". "storeId" and "products"
   * choose what goes in, one of each; a product that is named twice goes in twice.
   */
  basket: ({ world }: Backend, body: Fields) => {
    const { carts, stores } = world;
    const channel = CHANNELS.find((name) => name === (body.text('channel') || 'Delivery'));
    const shop = stores.find(body.text('storeId') || 'tombul-burger-kizilay');
    if (!channel || !shop) return refuse(404, channel ? 'StoreNotFound' : 'ChannelNotFound');

    const named = body.texts('products');
    const products = (named.length > 0 ? named : ['tombul-burger-menu', 'tombul-burger-ayran']).map(
      (id) => stores.product(shop, id, CHANNEL_IDS[channel]) ?? refuse(404, 'ProductNotFound'),
    );
    const session = sessionIn(body);
    carts.remove(session, CHANNEL_IDS[channel]);
    products.forEach((product) =>
      carts.add(session, CHANNEL_IDS[channel], shop.id, {
        productId: product.productId,
        quantity: 1,
        itemOptions: standardOptions(product),
      }),
    );
  },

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

const CHANNELS = ['Delivery', 'Pickup', 'QR'] as const;

function sessionIn(body: Fields): Session {
  const deviceId = body.text('deviceId') || 'test-phone';
  const userId = body.text('userId');
  return userId ? { kind: 'user', userId, deviceId } : { kind: 'guest', deviceId };
}
