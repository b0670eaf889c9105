import { FIRST_TOP_UP, LATER_TOP_UPS } from '../../src/features/wallet/rules/topUpAdvantages';
import { type Account, type Ledger, toKurus, toLira, type Transfer } from './ledger';

const LATER = 'Yükleme avantajı';

/** The loyalty money that the app promises for a load of the wallet, as what is booked beside it. Nothing for small ones. */
export function giftsFor(amount: number, to: Account, ledger: Ledger): Transfer[] {
  const isFirst = !ledger.entries('Wallet', to).some(({ from }) => from === 'bank-card');
  const lira = toLira(amount);
  const earned = toKurus(isFirst ? firstGift(lira) : laterGift(lira, to, ledger));
  if (earned <= 0) return [];
  return [
    {
      money: 'VeskoMoney',
      from: 'loyalty-program',
      to,
      amount: earned,
      type: 'P2BPaymentLYTEarn',
      title: isFirst ? 'İlk yükleme' : LATER,
    },
  ];
}

const firstGift = (lira: number) =>
  FIRST_TOP_UP.findLast(({ min, max }) => lira >= min && lira <= max)?.earning ?? 0;

function laterGift(lira: number, account: Account, ledger: Ledger) {
  const { interval, percentage, maxEarning } = LATER_TOP_UPS;
  if (lira < interval) return 0;
  const before = ledger
    .entries('VeskoMoney', account)
    .filter(({ title }) => title === LATER)
    .reduce((sum, { amount }) => sum + toLira(amount), 0);
  return Math.min((lira * percentage) / 100, maxEarning - before);
}
