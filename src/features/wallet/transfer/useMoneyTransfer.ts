import { translate } from '#/i18n/translate';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { lookBefore, paymentKinds } from '../data/moneyMove';
import { transferInDoubt } from '../data/transferInDoubt';
import { lastKnownWallet } from '../data/walletList';
import {
  useWalletIntraMoneyMutation,
  type WalletTransferAnswer,
  type WalletTransferBody,
} from '../data/walletTransfer';
import { type Payment, payments } from '../result/payments';

type Transfer = Pick<WalletTransferBody, 'amount' | 'receiverWalletNumber'> &
  Pick<Payment<WalletTransferAnswer>, 'close' | 'show'>;

const pay = payments();

/** Sends money to another wallet. Who leaves before it has been sent has called it off. */
export function useMoneyTransfer() {
  const { mutateAsync: transfer } = useWalletIntraMoneyMutation();

  const [send] = useOneAtATime(({ amount, receiverWalletNumber, close, show }: Transfer) =>
    behindVeil(async (isStillHere) => {
      const before = await lookBefore();
      if (!isStillHere()) return;
      const senderWalletNumber = lastKnownWallet()?.number;
      const body = {
        amount,
        senderWalletNumber,
        receiverWalletNumber,
        currencyCode: 'TRY',
      } as const;
      const isIt = paymentKinds.transfer(Number(amount));
      await pay({
        before,
        isIt,
        send: () => {
          transferInDoubt.begin(body, before);
          return transfer(body);
        },
        close,
        show: (outcome) => {
          transferInDoubt.end(body);
          show(outcome);
        },
      });
    }),
  );
  const [start] = useOneAtATime((wanted: Transfer) =>
    behindVeil(async (isStillHere) => {
      const isInDoubt = await transferInDoubt.mayBe(wanted);
      if (!isStillHere()) return;
      if (isInDoubt) askToSendAgain(() => send(wanted));
      else send(wanted);
    }),
  );
  return start;
}

/** The app has ended before people could read what became of the first. */
const askToSendAgain = (send: () => void): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('wallet.payment.again.title'),
    description: translate('wallet.payment.again.description'),
    primaryButtonText: translate('wallet.payment.again.button'),
    onPressPrimaryButton: send,
    secondaryButtonText: translate('common.cancel'),
  });
