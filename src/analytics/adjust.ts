/*
 * Turns what users do into attribution events, and starts the service that receives them. A few
 * factories each fix a token and a list of parameters, and the exported functions are what they
 * return. Each event passes through `track`, which drops parameters without a value and keeps the
 * order of the others. The factories are called while the module loads, above their own
 * definitions, so they must stay hoisted function declarations.
 */
import type { Cart, CartBlock } from '#/features/basket/data/cart';
import { quietly } from '#/platform/attempt';
import {
  releaseAttributionListeners,
  setAttributionPushToken,
  startAttribution,
  trackAttributionEvent,
} from '#/platform/attribution';
import type { AttributionEvent } from '#/platform/attribution.types';
import { readPushToken } from '#/platform/pushMessages';
import { env, isProduction } from '#/services/env';
import { logger } from '#/services/logger/logger';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { adjustEventTokens } from './adjustEventTokens';

/**
 * Starts the service, which may call back later with a link. `deeplinkUrl` is the one that opened the app, if one
 * did.
 */
export async function adjustInit(
  followLink: (link?: string) => void,
  deeplinkUrl?: string,
): Promise<void> {
  // The service starts before the push token is awaited, so a slow or failing read of the token
  // does not hold it up.
  startAttribution({
    appToken: env.ADJUST_TOKEN,
    // The log of the service may hold the push token.
    isVerbose: !isProduction,
    // An empty reported link falls back to the launch link as well, hence `||`. With a launch link
    // the listeners are released after the first report; without one they stay, and a later link
    // is followed too.
    onDeferredLink: (link) => {
      followLink(link || deeplinkUrl);
      if (deeplinkUrl) releaseAttributionListeners();
    },
  });
  // A token that cannot be read is only logged: the caller's promise still resolves, and events go
  // out without it.
  try {
    const pushToken = await readPushToken();
    if (pushToken) setAttributionPushToken(pushToken);
  } catch (error) {
    logger.error('Error in adjustInit', String(error));
  }
}

export const adjustEventForRestaurantSelected = userEvent(adjustEventTokens.restaurantSelected);
export const adjustEventForSignUp = userEvent(adjustEventTokens.signUp);
export const adjustEventForLogin = userEvent(adjustEventTokens.login);

export const adjustEventForViewItem = itemEvent(adjustEventTokens.viewItem);
export const adjustEventForViewItemDorvel = itemEvent(adjustEventTokens.viewItemDorvel);
export const adjustEventForViewItemPikaro = itemEvent(adjustEventTokens.viewItemPikaro);

/**
 * The '0' makes this event send a price or quantity of null as '0'; the two below leave such a
 * parameter out.
 */
export const adjustEventForAddToCart = addToCartEvent(adjustEventTokens.addToCart, '0');
export const adjustEventForAddToCartForDorvel = addToCartEvent(adjustEventTokens.addToCartDorvel);
export const adjustEventForAddToCartForPikaro = addToCartEvent(adjustEventTokens.addToCartPikaro);

export const adjustEventForViewCart = cartEvent(adjustEventTokens.viewCart);
export const adjustEventForBeginCheckout = cartEvent(adjustEventTokens.beginCheckout);
export const adjustEventForBeginCheckoutPikaro = cartEvent(adjustEventTokens.beginCheckoutPikaro);
export const adjustEventForBeginCheckoutDorvel = cartEvent(adjustEventTokens.beginCheckoutDorvel);

export const adjustEventForPurchase = purchaseEvent(adjustEventTokens.purchase);
export const adjustEventForPurchasePikaro = purchaseEvent(adjustEventTokens.purchasePikaro);
export const adjustEventForPurchaseDorvel = purchaseEvent(adjustEventTokens.purchaseDorvel);
export const adjustEventForPurchaseBelkora = purchaseEvent(adjustEventTokens.purchaseBelkora);

/**
 * The cart block with the `discountedAmount` that stands beside it in the answer. The block alone has no
 * amount, and its events would report a revenue of 0.
 */
type CartWithAmount = CartBlock & { discountedAmount: number | undefined };

/**
 * The empty list comes first, so that an absent cart still has items to go through; the amount
 * comes last, so that it wins over a field of the same name in the cart.
 */
export const withAmount = ({ cart, discountedAmount }: Cart): CartWithAmount => ({
  items: [],
  ...cart,
  discountedAmount,
});

function userEvent(token: string) {
  return (userId = ''): void => track(token, [['user_id', userId], sessionId()]);
}

function itemEvent(token: string) {
  return (userId = '', productId = ''): void =>
    track(token, [['user_id', userId], ['item_id', productId], sessionId()]);
}

/** `withoutText` stands for a price or quantity of null; without it, such a parameter is not sent. */
function addToCartEvent(token: string, withoutText?: string) {
  // The defaults stand in for omitted arguments only. An omitted price is sent as '0', while null
  // gets past the default and ends as `withoutText`.
  return (
    userId = '',
    productId = '',
    price: number | null = 0,
    quantity: number | null = 0,
  ): void =>
    track(token, [
      ['user_id', userId],
      ['item_id', productId],
      ['value', price?.toString() ?? withoutText],
      ['quantity', quantity?.toString() ?? withoutText],
      sessionId(),
    ]);
}

/**
 * The key `item_id` is repeated for each line of the cart. Lines with quantities 2 and 1 give two
 * ids and one quantity of '3'. An unknown amount drops `value`, but an amount of 0 is sent as '0'.
 */
function cartEvent(token: string) {
  return quietly((userId?: string, cart?: CartWithAmount | null) =>
    track(token, [
      ['user_id', userId ?? ''],
      sessionId(),
      ...itemIds(cart),
      ['quantity', quantityOf(cart)],
      ['value', cart?.discountedAmount?.toString()],
    ]),
  );
}

/**
 * The amount goes out twice, as a text parameter and as the revenue. If it is unknown the
 * parameter is dropped, yet the revenue still says 0 TRY.
 */
function purchaseEvent(token: string) {
  return quietly((userId?: string, cart?: CartWithAmount | null) =>
    track(
      token,
      [
        ['user_id', userId ?? ''],
        sessionId(),
        ...itemIds(cart),
        ['value', cart?.discountedAmount?.toString()],
        ['currency', 'TRY'],
        ['quantity', quantityOf(cart)],
      ],
      { amount: cart?.discountedAmount ?? 0, currency: 'TRY' },
    ),
  );
}

/**
 * A value of undefined means that the parameter is not sent; an empty text is sent as it is.
 */
type Parameter = [key: string, value: string | undefined];

function track(token: string, parameters: Parameter[], revenue?: AttributionEvent['revenue']) {
  // Compares with undefined instead of testing for truth, because a guest's empty `user_id` has to
  // stay.
  const sent = parameters.filter((one): one is [string, string] => one[1] !== undefined);
  trackAttributionEvent({ token, parameters: sent, revenue });
}

/** Read for each event: the stored id is the one that all services know. */
const sessionId = (): Parameter => [
  'session_id',
  getItemFromStorage(StorageKeyEnum.SessionId) ?? '',
];

/**
 * One entry for each line, without merging: a product on two lines is named twice.
 */
const itemIds = (cart?: CartBlock | null) =>
  (cart?.items ?? []).map(({ productId }): Parameter => ['item_id', productId]);

/**
 * Adds up pieces, not lines, and gives '0' for a missing or empty cart.
 */
const quantityOf = (cart?: CartBlock | null) =>
  String((cart?.items ?? []).reduce((sum, { quantity }) => sum + quantity, 0));
