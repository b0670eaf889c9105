import { type Clock, ISTANBUL } from '../core/clock';
import { type Ledger, type Transfer, userAccount } from './ledger';
import { makeVirtualCard } from './virtualCardCalls';
import type { Wallet, Wallets } from './wallets';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const DENIZ = userAccount('1');
const EKIN = userAccount('2');

/**
 * What the test users own when the world begins. Balances are entries like all others. Loads and transfers
 * lie in earlier months, so that this month's limits are whole.
 */
export function addTestWallets(wallets: Wallets, ledger: Ledger, clock: Clock): void {
  const deniz = wallets.open('1', 30);
  makeVirtualCard(wallets.open('2', 30));
  const owner = {
    cardAlias: 'Maaş kartım',
    customerName: 'Deniz Yılmaz',
    customerEmail: 'deniz@example.com',
    customerPhone: '+905551112233',
  };
  deniz.cards = [
    wallets.createCard('4111111111111111', owner),
    wallets.createCard('5555555555554444', { ...owner, cardAlias: 'Alışveriş' }),
  ];
  deniz.identity = {
    firstName: 'Deniz',
    lastName: 'Yılmaz',
    nationalId: '10000000146',
    birthYear: 1994,
    birthMonth: 5,
    birthDay: 3,
  };
  deniz.inbox = inbox(clock);
  history.forEach(({ daysAgo, ...transfer }, index) =>
    ledger.book(`beginning:${index}`, { ...transfer, at: clock.now() - daysAgo * DAY }),
  );
  for (let months = 1; months <= 24; months += 1) {
    ledger.book(`month:${months}`, ...spentInMonth(monthBefore(clock.now(), months)));
  }
}

/** What Deniz does in every month, so that the history has pages and years. At its end nothing is left of it. */
function spentInMonth(begin: number): Transfer[] {
  const lira = (day: number, amount: number, title: string): Transfer => ({
    money: 'Wallet',
    from: DENIZ,
    to: 'restaurant',
    type: 'P2BPayment',
    amount,
    title,
    at: begin + day * DAY + 12 * HOUR,
  });
  const points = (day: number, amount: number, title: string): Transfer => ({
    money: 'VeskoMoney',
    from: 'loyalty-program',
    to: DENIZ,
    type: 'P2BPaymentLYTEarn',
    amount,
    title,
    at: begin + day * DAY + 13 * HOUR,
  });
  return [
    { ...lira(1, 45_000, 'Kredi Kartı'), from: 'bank-card', to: DENIZ, type: 'TopupCreditCard' },
    lira(4, 24_000, 'Tombul Burger Kızılay'),
    lira(13, 12_550, 'Fincan Sokağı Kızılay'),
    lira(20, 8_450, 'Şerbetli Kızılay'),
    points(4, 2_400, 'Tombul Burger Kızılay'),
    points(20, 600, 'Şerbetli Kızılay'),
    {
      ...points(25, 3_000, 'Lüferi Kızılay'),
      from: DENIZ,
      to: 'loyalty-program',
      type: 'P2BPaymentLYTBurn',
    },
  ];
}

/** Where a month begins, in Türkiye. */
function monthBefore(now: number, months: number) {
  const local = new Date(now + ISTANBUL);
  return Date.UTC(local.getUTCFullYear(), local.getUTCMonth() - months) - ISTANBUL;
}

const history: (Transfer & { daysAgo: number })[] = [
  {
    daysAgo: 400,
    money: 'VeskoMoney',
    from: 'loyalty-program',
    to: DENIZ,
    amount: 2_500,
    type: 'P2BPaymentLYTEarn',
    title: 'Döndüren',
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
    title: 'Közbaşı Köfte',
  },
  {
    daysAgo: 20,
    money: 'VeskoMoney',
    from: 'invitations',
    to: DENIZ,
    amount: 5_000,
    type: 'P2BPaymentLYTEarn',
    title: 'Arkadaş daveti',
  },
  {
    daysAgo: 0,
    money: 'Wallet',
    from: DENIZ,
    to: 'restaurant',
    amount: 12_500,
    type: 'P2BPayment',
    title: 'Közbaşı Köfte',
  },
];

/** Links come with the app's own scheme or with its web address, and may name a channel. */
const inbox = (clock: Clock): Wallet['inbox'] => [
  {
    id: '5',
    title: 'Akşam yemeği kapında',
    description: 'Yakınındaki restoranlara göz at, siparişini eve getirelim.',
    deepLink: 'morvanta://home/Delivery',
    createdAt: new Date(clock.now() - HOUR).toISOString(),
    isViewed: false,
  },
  {
    id: '4',
    title: 'Kampanyaları keşfet',
    description: 'Cüzdanına özel kampanyalar seni bekliyor.',
    deepLink: 'https://app.morvanta.example/wallet-main-tab/wallet-campaigns',
    createdAt: new Date(clock.now() - 6 * HOUR).toISOString(),
    isViewed: false,
  },
  {
    id: '3',
    title: 'Vesko Paran seni bekliyor',
    description: 'Bakiyene göz at, bir sonraki siparişinde kullan.',
    deepLink: 'morvanta://wallet-vesko-money',
    createdAt: new Date(clock.now() - DAY).toISOString(),
    isViewed: false,
  },
  {
    id: '2',
    title: 'İlk yüklemene özel',
    description: 'Cüzdanına para yükle, Vesko Para kazan.',
    deepLink: 'morvanta://wallet-top-up',
    createdAt: new Date(clock.now() - 9 * DAY).toISOString(),
    isViewed: false,
  },
  {
    id: '1',
    title: 'Cüzdanın hazır',
    description: 'Veskopay cüzdanını kullanmaya başlayabilirsin.',
    createdAt: new Date(clock.now() - 75 * DAY).toISOString(),
    isViewed: true,
  },
];
