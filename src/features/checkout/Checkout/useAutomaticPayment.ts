import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useTranslate } from '#/i18n/translate';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { useForAWhile } from '#/services/useForAWhile';
import { Toast } from '#/ui/Toast/Toast';

import { useCreditCard } from '../Cards/useCreditCard';
import { readPaidCard } from '../data/networkMoney';
import {
  paymentChoice,
  setLastBasketItemsAmount,
  useLastBasketItemsAmount,
} from '../data/paymentChoice';
import { decidePayment, type Reason } from '../rules/automaticPayment';
import { usePaymentItems, usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';

/** How long the page waits for the balances, in milliseconds. Who pays otherwise doesn't need them. */
const BALANCES_PATIENCE = 5000;

/** After a failure the balances are asked for again each time that this has passed, in milliseconds. */
const NEXT_LOOK = 3000;

/**
 * Has the right way of paying chosen. Only in front: the page stays mounted beneath others, on which people choose by
 * themselves or have just ordered. Says whether it still waits for what there is to pay with.
 */
export function useAutomaticPayment(): { isWaiting: boolean } {
  const t = useTranslate();
  const isInFront = useIsFocused();
  const { funds } = usePaymentMethod();
  const offered = usePaymentItems();
  const profile = useProfile();
  const { isPending: areBalancesPending } = useGetWalletListQuery(
    true,
    isInFront ? NEXT_LOOK : undefined,
  );
  const { allCreditCards: cards, fetchStatus } = useCreditCard();
  const areBalancesAwaited = useForAWhile(areBalancesPending, BALANCES_PATIENCE);
  const isChosen = useSelectPaymentMethod() !== undefined;
  const lastAmount = useLastBasketItemsAmount();

  const last = useRef<{ methods?: string; why?: Reason }>({});
  const decide = useEffectEvent(() => {
    // An amount is looked at once for each store: what people choose after that is theirs to choose.
    const methods = JSON.stringify(offered);
    const isNew = methods !== undefined && methods !== last.current.methods;
    const choice = paymentChoice.read();
    const decision = decidePayment({
      choice,
      funds,
      offered,
      cards,
      paidCard: isChosen ? undefined : readPaidCard(funds),
      lacksWallet: lacksWallet(profile),
      lastAmount: isNew ? lastAmount : undefined,
    });
    if (decision.choice !== choice) paymentChoice.write(decision.choice);
    if (isNew) setLastBasketItemsAmount(funds.amount);
    if (decision.why === 'free for members only' && last.current.why !== decision.why) {
      Toast.show({ text: t('checkout.nonWalletUser.hunderedPercentDiscount.toastMessage') });
    }
    last.current = { methods, why: decision.why };
  });
  // All that the decision depends on has this page drawn anew.
  useEffect(() => {
    if (isInFront && !areBalancesAwaited) decide();
  });

  // Whoever pays with a balance need not wait for the cards.
  const areCardsAwaited = !isChosen && fetchStatus === QueryFetchStatusEnum.fetching;
  return { isWaiting: areBalancesAwaited || areCardsAwaited };
}
