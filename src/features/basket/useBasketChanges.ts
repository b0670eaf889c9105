import { useAddress } from '#/features/address/useAddress';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { readBasket, readLine } from './data/basket';
import { isDone } from './data/basketResult';
import { type ChangeTerms, useRemoveLine } from './data/basketLine';
import type { Cart, CartItem } from './data/cart';
import { type ChangeAnswer, changeInTurn, keepBasket } from './data/changes';
import { useEmptyBasket } from './data/emptyBasket';
import { clearSelectedOffers } from './data/selectedOffer';
import { readWantedQuantities } from './data/wantedQuantity';
import { removeFromCartEvent } from './events';
import { errorMessageToast, isWorthTelling, showBasketInfo } from './showBasketInfo';
import { useLineQuantity } from './useLineQuantity';

/** The veil stays this much longer than a line's call, in milliseconds, while the page draws the new basket. */
const AFTER_CALL = 300;

interface Options {
  terms: ChangeTerms;
  reportView: (answer: Cart) => void;
  /** A line has gone. */
  onDeleted: () => void;
}

/** What people can change about the basket that they look at. */
export function useBasketChanges({ terms, reportView, onDeleted }: Options) {
  const { channel: salesChannelId } = terms;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const removeLine = useRemoveLine();
  const emptyBasket = useEmptyBasket();

  /** The page tells what a new basket's result has to say. Whatever else went wrong is told here. */
  const keep = (answer: ChangeAnswer) => {
    const { responseResult: basketResponseResult } = answer;
    const isShown =
      keepBasket(salesChannelId, answer) &&
      (isDone(basketResponseResult) || isWorthTelling(basketResponseResult));
    if (!isShown) showBasketInfo({ basketResponseResult });
  };

  const quantity = useLineQuantity({ terms, keep, reportView });

  const deleteProduct = (line: CartItem) =>
    void behindVeil(async () => {
      Toast.hide();
      await changeInTurn(() => deleteNow(line)).catch(errorMessageToast);
      await new Promise((resolve) => setTimeout(resolve, AFTER_CALL));
    });

  const deleteNow = async (line: CartItem) => {
    const { itemId, productId } = line;
    if (!readLine(salesChannelId, itemId)) return;
    const answer = await removeLine({ ...terms, ...location, itemId });
    removeFromCartEvent(merchant, isLoggedIn, line);
    reportView(answer);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems, productId);
    keep(answer);
    onDeleted();
  };

  const deleteAll = async () => {
    const before = readBasket(salesChannelId);
    await changeInTurn(() => emptyBasket({ channel: salesChannelId, ...location }));
    clearSelectedOffers();
    if (before) reportView(before);
  };

  /**
   * Leads on with the basket as people want it: what they have pressed may still be on its way. If it doesn't arrive,
   * they stay and see what there is.
   */
  const onceTold = (leadOn: (basket: Cart | undefined) => void) => {
    const wanted = Object.entries(readWantedQuantities());
    if (wanted.length === 0) return leadOn(readBasket(salesChannelId));
    void behindVeil(async (isStillHere) => {
      await changeInTurn(() => Promise.resolve());
      const isAsWanted = wanted.every(
        ([itemId, wish]) => readLine(salesChannelId, itemId)?.quantity === wish,
      );
      if (isStillHere() && isAsWanted) leadOn(readBasket(salesChannelId));
    });
  };

  return { ...quantity, deleteProduct, deleteAll, onceTold };
}
