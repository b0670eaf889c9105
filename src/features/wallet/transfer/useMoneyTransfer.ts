import { useRef, useState } from 'react';

import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { lookBefore, type MoneyOutcome, moveMoney } from '../data/moneyMove';
import { WalletType } from '../data/walletEnums';
import { findWallet, refreshBalances, useGetWalletListQuery } from '../data/walletList';
import {
  useWalletIntraMoneyMutation,
  type WalletTransferAnswer,
  type WalletTransferBody,
} from '../data/walletTransfer';

type Transfer = Pick<WalletTransferBody, 'amount' | 'receiverWalletNumber'>;

export type TransferOutcome = MoneyOutcome<WalletTransferAnswer>;

/** Whoever goes back while money is on its way can open another confirmation, but not send a second time. */
const sendOnce = oneAtATime();

/**
 * Sends money to another wallet, and tells what has become of it, wherever the user is by then. Who leaves before it
 * has been sent has called it off. The second value says that the money has gone, or may have: the phone's back key
 * leads here again, and nothing more is sent from here.
 */
export function useMoneyTransfer() {
  // A press may come before the outcome is drawn.
  const isOver = useRef(false);
  const [isSettled, setIsSettled] = useState(false);
  const { data: wallets } = useGetWalletListQuery();
  const { mutateAsync: transfer } = useWalletIntraMoneyMutation({});
  const number = findWallet(wallets, WalletType.Wallet)?.number;

  const send = async ({ amount, receiverWalletNumber }: Transfer, isStillHere: () => boolean) => {
    const before = await lookBefore();
    if (!isStillHere()) return undefined;
    const senderWalletNumber = before?.number ?? number;
    const body = { amount, senderWalletNumber, receiverWalletNumber, currencyCode: 'TRY' } as const;
    return sendOnce(() =>
      moveMoney({ send: () => transfer(body), before, change: -Number(amount) }),
    );
  };

  const [run] = useOneAtATime(async (money: Transfer, show: (outcome: TransferOutcome) => void) => {
    if (isOver.current) return;
    await behindVeil(async (isStillHere) => {
      const outcome = await send(money, isStillHere);
      if (!outcome) return;
      isOver.current = outcome.state !== 'refused';
      setIsSettled(isOver.current);
      if (isOver.current) refreshBalances();
      show(outcome);
    });
  });
  return [run, isSettled] as const;
}
