import { useRef, useState } from 'react';

import { refreshBalances } from '../data/walletList';
import { toKurus } from '#/services/format/money';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';

import { hasNoAnswer, mayStillRun, type WalletFailure, walletFailure } from '../data/walletCall';
import { WalletType } from '../data/walletEnums';
import { findWallet, useWalletsInfoMutation, walletNumber } from '../data/walletsInfo';
import {
  useWalletIntraMoneyMutation,
  type WalletTransferAnswer,
  type WalletTransferBody,
} from '../data/walletTransfer';

type Transfer = Pick<WalletTransferBody, 'amount' | 'receiverWalletNumber'>;

export type TransferOutcome =
  | { state: 'sent'; message?: string }
  | { state: 'refused'; failure: WalletFailure }
  | { state: 'unknown' };

/** Whoever goes back while money is on its way can open another confirmation, but not send a second time. */
const sendOnce = oneAtATime();

/**
 * Sends money to another wallet, and tells what has become of it, wherever the user is by then. The second value says
 * that the money has gone, or may have: the phone's back key leads here again, and nothing more is sent from here.
 */
export function useMoneyTransfer() {
  // A press may come before the outcome is drawn.
  const isOver = useRef(false);
  const [isSettled, setIsSettled] = useState(false);
  const { mutateAsync: transfer } = useWalletIntraMoneyMutation({});
  const { mutateAsync: askForWallets } = useWalletsInfoMutation();

  const readWallet = () =>
    askForWallets({}).then(
      ({ data }) => findWallet(data, WalletType.Wallet),
      () => undefined,
    );

  /** Without an answer, the balance tells whether the money has gone. */
  const send = async ({ amount, receiverWalletNumber }: Transfer): Promise<TransferOutcome> => {
    const before = await readWallet();
    const senderWalletNumber = before?.number ?? walletNumber.read();
    try {
      const { data } = await transfer({
        amount,
        senderWalletNumber,
        receiverWalletNumber,
        currencyCode: 'TRY',
      });
      return { state: 'sent', message: messageOf(data) };
    } catch (error) {
      if (!hasNoAnswer(error)) return { state: 'refused', failure: walletFailure(error) };
      const after = await readWallet();
      const gone = toKurus((before?.totalBalance ?? NaN) - (after?.totalBalance ?? NaN));
      if (gone === toKurus(Number(amount))) return { state: 'sent' };
      const hasFailed = gone === 0 && !mayStillRun(error);
      return hasFailed ? { state: 'refused', failure: {} } : { state: 'unknown' };
    }
  };

  const sendAndShow = async (money: Transfer, show: (outcome: TransferOutcome) => void) => {
    if (isOver.current) return;
    const outcome = await send(money);
    isOver.current = outcome.state !== 'refused';
    setIsSettled(isOver.current);
    if (isOver.current) refreshBalances();
    show(outcome);
  };
  const run = (...given: Parameters<typeof sendAndShow>): void =>
    void sendOnce(() => behindVeil(() => sendAndShow(...given)));
  return [run, isSettled] as const;
}

const messageOf = (answer: WalletTransferAnswer) => answer?.message;
