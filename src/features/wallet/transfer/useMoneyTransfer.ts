import { translate } from '#/i18n/translate';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import { lookBefore, paymentKinds } from '../data/moneyMove';
import { forgetSentTransfer, mayHaveBeenSent, noteSentTransfer } from '../data/sentTransfers';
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

/** Nobody is asked about a transfer that is still under way, since it could end beneath the question. */
const sendOnce = onePressAtATime();

/** Sends money to another wallet. Who leaves before it has been sent has called it off. */
export function useMoneyTransfer() {
  const { mutateAsync: transfer } = useWalletIntraMoneyMutation();

  /** "isSure": people have been told that the same may have arrived already, and want to send it all the same. */
  const send = (wanted: Transfer, isSure = false): Promise<unknown> =>
    sendOnce(() =>
      behindVeil(async (isStillHere) => {
        if (!isSure && (await mayHaveBeenSent(wanted))) {
          if (isStillHere()) askToSendAgain(() => void send(wanted, true));
          return;
        }
        const before = await lookBefore();
        if (!isStillHere()) return;
        const { amount, receiverWalletNumber, close, show } = wanted;
        const senderWalletNumber = lastKnownWallet()?.number;
        const body = {
          amount,
          senderWalletNumber,
          receiverWalletNumber,
          currencyCode: 'TRY',
        } as const;
        let takeBackNote = () => {};
        await pay({
          before,
          isIt: paymentKinds.transfer(Number(amount)),
          send: () => {
            takeBackNote = noteSentTransfer(body, before);
            return transfer(body);
          },
          close,
          show: (outcome) => {
            if (outcome.state === 'refused') takeBackNote();
            else forgetSentTransfer(body);
            show(outcome);
          },
        });
      }),
    );
  return (wanted: Transfer): void => void send(wanted);
}

const askToSendAgain = (send: () => void): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('wallet.payment.again.title'),
    description: translate('wallet.payment.again.description'),
    primaryButtonText: translate('wallet.payment.again.button'),
    onPressPrimaryButton: send,
    secondaryButtonText: translate('common.cancel'),
  });
