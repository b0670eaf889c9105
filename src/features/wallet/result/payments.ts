import type { RouteName } from '#/app/navigation/routeParameters';
import { checkoutRoutes } from '#/features/checkout/routes';
import { translate } from '#/i18n/translate';
import {
  currentPageKey,
  currentRootRoute,
  dropPages,
  navigationRef,
  openAbove,
} from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { markSession } from '#/services/session/currentSession';
import { Toast } from '#/ui/Toast/Toast';

import { type MoneyOutcome, type Move, moveMoney } from '../data/moneyMove';
import { showWholeHistory } from '../data/walletActivities';
import { refreshBalances } from '../data/walletList';

export interface Payment<T> extends Omit<Move<T>, 'onDoubt'> {
  /** Closes the pages that could pay the same again, while nobody knows whether it has moved. */
  close: () => void;
  /** Tells what has become of it, wherever the user is by then. */
  show: (outcome: KnownOutcome<T>) => void;
}

export type KnownOutcome<T = unknown> = Exclude<MoneyOutcome<T>, { state: 'unknown' }>;

/**
 * Payments of one kind, of which one at a time goes out: whoever has gone back from one that is under way can open the form
 * again, but hears that the first has to end. For as long as nobody knows its outcome, a page says so.
 */
export function payments() {
  const unlessUnderWay = oneAtATime();
  return async <T>({ close, show, ...move }: Payment<T>): Promise<void> => {
    const page = currentPageKey();
    let isBegun = false;
    await unlessUnderWay(async () => {
      isBegun = true;
      let isKnown = false;
      let doubt: Promise<string | undefined> | undefined;
      const tellOfDoubt = async () => {
        await untilFree(page);
        if (isKnown) return undefined;
        const doubtPage = showDoubt();
        close();
        return doubtPage;
      };
      const onDoubt = () => (doubt ??= tellOfDoubt());
      const outcome = await moveMoney({ ...move, onDoubt });
      refreshBalances();
      if (outcome.state === 'unknown') return void (await onDoubt());
      isKnown = true;
      await untilFree(page);
      show(outcome);
      dropPages(await doubt);
    });
    if (!isBegun) Toast.show({ text: translate('wallet.payment.underWay') });
  };
}

/** Besides the checkout's own: where people read that they have ordered, and where their bank confirms a card. */
const OTHER_PAGES: (RouteName | undefined)[] = ['CheckoutSuccess', 'WalletBankVerification'];

/** People are paying for something else by now, or read what has become of it. */
const isAtOtherPayment = () => {
  const route = currentRootRoute();
  return OTHER_PAGES.includes(route) || (route !== undefined && route in checkoutRoutes);
};

/**
 * Waits for people who are at another payment by now: a page above it would call it off, and lead away from it. Whoever has
 * stayed on the page from which they paid hears at once.
 */
function untilFree(page: string | undefined): Promise<void> {
  const isFree = () => currentPageKey() === page || !isAtOtherPayment();
  const isSameSession = markSession();
  return new Promise((resolve) => {
    if (isFree()) return resolve();
    const forget = navigationRef.addListener('state', () => {
      if (!isFree()) return;
      forget();
      if (isSameSession()) resolve();
    });
  });
}

/** It promises nothing, and leads to where the payment shows once it has gone through. */
function showDoubt(): string | undefined {
  const page = openAbove('WalletResult', {
    title: translate('wallet.intra.result.title'),
    type: 'error',
    icon: 'danger_circle',
    resultTitle: translate('wallet.payment.inDoubt.title'),
    resultText: translate('wallet.payment.inDoubt.text'),
    buttonText: translate('wallet.payment.inDoubt.button'),
    onButtonPress: () => {
      showWholeHistory();
      openAbove('WalletActivities', {});
      dropPages(page);
    },
  });
  return page;
}
