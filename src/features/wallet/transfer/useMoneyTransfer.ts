import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { lookBefore, paymentKinds } from '../data/moneyMove';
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

  const [run] = useOneAtATime(({ amount, receiverWalletNumber, ...payment }: Transfer) =>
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
      await pay({ ...payment, before, isIt, send: () => transfer(body) });
    }),
  );
  return run;
}
