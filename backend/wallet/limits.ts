import type { WalletAccountLimit } from '../../src/features/wallet/data/walletRecords';
import { ISTANBUL } from '../core/clock';
import type { World } from '../world';
import { type Account, toKurus, toLira, userAccount } from './ledger';
import type { Wallet } from './wallets';

type Books = Pick<World, 'clock' | 'ledger'>;

const limitOf = ({ level }: Wallet) => toKurus(level < 30 ? 5000 : 20000);

/** What the wallet may still move this month, in kuruş. */
export function allowances({ clock, ledger }: Books, wallet: Wallet) {
  const account = userAccount(wallet.userId);
  const since = startOfMonth(clock.now());
  // What was given back counts no more: a cancelled order gives its part of the limit back.
  const entries = ledger
    .entries('Wallet', account)
    .filter(({ at, isGivenBack }) => at >= since && !isGivenBack);
  const rest = (isMeant: (from: Account, to: Account) => boolean) =>
    entries
      .filter(({ from, to }) => isMeant(from, to))
      .reduce((left, { amount }) => left - amount, limitOf(wallet));

  return {
    incoming: rest((from, to) => to === account && (isUser(from) || from.startsWith('bank-'))),
    outgoing: rest((from, to) => from === account && isUser(to)),
    payments: rest((from, to) => from === account && (to === 'restaurant' || to === 'till')),
  };
}

export function limitInfo(books: Books, wallet: Wallet): Required<WalletAccountLimit> {
  const { incoming, outgoing, payments } = allowances(books, wallet);
  const limit = limitOf(wallet);
  const lira = (kurus: number) => toLira(Math.max(0, kurus));
  return {
    maxBalance: lira(limit),
    totalBalance: lira(limit - books.ledger.balance('Wallet', userAccount(wallet.userId))),
    eftLimit: lira(incoming),
    monthlyIncomingTotal: lira(incoming),
    monthlyOutgoingTotal: lira(outgoing),
    paymentLimit: lira(payments),
  };
}

const isUser = (account: Account) => account.startsWith('user:');

function startOfMonth(now: number) {
  const local = new Date(now + ISTANBUL);
  return Date.UTC(local.getUTCFullYear(), local.getUTCMonth()) - ISTANBUL;
}
