/*
 * Turns a stored basket into an order through a fixed run of checks, each of which ends the
 * request with its own error code. The request is first compared with an order just placed, then
 * the basket is priced again, then the shop, the minimum and the time are checked, and only then
 * does payment begin. Payment may need a second request, for a bank page or a code; in that case
 * the basket stays and the next request runs through the same checks again. The basket is removed
 * only once the order exists.
 */
import type { CartBlock, CartItem } from '../../src/features/basket/data/cart';
import {
  type AddOrderResult,
  CheckoutPaymentTypeEnum as Outcome,
} from '../../src/features/checkout/data/addOrder';
import type { OrderItem } from '../../src/features/orders/data/order';
import { responseResultInfoCodeMessage as Code } from '../../src/services/enums/responseResult';
import type { UserSession } from '../accounts/sessions';
import { cartAnswer, type CartViewer } from '../carts/cartAnswer';
import { obstacleAt, result } from '../carts/cartRules';
import { type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { isRunning } from '../stores/openingHours';
import { channelOf, salesChannelIn } from '../stores/products';
import type { Shop } from '../stores/shops';
import { CHANNEL_IDS } from '../tenant/tenant';
import { toKurus } from '../wallet/ledger';
import { orderRecord } from './orderRecord';
import { settle } from './payment';
import { scheduledTime } from './progress';

type Context = CallContext<UserSession>;

/** Places the basket as an order, or says what has to be done first. A refusal leaves the basket as it is. */
export function addOrder(context: Context): AddOrderResult {
  const { world, session, body } = context;
  const request = body.record('order');
  // Has to come before the basket is priced: a repeated request finds no basket, and pricedCart
  // would answer it with UserCartNotFound.
  if (isSentAgain(context, request.text('salesChannelId'))) {
    refuse(400, 'OrderIsAlreadyProcessing');
  }

  const viewer = viewerOf(context, request);
  const { shop, cart, amount, discount, total } = pricedCart(viewer);
  checkBasket(cart, total, shop, viewer);
  checkTime(request.text('orderScheduledDate'), shop, viewer);

  // Payment comes after the checks above, so nobody is sent to a bank page for an order that the
  // shop, the minimum or the time rules out.
  const settlement = settle(context, shop, total);
  if (!settlement.isReady) return settlement.answer;

  const order = world.orders.place({
    userId: session.userId,
    shop,
    channel: channelOf(viewer.salesChannelId) ?? 'Delivery',
    items: (cart.items ?? []).map(orderItem),
    amount,
    discount,
    serviceFee: cart.serviceFee ?? 0,
    campaign: cart.campaign,
    couponCode: cart.couponCode,
    payments: settlement.payments,
    transfers: settlement.transfers,
    address: world.addresses.find(session, request.text('addressId')),
    note: request.text('orderNote'),
    dontPressDoorbell: request.flag('dontPressDoorbell'),
    contactlessDelivery: request.flag('contactlessDelivery'),
    orderMode: request.number('orderMode'),
    scheduledFor: request.text('orderScheduledDate') || undefined,
    preOrderId: request.text('preOrderId'),
  });
  // The basket is still there at this point, so the customer can try again with another way to
  // pay.
  if (!order) refuse(400, 'NOT_SUFFICIENT_FUNDS');

  // From here on a repeat of the request is recognised by isSentAgain, which looks for a missing
  // basket together with a recent order.
  world.carts.remove(session, viewer.salesChannelId);
  return { status: { code: Outcome.NONSECURE }, order: orderRecord(order, viewer) };
}

/**
 * The answer to an order can get lost, and the bank's page can end twice. The next request then finds that
 * the basket has just become an order, which must not look like a failure.
 */
const isSentAgain = ({ world, session }: Context, salesChannelId: string) =>
  !world.carts.find(session, salesChannelId) &&
  world.orders.hasJustOrdered(session.userId, channelOf(salesChannelId));

/** The basket on the terms that its owner has seen last. */
function viewerOf({ world, session }: Context, order: Fields): CartViewer {
  const salesChannelId = salesChannelIn(order, 'salesChannelId');
  const address = world.addresses.find(session, order.text('addressId'));
  // Only delivery insists on an address; on another channel the position may stay undefined.
  if (salesChannelId === CHANNEL_IDS.Delivery && !address) refuse(400, 'AddressNotFound');
  return {
    world,
    session,
    salesChannelId,
    position: address,
    choice: world.carts.quoteFor(session, salesChannelId)?.choice,
  };
}

function pricedCart(viewer: CartViewer) {
  const { world, session, salesChannelId, choice } = viewer;
  const stored = world.carts.find(session, salesChannelId);
  const shop = stored && world.stores.find(stored.storeId);
  const answer = cartAnswer(viewer, result(Code.Success));
  if (!shop || !answer.cart) refuse(400, 'UserCartNotFound');
  if (choice?.campaignId && choice.couponCode) refuse(400, 'UserCartError');

  const { cart, amount = 0, discount = 0, discountedAmount = 0 } = answer;
  // A campaign may have ended since the customer looked, or another device may have changed the basket.
  const quote = world.carts.quoteFor(session, salesChannelId);
  // A basket with quotes but none for this session is refused as well, since undefined differs
  // from the number. If the customer saw 120 and the basket now comes to 135, the order stops
  // here. Baskets without quotes skip the comparison.
  if (stored.quotes && quote?.amount !== discountedAmount) refuse(400, 'PriceDisputeError');
  // Only the total is turned into kuruş, for the minimum and the payment; amount and discount stay
  // as the cart answer gave them.
  return { shop, cart, amount, discount, total: toKurus(discountedAmount) };
}

/** The minimum counts what is to be paid, the delivery fee included, unless that is nothing at all. */
function checkBasket(
  { items = [] }: CartBlock,
  total: number,
  shop: Shop,
  viewer: CartViewer,
): void {
  const obstacle = obstacleAt(shop, viewer);
  if (obstacle === Code.StoreNotFound) refuse(400, 'StoreNotFound');
  // Whatever else stands in the way reaches the app under this one code.
  if (obstacle !== Code.Success) refuse(400, 'StoreIsNotAvailable');

  const [first] = items;
  // A single line whose flag is exactly false lifts the minimum; a missing flag does not, and the
  // quantity plays no part.
  const needsNoMinimum = items.length === 1 && first?.isEnableForPublicSale === false;
  const isDelivery = viewer.salesChannelId === CHANNEL_IDS.Delivery;
  // Both sides are kuruş. With a minimum of 150 lira, a total of 14990 is too little, while 15000
  // and 0 both pass.
  const isTooLittle = total > 0 && total < toKurus(shop.minimumBasketAmount);
  if (isDelivery && !needsNoMinimum && isTooLittle) {
    refuse(400, 'MinBasketAmountError');
  }
}

function checkTime(scheduledFor: string, shop: Shop, { world }: CartViewer): void {
  // Without a date the order is for now, so the shop has to be open at this moment.
  if (!scheduledFor) {
    if (!world.stores.isOpen(shop)) refuse(400, 'StoreIsNotAvailable');
    return;
  }
  if (!world.stores.takesScheduledOrders(shop)) refuse(400, 'StoreScheduledOrderIsNotAvailable');
  const time = scheduledTime(scheduledFor);
  const isInHours = world.stores.shiftsOf(shop)?.some(isRunning(time));
  // A time equal to now is already too late, and a shop without known shifts gives undefined for
  // isInHours, which refuses too.
  if (time <= world.clock.now() || !isInHours) refuse(400, 'InvalidOrderScheduledDate');
}

const orderItem = (item: CartItem): OrderItem => ({
  productId: item.productId,
  productName: item.productName,
  quantity: item.quantity,
  amount: item.amount,
  discountedPrice: item.discountedAmount,
  price: item.price,
  discount: item.discount,
  productImage: item.productImage,
  itemOptions: item.itemOptions,
});
