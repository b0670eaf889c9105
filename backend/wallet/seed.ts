import type { Clock } from '../core/clock';
import { type Ledger, type Transfer, userAccount } from './ledger';
import type { Wallets } from './wallets';

const DAY = 24 * 60 * 60 * 1000;
const DENIZ = userAccount('1');
const EKIN = userAccount('2');

/**
 * What the test users own when the world begins. Balances are entries like all others. Loads and transfers
 * lie in earlier months, so that this month's limits are whole.
 */
export function addTestWallets(wallets: Wallets, ledger: Ledger, clock: Clock): void {
  wallets.open('1', 30);
  wallets.open('2', 30);
  history.forEach(({ daysAgo, ...transfer }, index) =>
    ledger.book(`beginning:${index}`, { ...transfer, at: clock.now() - daysAgo * DAY }),
  );
}

const history: (Transfer & { daysAgo: number })[] = [
  {
    daysAgo: 400,
    money: 'VeskoMoney',
    from: 'loyalty-program',
    to: DENIZ,
    amount: 2_500,
    type: 'P2BPaymentLYTEarn',
    title: 'Köşe Dönerci',
  },
  {
    daysAgo: 75,
    money: 'Wallet',
    from: 'opening',
    to: DENIZ,
    amount: 100_000,
    type: 'TopupBankTransfer',
    title: 'Deniz Yılmaz',
  },
  {
    daysAgo: 75,
    money: 'Wallet',
    from: 'opening',
    to: EKIN,
    amount: 50_000,
    type: 'TopupBankTransfer',
    title: 'Ekin Şahin',
  },
  {
    daysAgo: 62,
    money: 'Wallet',
    from: 'bank-card',
    to: DENIZ,
    amount: 50_000,
    type: 'TopupCreditCard',
    title: 'Kredi Kartı',
  },
  {
    daysAgo: 48,
    money: 'Wallet',
    from: DENIZ,
    to: EKIN,
    amount: 12_500,
    type: 'P2PSendMoneytoWallet',
    title: 'Ekin Şahin',
    titleForReceiver: 'Deniz Yılmaz',
  },
  {
    daysAgo: 33,
    money: 'VeskoMoney',
    from: 'loyalty-program',
    to: DENIZ,
    amount: 10_000,
    type: 'P2BPaymentLYTEarn',
    title: 'Lezzet Durağı',
  },
  {
    daysAgo: 12,
    money: 'VeskoMoney',
    from: DENIZ,
    to: 'loyalty-program',
    amount: 2_500,
    type: 'P2BPaymentLYTBurn',
    title: 'Köşe Dönerci',
  },
  {
    daysAgo: 0,
    money: 'Wallet',
    from: DENIZ,
    to: 'restaurant',
    amount: 12_500,
    type: 'P2BPayment',
    title: 'Lezzet Durağı',
  },
];
