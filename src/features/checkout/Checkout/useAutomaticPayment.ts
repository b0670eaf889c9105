import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import type { Cart } from '#/features/basket/data/cart';
import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useTranslate } from '#/i18n/translate';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { useForAWhile } from '#/services/useForAWhile';
import { Toast } from '#/ui/Toast/Toast';

import { useCreditCard } from '../Cards/useCreditCard';
import type { SavedCard } from '../data/card';
import {
  clearChosenPayment,
  paymentChoice,
  setLastBasketItemsAmount,
  useLastBasketItemsAmount,
} from '../data/paymentChoice';
import {
  accepts,
  automaticPayment,
  type BalanceChoice,
  balancesOf,
  balanceThatCovers,
} from '../rules/automaticPayment';
import { setSelectPaymentMethods } from '../rules/cartRequest';
import { chooseBalances, chooseCard, isSavedCard } from '../rules/paymentChoice';
import { usePaymentMethod } from '../usePaymentMethod';
import { useSelectPaymentMethod } from '../useSelectPaymentMethod';

/**
 * Chooses how to pay for people who haven't, and anew where their choice doesn't fit any more. Only in front: the
 * page stays mounted beneath others, on which people choose by themselves or have just ordered. Says whether it still
 * waits for what there is to pay with.
 */
export function useAutomaticPayment(cart: Cart | undefined): { isWaiting: boolean } {
  const t = useTranslate();
  const isInFront = useIsFocused();
  const { funds } = usePaymentMethod();
  const profile = useProfile();
  const { isPending: areBalancesPending } = useGetWalletListQuery();
  const { allCreditCards: cards, fetchStatus } = useCreditCard();
  const areBalancesAwaited = useForAWhile(areBalancesPending, PATIENCE);
  const isReady = isInFront && !areBalancesAwaited;
  const choice = paymentChoice.useValue();
  const isChosen = useSelectPaymentMethod() !== undefined;
  const lastAmount = useLastBasketItemsAmount();
  const { paymentItems: offered, selectOnlineCreditCard } = setSelectPaymentMethods(cart);

  const chooseBalance = (balance: BalanceChoice) =>
    paymentChoice.change((now) => chooseBalances(now, balancesOf(balance)));

  const wanted = isReady
    ? automaticPayment({
        ...funds,
        offered,
        choice,
        isChosen,
        hasCards: cards.length > 0 && selectOnlineCreditCard !== undefined,
        hasOffer: Boolean(cart?.cart?.bestOffers?.some(({ selectedOffer }) => selectedOffer)),
        isWalletMember: !lacksWallet(profile),
      })
    : undefined;
  const choose = useEffectEvent(() => {
    const card = cardToStartWith(cards);
    if (wanted === 'membersOnly') {
      Toast.show({ text: t('checkout.nonWalletUser.hunderedPercentDiscount.toastMessage') });
    } else if (wanted !== 'savedCard') {
      if (wanted) chooseBalance(wanted);
    } else if (card) {
      paymentChoice.change((now) => chooseCard(now, card, funds));
    }
  });
  useEffect(() => choose(), [wanted]);

  /**
   * Another amount asks for another balance, where one was chosen. Every other way of paying takes any amount; a card
   * does so alone where the store takes no balance beside it.
   */
  const chooseAnew = useEffectEvent(() => {
    if (!isChosen) return;
    const { card, config } = choice;
    const isByBalance = config.walletChecked || config.veskoMoneyChecked;
    const isMixed = isByBalance && isSavedCard(card);
    const balance = balanceThatCovers(funds);
    const isToChoose = isByBalance && lastAmount !== 0 && lastAmount !== funds.amount;
    if (isToChoose && balance && accepts(offered, balance)) chooseBalance(balance);
    else if (isToChoose && !balance && !isMixed) clearChosenPayment();
    else if (isMixed && !funds.isPartialAllowed) {
      paymentChoice.change((now) => chooseCard({ ...now, card: null }, card, funds));
    }
    setLastBasketItemsAmount(funds.amount);
  });
  const methods = JSON.stringify(offered);
  const judged = useRef<string>(undefined);
  useEffect(() => {
    if (!isReady || !methods || judged.current === methods) return;
    judged.current = methods;
    chooseAnew();
  }, [isReady, methods]);

  // Whoever pays with a balance need not wait for the cards.
  const areCardsAwaited = !isChosen && fetchStatus === QueryFetchStatusEnum.fetching;
  return { isWaiting: areBalancesAwaited || areCardsAwaited };
}

/** How long the page waits for the balances, in milliseconds. Who pays otherwise doesn't need them. */
const PATIENCE = 5000;

/** The card network marks one of its cards as the usual one. */
const cardToStartWith = (cards: SavedCard[]) =>
  (cards[0]?.isMasterpassCard && cards.find(({ isDefaultCard }) => isDefaultCard)) || cards[0];
