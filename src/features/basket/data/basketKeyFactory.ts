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

/** A channel is named by its sales-channel id. There is none while no channel is chosen. */
type Channel = string | undefined;

export const basketKeyFactory = {
  basket: [BASKET_KEY],
  getBasket: (channel: Channel) => [BASKET_KEY, GET_BASKET_KEY, channel],
  /** What the channel's basket was last asked for with. */
  basketTerms: (channel: Channel) => [BASKET_KEY, 'BASKET_TERMS_KEY', channel],
  getBasketSummary: (channel: Channel) => [BASKET_KEY, GET_BASKET_SUMMARY_KEY, channel],
  /** The restaurant whose minimum amount the summary holds. */
  minimumStore: (channel: Channel) => [BASKET_KEY, 'MINIMUM_STORE_KEY', channel],
  getBasketItem: (channel: Channel, itemId?: string | number) => [
    BASKET_KEY,
    GET_BASKET_ITEM_KEY,
    channel,
    ...(itemId ? [String(itemId)] : []),
  ],
  updateBasket: [BASKET_KEY, UPDATE_BASKET_KEY],
  switchBasket: [BASKET_KEY, SWITCH_BASKET_KEY],
  deleteBasket: [BASKET_KEY, DELETE_BASKET_KEY],
  createBasketItem: [BASKET_KEY, CREATE_BASKET_ITEM_KEY],
  updateBasketItem: [BASKET_KEY, UPDATE_BASKET_ITEM_KEY],
  deleteBasketItem: [BASKET_KEY, DELETE_BASKET_ITEM_KEY],
};
