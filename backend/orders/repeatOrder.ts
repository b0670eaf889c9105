import type { CartBlock } from '../../src/features/basket/data/cart';
import type { OrderItem } from '../../src/features/orders/data/order';
import type { RepeatOrderResult } from '../../src/features/orders/data/repeatOrder';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '../../src/services/enums/responseResult';
import type { UserSession } from '../accounts/sessions';
import { cartAnswer, cartItem, type CartViewer } from '../carts/cartAnswer';
import { obstacleAt, result } from '../carts/cartRules';
import type { CallContext } from '../core/call';
import type { Fields } from '../core/fields';
import { distanceBetween, positionFrom } from '../places/distance';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { PlacedOrder } from './placedOrder';

/** In metres, from somebody who wants to collect an order: worth a hint, and worth a question. */
const FAR = 1500;
const VERY_FAR = 10_000;

/** Puts an earlier order into the basket again, or says what stands in the way. */
export function repeatOrder({ world, session, body }: CallContext<UserSession>): RepeatOrderResult {
  const order = world.orders.find(session.userId, body.text('orderId'));
  if (!order) return { responseResult: result(Code.Error) };

  const here = positionFrom(body.number('latitude'), body.number('longitude'));
  const viewer: CartViewer = {
    world,
    session,
    // What was eaten at the restaurant can be brought home the next time.
    salesChannelId: body.text('channel') || CHANNEL_IDS[order.channel],
    position: here ?? world.addresses.positionOf(session),
  };
  const distance = order.channel === 'Pickup' && here ? distanceBetween(order.shop, here) : 0;
  const obstacle = obstacleTo(order, viewer, distance, body);
  if (obstacle) return { responseResult: obstacle, cart: preview(order, viewer) };

  const { shop, items } = order;
  for (const item of items) {
    world.carts.add(session, viewer.salesChannelId, shop.id, lineOf(item));
  }
  const { cart } = cartAnswer(viewer, result(Code.Success));
  return { responseResult: result(successCode(order, cart, distance)), cart };
}

/** What cannot be helped comes first. So nobody empties a basket for an order that is refused after all. */
function obstacleTo(
  { shop, items }: PlacedOrder,
  viewer: CartViewer,
  distance: number,
  approved: Fields,
): ResponseResult | undefined {
  const { world, session, salesChannelId } = viewer;
  const inTheWay = obstacleAt(shop, viewer);
  if (inTheWay !== Code.Success) return result(inTheWay);

  const missing = items.filter(
    ({ productId = '' }) => !world.stores.product(shop, productId, salesChannelId),
  );
  if (missing.length > 0) {
    const code =
      missing.length < items.length ? Code.SomeProductsNotFound : Code.AllProductsNotFound;
    return result(
      code,
      missing.map(({ productName = '' }) => productName),
    );
  }

  const cart = world.carts.find(session, salesChannelId);
  if (cart && cart.storeId !== shop.id && !approved.flag('isDeleteCartApprove')) {
    return result(Code.CartStoreIdOrderStoreIdInfo);
  }
  if (distance > VERY_FAR && !approved.flag('isLocationDistanceConfirmed')) {
    return result(Code.PickupDistanceInfo);
  }
  if (!world.stores.isOpen(shop) && !approved.flag('isScheduledOrderApprove')) {
    return result(Code.ScheduledOrderInfo);
  }
  return undefined;
}

/** The question about the way shows the address of the restaurant, which stands on the lines. */
const preview = ({ items, shop }: PlacedOrder, viewer: CartViewer): CartBlock => ({
  items: items.flatMap(
    (item, index) => cartItem({ ...lineOf(item), itemId: String(index) }, shop, viewer) ?? [],
  ),
});

const lineOf = ({ productId = '', quantity = 1, itemOptions = [] }: OrderItem) => ({
  productId,
  quantity,
  itemOptions,
});

function successCode({ items }: PlacedOrder, cart: CartBlock | null | undefined, distance: number) {
  const hasNewPrice = items.some(({ productId, price }) =>
    cart?.items?.some((item) => item.productId === productId && item.price !== price),
  );
  if (hasNewPrice) return Code.ProductChangedPrice;
  return distance > FAR ? Code.StoreDistanceInfo : Code.Success;
}
