import type { Backend } from '../backend/createBackend';
import type { Fault } from '../backend/core/faults';
import { toLira, userAccount } from '../backend/wallet/ledger';
import type { World } from '../backend/world';

/** What has moved into Deniz's wallet and out of it from now on, in lira, the oldest first. */
export function walletMoves({ world: { ledger } }: Backend): () => number[] {
  const entries = () => ledger.entries('Wallet', userAccount('1')).reverse();
  const before = entries().length;
  return () =>
    entries()
      .slice(before)
      .map(({ to, amount }) => toLira(to === userAccount('1') ? amount : -amount));
}

/** Below 50 TL Deniz's wallet loads 200 TL from a card by itself. */
export function giveInstruction({ wallets }: World): void {
  const wallet = wallets.open('1');
  const { cardToken = '', customerName = '' } = wallet.cards[0] ?? {};
  const amounts = { minimumBalance: 50, topupAmount: 200 };
  wallet.instruction = { id: 'i1', cardToken, customerName, ...amounts };
}

export interface Trouble {
  /** Of a call that is held until people have waited, or have gone back. */
  fault: Partial<Fault>;
  isLeft?: boolean;
}

/** What may become of an answer although the work is done, for a table of tests. */
export const TROUBLES: [string, Trouble][] = [
  ['is slow', { fault: {} }],
  ['gets lost', { fault: { loseAnswer: true } }],
  ['is a gateway’s page', { fault: { text: '<html>Welcome</html>' } }],
  ['comes after people have gone back', { fault: {}, isLeft: true }],
  ['gets lost after people have gone back', { fault: { loseAnswer: true }, isLeft: true }],
];
