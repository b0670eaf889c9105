import { toKurus } from '#/services/format/money';
import { isListOfRecords } from '#/services/http/answerShape';
import { serviceTime } from '#/services/http/serviceTime';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { findPayment, type MoneyBefore, paymentKinds } from './moneyMove';
import type { WalletTransferBody } from './walletTransfer';

type Transfer = Pick<WalletTransferBody, 'amount' | 'receiverWalletNumber'>;

interface SentTransfer extends Transfer {
  /** The history of before, as in `MoneyBefore`. */
  at: number;
  known?: string[];
}

const isListOfTransfers = (value: unknown): value is SentTransfer[] =>
  isListOfRecords(value) && value.every((one) => 'at' in one && 'amount' in one);

/** How long a transfer is remembered, in milliseconds: by then people have looked for their money. */
const DAY = 24 * 60 * 60_000;

/** How long after it has gone out the service may still be at a transfer, in milliseconds. */
const AT_WORK = 60_000;

/** Noted on the phone before money goes out: the app may end before people have read what became of it. */
const sentTransfers = keptForUser(StorageKeyEnum.SentTransfer, isListOfTransfers, DAY);

const isSame = (one: Transfer, other: Transfer) =>
  one.receiverWalletNumber === other.receiverWalletNumber &&
  toKurus(Number(one.amount)) === toKurus(Number(other.amount));

const readAll = () => (sentTransfers.read() ?? []).filter(({ at }) => serviceTime() - at < DAY);

/**
 * Notes a transfer that is about to go out, beside earlier ones of as much to the same wallet: they may have gone through,
 * too. Returns what takes the note back after a refusal, which speaks of this one alone.
 */
export function noteSentTransfer(transfer: Transfer, { at, known }: MoneyBefore): () => void {
  const { amount, receiverWalletNumber } = transfer;
  const earlier = readAll();
  const sent = { amount, receiverWalletNumber, at, known: known && [...known] };
  sentTransfers.write([...earlier, sent]);
  return () => sentTransfers.write(earlier);
}

/** For when people have read that the transfer has gone through. */
export const forgetSentTransfer = (transfer: Transfer): void =>
  sentTransfers.write(readAll().filter((one) => !isSame(one, transfer)));

/** Whether the same transfer may have gone through already, or still may, without people knowing. */
export async function mayHaveBeenSent(transfer: Transfer): Promise<boolean> {
  const sent = readAll().filter((one) => isSame(one, transfer));
  const [first] = sent;
  if (!first) return false;
  // The history of before the first one lacks them all.
  const before = { at: first.at, known: first.known && new Set(first.known) };
  const finding = await findPayment(before, paymentKinds.transfer(Number(transfer.amount)));
  const isAtWork = sent.some(({ at }) => Math.abs(serviceTime() - at) < AT_WORK);
  return finding !== 'not found' || isAtWork;
}
