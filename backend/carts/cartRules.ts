import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '../../src/services/enums/responseResult';
import type { Shop } from '../stores/shops';
import { channelOf } from '../stores/products';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { CartViewer } from './cartAnswer';
import { type CartLine, MAX_QUANTITY } from './carts';

export const result = (infoCode: number, infoData: string[] = []): ResponseResult => ({
  infoCode,
  infoData,
});

export const isQuantity = (quantity: number | undefined): quantity is number =>
  quantity !== undefined && Number.isInteger(quantity) && quantity >= 1 && quantity <= MAX_QUANTITY;

/** What keeps this customer from ordering at this store in this channel; `Success` when nothing does. */
export function obstacleAt(shop: Shop | undefined, viewer: CartViewer): number {
  const { world, session, position, salesChannelId } = viewer;
  if (!shop?.isActive) return Code.StoreNotFound;
  if (!world.stores.offers(shop, salesChannelId)) return Code.NoProductsFoundInThisChannel;
  if (salesChannelId === CHANNEL_IDS.Delivery) {
    if (session.kind === 'user' && !world.addresses.activeAddressOf(session)) {
      return Code.UserAddressNotFound;
    }
    if (!position) return Code.DeviceAddressdNotFound;
    if (!world.stores.serves(shop, salesChannelId, position)) return Code.StoreDontWorkToAddress;
  }
  const sells = world.stores.isOpen(shop) || world.stores.takesScheduledOrders(shop);
  return sells ? Code.Success : Code.StoreCurrentlyUnavailable;
}

/** The other of the two channels between which a basket can move. */
export const otherChannel = (salesChannelId: string): string =>
  channelOf(salesChannelId) === 'Pickup' ? CHANNEL_IDS.Delivery : CHANNEL_IDS.Pickup;

/** The lines that a channel sells, and the names of the others. */
export function linesIn(
  salesChannelId: string,
  lines: CartLine[],
  shop: Shop,
  { world, salesChannelId: current }: CartViewer,
) {
  const isSold = ({ productId }: CartLine) =>
    world.stores.product(shop, productId, salesChannelId) !== undefined;
  return {
    sold: lines.filter(isSold),
    missingNames: lines
      .filter((line) => !isSold(line))
      .map(({ productId }) => world.stores.product(shop, productId, current)?.name ?? productId),
  };
}

/**
 * What is to be said about a basket whenever it is shown. That an address is missing is said when something
 * is added or ordered.
 */
export function stateOf(viewer: CartViewer): ResponseResult {
  const { world, session, salesChannelId, choice } = viewer;
  const cart = world.carts.find(session, salesChannelId);
  if (!cart) return result(Code.CartNotFound);
  const obstacle = obstacleAt(world.stores.find(cart.storeId), viewer);
  if (
    obstacle &&
    obstacle !== Code.UserAddressNotFound &&
    obstacle !== Code.DeviceAddressdNotFound
  ) {
    return result(obstacle);
  }
  const areBothChosen = choice?.campaignId && choice.couponCode;
  return result(areBothChosen ? Code.CouponAndCampaignCodeCannotApplyTogether : Code.Success);
}
