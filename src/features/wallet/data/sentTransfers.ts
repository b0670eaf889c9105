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
const without = (transfer: Transfer) => readAll().filter((one) => !isSame(one, transfer));

/** Notes a transfer that is about to go out. */
export function noteSentTransfer(transfer: Transfer, { at, known }: MoneyBefore): void {
  const { amount, receiverWalletNumber } = transfer;
  const sent = { amount, receiverWalletNumber, at, known: known && [...known] };
  sentTransfers.write([...without(transfer), sent]);
}

/** For when people have read what has become of the transfer. */
export const forgetSentTransfer = (transfer: Transfer): void =>
  sentTransfers.write(without(transfer));

/** Whether the same transfer may have gone through already, or still may, without people knowing. */
export async function mayHaveBeenSent(transfer: Transfer): Promise<boolean> {
  const sent = readAll().find((one) => isSame(one, transfer));
  if (!sent) return false;
  const before = { at: sent.at, known: sent.known && new Set(sent.known) };
  const finding = await findPayment(before, paymentKinds.transfer(Number(transfer.amount)));
  return finding !== 'not found' || Math.abs(serviceTime() - sent.at) < AT_WORK;
}
