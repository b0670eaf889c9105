import { randomUUID } from 'node:crypto';

import { call } from '../core/call';
import type { Fields } from '../core/fields';
import type { World } from '../world';
import { findCard } from './bankCard';
import { toKurus } from './ledger';
import { allowances } from './limits';
import { refuseOtherWallet, refuseWallet } from './requests';
import { loadFromCard } from './topUpCalls';
import type { Wallet } from './wallets';

const INSTRUCTION = 'pay/api/v1/automatic-topup';

export const instructionCalls = [
  call('POST', `${INSTRUCTION}/list`, 'user', ({ session, world }) => {
    return world.wallets.find(session.userId)?.instruction ?? {};
  }),

  call('POST', `${INSTRUCTION}/create`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    if (wallet.instruction) {
      refuseWallet('InstructionExists', 'Zaten bir otomatik yükleme talimatın var.');
    }
    setInstruction(wallet, randomUUID(), body);
    return null;
  }),

  call('PUT', `${INSTRUCTION}/update`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    setInstruction(wallet, instructionOf(wallet, body.text('id')).id, body);
    return null;
  }),

  call('DELETE', `${INSTRUCTION}/delete`, 'user', ({ query, session, world }) => {
    const wallet = world.wallets.of(session);
    instructionOf(wallet, query.text('id'));
    wallet.instruction = undefined;
    return null;
  }),
];

const instructionOf = ({ instruction }: Wallet, id: string) =>
  instruction?.id === id
    ? instruction
    : refuseWallet('InstructionNotFound', 'Otomatik yükleme talimatı bulunamadı.');

function setInstruction(wallet: Wallet, id: string, body: Fields) {
  refuseOtherWallet(body, wallet);
  const { cardToken, customerName = '' } = findCard(wallet, body.text('cardToken'));
  wallet.instruction = {
    id,
    cardToken,
    customerName,
    minimumBalance: readWholeLira(body, 'minimumBalance'),
    topupAmount: readWholeLira(body, 'topupAmount'),
  };
}

function readWholeLira(body: Fields, name: string) {
  const lira = body.number(name) ?? -1;
  return Number.isSafeInteger(lira) && lira >= 0
    ? lira
    : refuseWallet('AmountNotValid', 'Geçerli bir tutar gir.');
}

/** Carries out the users' instructions: whatever takes a balance below its minimum loads the wallet. */
export function topUpAutomatically(world: Pick<World, 'clock' | 'ledger' | 'wallets'>): void {
  world.ledger.watch(({ id, from, to, money }) => {
    // A balance that a switch has set stays as it was set.
    const wallet =
      money === 'Wallet' && to !== 'opening' ? world.wallets.findByAccount(from) : undefined;
    if (!wallet?.instruction) return;

    const { minimumBalance, topupAmount } = wallet.instruction;
    const amount = toKurus(topupAmount);
    const isLow = world.ledger.balance('Wallet', from) < toKurus(minimumBalance);
    if (isLow && amount > 0 && amount <= allowances(world, wallet).incoming) {
      loadFromCard(world, wallet, amount, `automatic:${id}`);
    }
  });
}
