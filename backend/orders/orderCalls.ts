/*
 * Declares the HTTP calls for a signed-in user's orders: listing, rating, placing, repeating,
 * cancelling and following them. The handlers look orders up by the session's user, leave changes
 * to `world.orders` or to the imported functions, and turn an order into the app's shape through
 * `recordOf`. Query numbers for channels are first translated into channel names. An order that
 * cannot be found is mostly a 404, but cancelling reports it as no success.
 */
import type { OrderRating, RatingQuestion } from '../../src/features/orders/data/rating';
import type { RepeatOrderResult } from '../../src/features/orders/data/repeatOrder';
import type { MerchantType } from '../../src/services/channel/merchant';
import { OrderParameterType, OrderStatusCodeEnum } from '../../src/services/enums/orderEnums';
import type { UserSession } from '../accounts/sessions';
import { answer, call, type CallContext, type FullAnswer, page, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from '../places/distance';
import { CHANNEL_IDS } from '../tenant/tenant';
import { addOrder } from './addOrder';
import { orderRecord } from './orderRecord';
import type { PlacedOrder } from './placedOrder';
import { isActive } from './progress';
import { DELIVERY_QUESTIONS, PICKUP_QUESTIONS } from './ratingQuestions';
import { repeatOrder } from './repeatOrder';

const ORDERS = 'mv/merchant/api/v1/orders';

type OwnCall = CallContext<UserSession>;

/**
 * `rate` is passed by value while this array is being built, which works because function
 * declarations are hoisted; as a `const` further down it would throw on loading. The `const`
 * helpers below are touched only when a request comes in.
 */
export const orderCalls = [
  call('GET', ORDERS, 'user', (context) => {
    const { query, world, session } = context;
    const channels = channelsIn(query);
    // Any other value, or none, asks for the finished orders.
    const wantsActive = query.number('orderParameterType') === OrderParameterType.Active;
    const found = world.orders
      .of(session.userId)
      .filter((order) => channels.includes(order.channel) && isActive(order) === wantsActive);
    return listAnswer(found, context);
  }),

  call('GET', `${ORDERS}/delivery-point-info`, 'user', () => DELIVERY_QUESTIONS),
  call('GET', `${ORDERS}/pickup-point-info`, 'user', () => PICKUP_QUESTIONS),

  call('PUT', `${ORDERS}/delivery-point-info-update/:orderId`, 'user', rate),
  call('PUT', `${ORDERS}/pickup-point-info-update/:orderId`, 'user', rate),
  call('PUT', `${ORDERS}/qr-point-info-update/:orderId`, 'user', rate),

  call('POST', `${ORDERS}/add-order`, 'user', addOrder),

  call('POST', `${ORDERS}/repeat-order`, 'user', (context): RepeatOrderResult => {
    // An ordered result goes first and is the whole answer; `repeatOrder` does not run then.
    const ordered = context.world.carts.takeOrderedResult();
    return ordered ? { responseResult: ordered } : repeatOrder(context);
  }),

  call('PUT', `${ORDERS}/cancel-order`, 'user', ({ body, world, session }) => {
    const order = world.orders.find(session.userId, body.text('orderId'));
    // An unknown order and one that is past cancelling give the same answer, false.
    return { isSuccess: order !== undefined && world.orders.cancel(order) };
  }),

  call('GET', `${ORDERS}/last-order/:storeId`, 'user', (context) => {
    const { query, params, world, session } = context;
    const channels = channelsIn(query);
    // Orders come latest first, so the first finished match is the last one. Without a match the
    // handler returns undefined instead of refusing.
    const last = world.orders
      .of(session.userId)
      .find(
        (order) =>
          order.shop.id === params.storeId && channels.includes(order.channel) && !isActive(order),
      );
    return last && recordOf(last, context);
  }),

  // Two names after "orders": every call with a name of its own stands above.
  call('GET', `${ORDERS}/:merchant/:orderId`, 'user', (context) => {
    // This pattern would also catch an unlisted path of the same length, so a first part that
    // names no channel is refused before an order is looked up.
    if (!isChannelName(context.params.merchant)) refuse(404, 'NotFound');
    return recordOf(ownOrder(context), context);
  }),

  call('GET', 'mv/merchant/api/v1/order-tracking/:orderId', 'user', (context) => {
    const order = ownOrder(context);
    if (order.channel !== 'Delivery') refuse(404, 'OrderNotFound');
    // Reading has an effect here: for an own courier on the way, each call counts as a sighting
    // and can end in delivery, with its reward.
    return context.world.orders.lookForCourier(order);
  }),
];

/** What is ordered at the restaurant by QR code stands among the take-away orders. */
const CHANNELS: Record<string, MerchantType[]> = {
  0: ['Delivery'],
  1: ['Pickup', 'QR'],
  3: ['QR'],
};

/**
 * Unknown numbers add nothing, and no number at all means no channels and so an empty list. Asking
 * for 1 and 3 lists QR twice, which does not matter to `includes`.
 */
const channelsIn = (query: Fields) =>
  query.texts('channel').flatMap((number) => CHANNELS[number] ?? []);

const isChannelName = (name = '') =>
  Object.keys(CHANNEL_IDS).some((channel) => channel.toLowerCase() === name.toLowerCase());

const ownOrder = ({ world, session, params }: OwnCall): PlacedOrder =>
  world.orders.find(session.userId, params.orderId ?? '') ?? refuse(404, 'OrderNotFound');

function recordOf(order: PlacedOrder, { world, session, query }: OwnCall) {
  const position = positionFrom(query.number('Latitude'), query.number('Longitude'));
  return orderRecord(order, { world, session, position });
}

/** The app tells "no orders yet" by `data` being null. */
function listAnswer(orders: PlacedOrder[], context: OwnCall): FullAnswer {
  const records = orders.map((order) => recordOf(order, context));
  const { body } = page(records, context.query);
  // Judged by all orders found and not by the page, so a page past the end is not mistaken for
  // having no orders.
  return orders.length > 0 ? answer(body) : answer({ ...body, data: null });
}

/** Without an order in the answer, the app knows that the rating was refused. */
function rate(context: OwnCall) {
  const { world, body } = context;
  const order = ownOrder(context);
  const rating = ratingFrom(body);
  // A question without points counts as 0 and spoils the rating: 5 and a missing one are refused.
  // An empty list passes, so a comment alone is enough.
  const isValid = rating.pointInfoV2Detail?.every(({ point = 0 }) => point >= 1 && point <= 5);
  if (!isValid || order.status !== OrderStatusCodeEnum.Delivered) return null;

  world.orders.rate(order, rating);
  return recordOf(order, context);
}

/**
 * Copies the known fields one by one, so nothing else from the body reaches the stored order.
 * Comments are cut to 100 characters.
 */
const ratingFrom = (body: Fields): OrderRating => ({
  comment: body.text('comment').slice(0, 100),
  pointInfoV2Detail: body.records('pointInfoV2Detail').map((question): RatingQuestion => ({
    code: question.text('code'),
    title: question.text('title'),
    question: question.text('question'),
    details: question.texts('details'),
    point: question.number('point'),
    pointInfoV2SubDetail: question
      .records('pointInfoV2SubDetail')
      .map((detail) => ({ name: detail.text('name'), isSelected: true })),
  })),
});
