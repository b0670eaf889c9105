import { translate } from '#/i18n/translate';
import { dropPages, openAbove } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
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
 * Payments of one kind, which go out one after the other: whoever has gone back from one that is under way can open the
 * form again, but hears that the first has to end. For as long as nobody knows its outcome, a page says so.
 */
export function payments() {
  const unlessUnderWay = oneAtATime();
  return async <T>({ close, show, ...move }: Payment<T>): Promise<void> => {
    let isBegun = false;
    await unlessUnderWay(async () => {
      isBegun = true;
      let doubt: string | undefined;
      const tellOfDoubt = () => {
        doubt = showDoubt();
        close();
      };
      const outcome = await moveMoney({ ...move, onDoubt: tellOfDoubt });
      refreshBalances();
      if (outcome.state !== 'unknown') {
        show(outcome);
        dropPages(doubt);
      } else if (!doubt) {
        tellOfDoubt();
      }
    });
    if (!isBegun) Toast.show({ text: translate('wallet.payment.underWay') });
  };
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
