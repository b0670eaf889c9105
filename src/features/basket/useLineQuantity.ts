import { useProfile } from '#/features/auth/data/profile';
import {
  addToCartEvent,
  decreaseItemQuantityEvent,
  increaseItemQuantityEvent,
} from '#/features/restaurant/productEvents';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { perSession } from '#/services/session/currentSession';
import { Toast } from '#/ui/Toast/Toast';

import { readLine } from './data/basket';
import { type ChangeTerms, useChangeLine } from './data/basketLine';
import type { Cart, CartItem } from './data/cart';
import { type ChangeAnswer, changeInTurn } from './data/changes';
import { readQuantity, readWantedQuantities, wantQuantity } from './data/wantedQuantity';
import { removeFromCartEvent } from './events';
import { errorMessageToast } from './showBasketInfo';

const PAGE = 'Cart';

type Step = 1 | -1;

/** What has been pressed on each line since its last call went out. The next one takes all of it along. */
const pressed = perSession(() => new Map<string, Step[]>());

interface Options {
  terms: ChangeTerms;
  /** Keeps an answer, and says what there is to say of it. */
  keep: (answer: ChangeAnswer) => void;
  reportView: (answer: Cart) => void;
}

/**
 * One more and one less of a line. People see the number at once and press on, while the calls go in turn. The last
 * unit stays: it goes with its line, and only when that is asked for.
 */
export function useLineQuantity({ terms, keep, reportView }: Options) {
  const { channel: salesChannelId } = terms;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();
  const changeLine = useChangeLine();

  const change = (line: CartItem, step: Step) => {
    const quantity = readQuantity(salesChannelId, line) + step;
    if (quantity < 1) return;
    Toast.hide();
    const { itemId } = line;
    wantQuantity(itemId, quantity);
    const waiting = pressed().get(itemId);
    if (waiting) return void waiting.push(step);
    pressed().set(itemId, [step]);
    void changeInTurn(() => tell(itemId))
      .catch(() => {
        // Whoever has pressed again gets all with the next call, and whoever has signed out waits for nothing.
        const isAwaited = itemId in readWantedQuantities() && !pressed().has(itemId);
        if (isAwaited) errorMessageToast();
      })
      .finally(() => {
        if (!pressed().has(itemId)) wantQuantity(itemId);
      });
  };

  const tell = async (itemId: string) => {
    // Lets the page draw the new number first: on slow phones it takes a while to prepare the call.
    await new Promise((resolve) => setTimeout(resolve));
    const steps = pressed().get(itemId) ?? [];
    pressed().delete(itemId);
    const line = readLine(salesChannelId, itemId);
    if (!line) return;
    const quantity = readQuantity(salesChannelId, line);
    const answer = await changeLine({ ...terms, itemId, cartItem: { ...line, quantity } });
    keep(answer);
    steps.forEach((step) => report[step](answer, line));
  };

  const report = {
    [1]: (answer: Cart, line: CartItem) => {
      const { productId, productName } = line;
      increaseItemQuantityEvent(merchant, isLoggedIn, PAGE, productId, productName);
      addToCartEvent(merchant, answer, isLoggedIn, line, 1, profile?.uid);
      reportView(answer);
    },
    [-1]: (answer: Cart, line: CartItem) => {
      const { productId, productName } = line;
      removeFromCartEvent(merchant, isLoggedIn, line);
      reportView(answer);
      decreaseItemQuantityEvent(merchant, isLoggedIn, PAGE, productId, productName);
    },
  };

  return {
    onPlusProduct: (line: CartItem) => change(line, 1),
    onMinusProduct: (line: CartItem) => change(line, -1),
  };
}
