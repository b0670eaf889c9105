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
      let doubtPage: string | undefined;
      const tellOfDoubt = async () => {
        await untilFree(page);
        if (isKnown) return;
        doubtPage = showDoubt();
        close();
      };
      let doubt: Promise<void> | undefined;
      const onDoubt = () => (doubt ??= tellOfDoubt());
      const outcome = await moveMoney({ ...move, onDoubt });
      refreshBalances();
      if (outcome.state === 'unknown') return onDoubt();
      isKnown = true;
      await untilFree(page, doubtPage);
      show(outcome);
      dropPages(doubtPage);
    });
    if (!isBegun) Toast.show({ text: translate('wallet.payment.underWay') });
  };
}

/** Besides the checkout's own: where people's bank confirms a card, and where they read what has become of a payment. */
const OTHER_PAGES: (RouteName | undefined)[] = [
  'WalletBankVerification',
  'CheckoutSuccess',
  'WalletResult',
  'WalletIntraResult',
];

const isAtPayment = () => {
  const route = currentRootRoute();
  return OTHER_PAGES.includes(route) || (route !== undefined && route in checkoutRoutes);
};

/**
 * Waits for people who are at another payment by now: a page above it would call it off, or lead away from it. On this
 * payment's own pages they hear at once.
 */
async function untilFree(...ownPages: (string | undefined)[]): Promise<void> {
  const isSameSession = markSession();
  while (isAtPayment() && !ownPages.includes(currentPageKey())) {
    await new Promise<void>((resolve) => {
      const forget = navigationRef.addListener('state', () => {
        forget();
        if (isSameSession()) resolve();
      });
    });
  }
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
