import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';

interface Meaning {
  /** What was wished for was done. The basket shows what else there is to say. */
  isDone?: true;
  /** Of a basket on its way to the other channel: all that is sold there has moved. */
  hasMoved?: true;
  /** What else lay in the basket may be gone. */
  mayBeGone?: true;
  /** May also be said of a basket that has got its product. Other reasons would sound as if it had not. */
  isRemark?: true;
  /** Where people read of it; without a place, it is told as a failure. */
  toldIn?: 'popup' | 'toast';
}

/** What the back end says by each code of a basket's result, to whoever changes, fills or moves one. */
const MEANINGS: Partial<Record<number, Meaning>> = {
  [Code.Success]: { isDone: true, hasMoved: true },
  [Code.ProductChangedPrice]: { isDone: true, hasMoved: true },
  [Code.StoreDistanceInfo]: { isDone: true },

  [Code.SomeProductsNotFound]: { toldIn: 'toast', hasMoved: true, isRemark: true },
  [Code.SomeProductsNotFoundAndChangedPrice]: { toldIn: 'toast', hasMoved: true, isRemark: true },
  [Code.AllProductsNotFound]: { toldIn: 'toast', mayBeGone: true },
  [Code.NoProductsFoundInThisChannel]: { toldIn: 'toast', mayBeGone: true },
  [Code.SomeProductsPriceNotFound]: { toldIn: 'toast' },
  [Code.QuantityNotValid]: { toldIn: 'toast' },
  [Code.CartNotFound]: { toldIn: 'toast' },
  [Code.CartItemNotFound]: { toldIn: 'toast' },
  [Code.Error]: { toldIn: 'toast' },

  [Code.StoreNotFound]: { toldIn: 'popup', mayBeGone: true },
  [Code.DeviceAddressdNotFound]: { toldIn: 'popup', mayBeGone: true },
  [Code.UserAddressNotFound]: { toldIn: 'popup' },
  [Code.StoreDontWorkToAddress]: { toldIn: 'popup', isRemark: true },
  [Code.StoreCurrentlyUnavailable]: { toldIn: 'popup', isRemark: true },
  [Code.AllStoreMustSame]: { toldIn: 'popup' },
};

/** A code that the app doesn't know, or none, means none of it. */
export const meaningOf = (result: ResponseResult | undefined): Meaning =>
  MEANINGS[result?.infoCode ?? NaN] ?? {};

export const isDone = (result: ResponseResult | undefined): boolean =>
  meaningOf(result).isDone === true;
