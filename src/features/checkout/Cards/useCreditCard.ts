import { fullstoryErrorLog } from '#/analytics/fullstory';
import { useGetMerchant } from '#/services/channel/merchant';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { useAuthContext } from '#/services/session/auth.context';
import { useForAWhile } from '#/services/useForAWhile';
import { useWhen } from '#/ui/Screen/useOnChange';

import { type SavedCard, useGetCreditCard } from '../data/card';
import { useMasterpassCards } from '../data/masterpassCards';
import { errorsEventForFirebase, errorsEventForFullstory } from '../paymentEvents';
import { useMasterpass } from '../Masterpass/useMasterpass';

/** One list for all: who depends on it would start anew with each new one. */
const NO_CARDS: SavedCard[] = [];

/**
 * Nobody waits longer for a card list than this, in milliseconds. Cards that come later join the list. Without the saved
 * ones people would read that they have none.
 */
const CARDS_PATIENCE = { saved: 5000, network: 2000 };

/** The user's cards for paying: the saved ones, then those of the card network. */
export function useCreditCard() {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const saved = useGetCreditCard();
  const { isError, masterpassToken, getCards } = useMasterpass();
  const network = useMasterpassCards(masterpassToken, getCards);

  const isNetworkAsked = masterpassToken ? network.isPending : !isError;
  const areSavedAwaited = useForAWhile(saved.isPending, CARDS_PATIENCE.saved);
  const isNetworkAwaited = useForAWhile(isNetworkAsked, CARDS_PATIENCE.network);
  const isWaiting = areSavedAwaited || isNetworkAwaited;
  const savedCreditCards = saved.isPending ? NO_CARDS : (saved.data ?? null);
  const masterpassCards = network.data ?? NO_CARDS;
  const isWithoutCards = network.isSuccess ? masterpassCards.length === 0 : !savedCreditCards;

  useWhen(isError && savedCreditCards === null, () => {
    const message = 'Masterpass token failed!';
    fullstoryErrorLog(`useMasterpass error: ${isError}`);
    errorsEventForFullstory(merchant, 'Checkout Page', isLoggedIn, message);
    errorsEventForFirebase(merchant, 'Checkout Page', isLoggedIn, message);
  });

  return {
    /** Null when they are not to be had. */
    savedCreditCards,
    masterpassCards,
    allCreditCards: joined(savedCreditCards ?? NO_CARDS, masterpassCards),
    /** "fetching" until the cards are there; "paused" when the card network has none. */
    fetchStatus: statusOf(isWaiting, !isError && isWithoutCards),
    /** The card network is asked who the user is there. */
    isNetworkAsked: isLoggedIn === true && isNetworkAsked,
    /** It has said so once, or can't be asked. What it said holds while it is asked again. */
    hasNetworkAnswered: isLoggedIn !== true || isError || network.isFetched,
    /** The saved cards are not to be had. */
    isFailed: saved.isError && !saved.data,
    retry: () => saved.refetch(),
    /** Asks the card network anew, such as after a card was deleted there. */
    refetch: () => {
      if (masterpassToken) void network.refetch();
    },
  };
}

const joined = (saved: SavedCard[], network: SavedCard[]) =>
  network.length === 0 ? saved : [...saved, ...network];

function statusOf(isWaiting: boolean, isWithoutCards: boolean) {
  if (isWaiting) return QueryFetchStatusEnum.fetching;
  return isWithoutCards ? QueryFetchStatusEnum.paused : QueryFetchStatusEnum.idle;
}
