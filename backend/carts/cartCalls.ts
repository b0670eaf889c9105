/*
 * Answers the app's requests to show, fill, change, empty or move a basket, and to ask whether it
 * survives a change of place. `viewerOf` joins the session with the channel, place and offers
 * named in the body, and the handlers pass that viewer on. Under `cartCall` a handler works on
 * `world.carts` and returns a result code; the wrapper then prices whatever is stored, remembers
 * the amount for the device and sends it all. Under `placeCall` the code alone is sent. When lines
 * are added, changed or moved, the checks come before the write, so a refusal leaves the basket as
 * it was.
 */
import type { Cart } from '../../src/features/basket/data/cart';
import type { CartSummary } from '../../src/features/basket/data/basketSummary';
import type { ItemOption } from '../../src/features/restaurant/data/product';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
  responseResultInfoData,
} from '../../src/services/enums/responseResult';
import { type Call, type CallContext, call, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from '../places/distance';
import { lacksChoice } from '../stores/choices';
import { salesChannelIn } from '../stores/products';
import type { Shop } from '../stores/shops';
import { CHANNEL_IDS } from '../tenant/tenant';
import { cartAnswer, cartItem, type CartViewer } from './cartAnswer';
import { isQuantity, linesIn, obstacleAt, otherChannel, result, stateOf } from './cartRules';
import { recommendationsFor } from './recommendations';

const CART = 'mv/merchant/api/v1/cart';

/**
 * A call about the basket that the request's channel names. The handler does its work and says how it ended;
 * the answer is the whole basket in any case, since the app keeps it as it comes.
 */
const cartCall = (
  method: 'POST' | 'PUT' | 'DELETE',
  name: string,
  handler: (viewer: CartViewer, body: Fields) => ResponseResult | Cart,
): Call =>
  call(method, `${CART}/${name}`, 'guest', (context) => {
    const viewer = viewerOf(context);
    // A result ordered for a test is used up by this one call, and the handler is then not run at
    // all.
    const ended = context.world.carts.takeOrderedResult() ?? handler(viewer, context.body);
    // A whole basket comes back only from a switch of channel. It is already priced for the new
    // channel, whereas `viewer` still names the old one, where the basket is gone.
    if (!('infoCode' in ended)) return ended;
    const shown = cartAnswer(viewer, ended);
    const quote = { choice: viewer.choice ?? {}, amount: shown.discountedAmount ?? 0 };
    // Kept per device, because an order is placed on the terms that its device was shown. It
    // doesn't raise the basket's change number, so merely looking at a basket doesn't make it the
    // newer one at sign-in. Without a basket nothing is kept.
    context.world.carts.quote(context.session, viewer.salesChannelId, quote);
    return shown;
  });

/** Asks whether the basket survives a change of place. */
const placeCall = (
  name: string,
  access: 'guest' | 'user',
  handler: (viewer: CartViewer, body: Fields) => ResponseResult,
): Call =>
  call('POST', `${CART}/${name}`, access, (context) => ({
    responseResult:
      context.world.carts.takeOrderedResult() ?? handler(viewerOf(context), context.body),
  }));

export const cartCalls = [
  cartCall('POST', 'get', (viewer) => {
    // Read before the removal, so the answer still names the reason although the basket in it is
    // already empty.
    const state = stateOf(viewer);
    // The app tells the user that the restaurant's products are gone, so they must be.
    if (state.infoCode === Code.StoreNotFound) {
      viewer.world.carts.remove(viewer.session, viewer.salesChannelId);
    }
    return state;
  }),

  cartCall('POST', 'create', (viewer, body) => {
    const { world, session, salesChannelId } = viewer;
    const item = body.record('cartItem');
    const shop = world.stores.find(item.text('storeId'));
    const obstacle = obstacleAt(shop, viewer);
    // `obstacleAt` returns `Success` when nothing is in the way, so this test relies on that code
    // being 0. The same holds in `switchChannel` and `stateOf`.
    if (!shop || obstacle) return result(obstacle);

    const product = world.stores.product(shop, item.text('productId'), salesChannelId);
    if (!product) return result(Code.AllProductsNotFound);
    const cart = world.carts.find(session, salesChannelId);
    // `carts.add` would silently replace another restaurant's basket, so that case has to end
    // here.
    if (cart && cart.storeId !== shop.id) return result(Code.AllStoreMustSame);
    const quantity = item.number('quantity');
    // Whole numbers from 1 to `MAX_QUANTITY` pass; 0, 51, 1.5 and a missing quantity don't.
    if (!isQuantity(quantity)) return result(Code.QuantityNotValid, [product.name]);

    const { productId } = product;
    const itemOptions = optionsIn(item, productId, shop, viewer);
    // May raise the quantity of an equal line instead of adding one: 2 and 3 become 5. As 49 and 2
    // would exceed 50, they stay two lines.
    world.carts.add(session, salesChannelId, shop.id, { productId, quantity, itemOptions });
    return stateOf(viewer);
  }),

  // The product's page names the line inside `cartItem`, the basket beside it.
  cartCall('PUT', 'update', (viewer, body) => {
    const { world, session, salesChannelId } = viewer;
    const item = body.record('cartItem');
    const cart = world.carts.find(session, salesChannelId);
    const shop = shopOfCart(viewer);
    const line = lineOf(viewer, body.text('itemId') || item.text('itemId'));
    if (!cart || !shop || !line) return missingLine(viewer);
    const quantity = item.number('quantity');
    if (!isQuantity(quantity)) return result(Code.QuantityNotValid, [item.text('productName')]);

    // Options that are sent replace the old ones as a whole and are checked again; if the field is
    // absent, the line keeps what it had.
    const itemOptions = item.has('itemOptions')
      ? optionsIn(item, line.productId, shop, viewer)
      : line.itemOptions;
    // `line` is the very object held in the basket, so comparing by identity finds it. Its
    // `itemId` stays, and it is not joined with another line that has become equal to it.
    const lines = cart.lines.map((one) =>
      one === line ? { ...line, quantity, itemOptions } : one,
    );
    world.carts.put(session, salesChannelId, { ...cart, lines });
    return stateOf(viewer);
  }),

  // Without a line, the user has agreed to lose what the other channel lacks.
  cartCall('DELETE', 'delete-item', (viewer, body) => {
    if (!body.has('itemId')) return switchChannel(viewer, true);
    const { world, session, salesChannelId } = viewer;
    const cart = world.carts.find(session, salesChannelId);
    const line = lineOf(viewer, body.text('itemId'));
    if (!cart || !line) return missingLine(viewer);

    const lines = cart.lines.filter((one) => one !== line);
    world.carts.put(session, salesChannelId, { ...cart, lines });
    // Putting back an empty list removes the basket, and `stateOf` would then report
    // `CartNotFound` for what was a successful deletion.
    return lines.length > 0 ? stateOf(viewer) : result(Code.Success);
  }),

  cartCall('POST', 'switch-cart', (viewer, body) => switchChannel(viewer, body.flag('isApproved'))),

  call('POST', `${CART}/empty-user-cart`, 'guest', ({ body, session, world }) => {
    world.carts.remove(session, salesChannelIn(body, 'channel'));
    return true;
  }),

  call('POST', `${CART}/get-user-cart-summary`, 'guest', (context): CartSummary => {
    const { cart, totalAmount = 0 } = cartAnswer(viewerOf(context), result(Code.Success));
    const isDelivery = context.body.text('channel') === CHANNEL_IDS.Delivery;
    const minimum = cart?.items?.[0]?.storeInfo?.deliveryInfo?.minimumBasketAmount ?? 0;
    // `itemCount` counts lines, not pieces: one line with a quantity of 3 counts as 1.
    // `totalAmount` is the sum before the discount of campaigns and coupons.
    return {
      cartType: isDelivery ? 0 : 1,
      itemCount: cart?.items?.length ?? 0,
      totalAmount,
      minimumBasketAmount: isDelivery ? minimum : 0,
    };
  }),

  call('POST', `${CART}/cart-item`, 'guest', (context) => {
    const viewer = viewerOf(context);
    const line = lineOf(viewer, context.body.text('itemId'));
    const shop = shopOfCart(viewer);
    if (!line || !shop) return { responseResult: missingLine(viewer) };
    return { cartItem: cartItem(line, shop, viewer), responseResult: result(Code.Success) };
  }),

  call('POST', `${CART}/get-recommendation`, 'guest', (context) =>
    recommendationsFor(viewerOf(context)),
  ),

  placeCall('address-control', 'user', (viewer, body) => {
    const address = viewer.world.addresses.find(viewer.session, body.text('addressId'));
    if (!address) return result(Code.AddressChangeError);
    const hasCart = viewer.world.carts.find(viewer.session, viewer.salesChannelId);
    // The app takes "no basket" for an error here, and this code for "nothing stands in the way".
    if (!hasCart) return result(Code.CartAddressNotFound);
    return moveTo({ ...viewer, position: address }, body.flag('isApproved'));
  }),

  placeCall('device-address-control', 'guest', (viewer, body) => {
    // Read again here because `viewerOf` falls back to a stored address, while this call must fail
    // when the device sends no usable position.
    const position = positionFrom(body.number('latitude'), body.number('longitude'));
    if (!position) return result(Code.DeviceAddressdNotFound);
    const hasCart = viewer.world.carts.find(viewer.session, viewer.salesChannelId);
    return hasCart
      ? moveTo({ ...viewer, position }, body.flag('isApproved'))
      : result(Code.CartNotFound);
  }),
];

/**
 * Coordinates in the request win over the position known for the session, so delivery is judged by
 * where the app says the customer is.
 */
function viewerOf({ world, session, body }: CallContext): CartViewer {
  const sent = positionFrom(body.number('latitude'), body.number('longitude'));
  return {
    world,
    session,
    salesChannelId: salesChannelIn(body, 'channel'),
    position: sent ?? world.addresses.positionOf(session),
    choice: {
      campaignId: body.text('campaignId'),
      couponCode: body.text('couponCode'),
      bestOfferCampaignCode: body.text('bestOfferCampaignCode'),
    },
  };
}

/**
 * Gives the stored object itself, not a copy. Nothing comes back if either the basket or the line
 * is missing; `missingLine` tells the two apart.
 */
const lineOf = ({ world, session, salesChannelId }: CartViewer, itemId: string) =>
  world.carts.find(session, salesChannelId)?.lines.find((line) => line.itemId === itemId);

const shopOfCart = ({ world, session, salesChannelId }: CartViewer) =>
  world.stores.find(world.carts.find(session, salesChannelId)?.storeId ?? '');

const missingLine = ({ world, session, salesChannelId }: CartViewer) =>
  result(world.carts.find(session, salesChannelId) ? Code.CartItemNotFound : Code.CartNotFound);

/** The options that a request chooses. The app lets nobody go on before all that is required is chosen. */
function optionsIn(item: Fields, productId: string, shop: Shop, viewer: CartViewer): ItemOption[] {
  const options = item.records('itemOptions').map(optionFrom);
  const find = (id: string) => viewer.world.stores.product(shop, id, viewer.salesChannelId);
  const product = find(productId);
  // `find` lets the check follow an option into the product it stands for. If the channel doesn't
  // sell the product itself, there is nothing to check against and the options pass as sent.
  const isIncomplete = product && lacksChoice(product, options, find);
  return isIncomplete ? refuse(400, 'RequiredChoiceMissing') : options;
}

/**
 * `carts.add` compares options as JSON text, so the order of these keys decides whether equal
 * wishes join one line. Prices are not read from the request. `subItemOptions` stays absent unless
 * sent, which `withPrices` treats differently from an empty list.
 */
const optionFrom = (option: Fields): ItemOption => ({
  choiceGroupId: option.text('choiceGroupId'),
  choiceGroupName: option.text('choiceGroupName'),
  choiceItemId: option.text('choiceItemId'),
  choiceItemName: option.text('choiceItemName'),
  actionWayInfoValue: option.number('actionWayInfoValue') ?? 0,
  isSelected: option.flag('isSelected'),
  ...(option.has('subItemOptions') && {
    subItemOptions: option.records('subItemOptions').map(optionFrom),
  }),
});

/** Moves the basket to the other channel and answers with it as it is there; else it stays as it is. */
function switchChannel(viewer: CartViewer, isApproved: boolean): ResponseResult | Cart {
  const { world, session, salesChannelId } = viewer;
  const cart = world.carts.find(session, salesChannelId);
  if (!cart) return result(Code.CartNotFound);
  const target = { ...viewer, salesChannelId: otherChannel(salesChannelId) };
  if (target.salesChannelId === CHANNEL_IDS.Delivery) {
    // The app sends where the user wanted to collect the order, which is not where it would be brought.
    target.position = world.addresses.positionOf(session) ?? viewer.position;
  }
  const shop = world.stores.find(cart.storeId);
  const obstacle = obstacleAt(shop, target);
  // A restaurant that doesn't sell in the target channel is reported as not found, but the basket
  // stays: only the `get` call removes it for that code.
  if (!shop || obstacle === Code.NoProductsFoundInThisChannel) return result(Code.StoreNotFound);
  if (obstacle) return result(obstacle);

  // Takes the old `viewer`, because the names of missing products must come from the channel that
  // still sells them.
  const { sold, missingNames } = linesIn(target.salesChannelId, cart.lines, shop, viewer);
  if (sold.length === 0) return result(Code.AllProductsNotFound, missingNames);
  // If one of three lines is missing, the user is first asked with its name; once approved, the
  // other two move. With no line left, approval would not help, so that case ends above.
  if (missingNames.length > 0 && !isApproved) {
    return result(Code.SomeProductsNotFound, missingNames);
  }
  // Replaces any basket already in the target channel. It has to come before `stateOf(target)`,
  // which reads the basket from there.
  world.carts.put(session, target.salesChannelId, { storeId: shop.id, lines: sold });
  world.carts.remove(session, salesChannelId);
  return cartAnswer(target, stateOf(target));
}

/** Whether the basket can stay when its owner orders to another place. Once approved, it goes if it must. */
function moveTo(viewer: CartViewer, isApproved: boolean): ResponseResult {
  const { world, session, salesChannelId, position } = viewer;
  const shop = shopOfCart(viewer);
  // `position` is the new place here, since both callers overwrite it in the viewer. A basket
  // whose restaurant is no longer found is treated like one that can't be delivered.
  if (shop && world.stores.serves(shop, salesChannelId, position)) return result(Code.Success);
  if (!isApproved) return result(Code.AddressChangeInfo);
  world.carts.remove(session, salesChannelId);
  // The result is a success in both cases; the extra entry is what tells the app that the basket
  // was deleted.
  return result(Code.Success, [responseResultInfoData.SuccessCartDelete]);
}
