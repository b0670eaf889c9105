import type { SalesChannelId } from '#/services/channel/salesChannel';
import { BASKET_KEY } from '#/services/query/sharedKeys';

export const GET_BASKET_KEY = 'GET_BASKET_KEY';
export const GET_BASKET_SUMMARY_KEY = 'GET_BASKET_SUMMARY_KEY';
export const GET_BASKET_ITEM_KEY = 'GET_BASKET_ITEM_KEY';
export const UPDATE_BASKET_KEY = 'UPDATE_BASKET_KEY';
export const SWITCH_BASKET_KEY = 'SWITCH_BASKET_KEY';
export const DELETE_BASKET_KEY = 'DELETE_BASKET_KEY';
export const CREATE_BASKET_ITEM_KEY = 'CREATE_BASKET_ITEM_KEY';
export const UPDATE_BASKET_ITEM_KEY = 'UPDATE_BASKET_ITEM_KEY';
export const DELETE_BASKET_ITEM_KEY = 'DELETE_BASKET_ITEM_KEY';

export const basketKeyFactory = {
  basket: [BASKET_KEY],
  getBasket: (salesChannelId: SalesChannelId) => [BASKET_KEY, GET_BASKET_KEY, salesChannelId],
  /** What the channel's basket was last asked for with. */
  basketTerms: (salesChannelId: SalesChannelId) => [BASKET_KEY, 'BASKET_TERMS_KEY', salesChannelId],
  getBasketSummary: (salesChannelId: SalesChannelId) => [
    BASKET_KEY,
    GET_BASKET_SUMMARY_KEY,
    salesChannelId,
  ],
  /** The restaurant whose minimum amount the summary holds. */
  minimumStore: (salesChannelId: SalesChannelId) => [
    BASKET_KEY,
    'MINIMUM_STORE_KEY',
    salesChannelId,
  ],
  getBasketItem: (salesChannelId: SalesChannelId, itemId?: string | number) => [
    BASKET_KEY,
    GET_BASKET_ITEM_KEY,
    salesChannelId,
    ...(itemId ? [String(itemId)] : []),
  ],
  updateBasket: [BASKET_KEY, UPDATE_BASKET_KEY],
  switchBasket: [BASKET_KEY, SWITCH_BASKET_KEY],
  deleteBasket: [BASKET_KEY, DELETE_BASKET_KEY],
  createBasketItem: [BASKET_KEY, CREATE_BASKET_ITEM_KEY],
  updateBasketItem: [BASKET_KEY, UPDATE_BASKET_ITEM_KEY],
  deleteBasketItem: [BASKET_KEY, DELETE_BASKET_ITEM_KEY],
};
