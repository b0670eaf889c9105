import { act, fireEvent, screen } from '@testing-library/react';

import { NetworkCheckScreen } from '#/app/screens/NetworkCheck/NetworkCheckScreen';
import { formatAndAddCurrency } from '#/services/format/money';
import { navigationRef, openAbove } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import { toLira, userAccount } from '#backend/wallet/ledger';
import { type Trouble, TROUBLES, walletMoves } from '#test/books';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { setOnline } from '#test/phone';
import { press } from '#test/press';
import { renderWithApp, settled } from '#test/render';

const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';
const TILL = 'pay/api/v1/payment/pay-by-tr-qr';
const TOP_UP = 'pay/api/v1/payment/pay-topup';

let bills = 0;
/** Another bill each time: nobody pays one twice. */
const showBill = (amount: number) => {
  bills += 1;
  window.dispatchEvent(new CustomEvent('codeInView', { detail: `till:${bills}:${amount}` }));
};

interface Way {
  /** Leads to the last press. */
  begin: (backend: ConnectedBackend) => Promise<unknown>;
  confirm: () => Promise<void>;
  path: string;
  /** In lira; what leaves the wallet is below zero. */
  moves: number;
  /** What people read once it has moved. */
  says: string | RegExp;
}

const WAYS = {
  'a transfer': {
    begin: () => goTo('WalletIntraSummary', { values: { amount: 100, phoneNumber: '5554445566' } }),
    confirm: () => press('Onayla ve Gönder'),
    path: TRANSFER,
    moves: -100,
    says: 'Başarıyla Gönderildi',
  },
  'what a link asks for': {
    begin: () => goTo('WalletMoneyDemand', { phoneNumber: '+905554445566', amount: '30' }),
    confirm: () => press('Onayla'),
    path: TRANSFER,
    moves: -30,
    says: 'Para Başarıyla Gönderildi!',
  },
  'a till’s code': {
    begin: async () => {
      await goTo('WalletQrCode', {});
      await settled();
      fireEvent.click(screen.getByText('QR Okut'));
      await settled();
    },
    confirm: () => act(async () => showBill(40)),
    path: TILL,
    moves: -40,
    says: 'İşlem Gerçekleşti!',
  },
  'a code that a link’s scanner has in view': {
    begin: async () => {
      await goTo('WalletQrCode', { isQrCodeScanner: 'true' });
      await settled();
      act(() => showBill(60));
    },
    confirm: () => press('QR ile Öde'),
    path: TILL,
    moves: -60,
    says: 'İşlem Gerçekleşti!',
  },
  'a top-up': {
    begin: async ({ world }: ConnectedBackend) => {
      await goTo('WalletTopUp', {});
      await settled();
      await press('250 TL', 'radio');
      await press('Para Yükle');
      await settled();
      const [step = ''] = world.wallets.open('1').pendingTopUps.keys();
      world.bankChecks.confirm(step);
    },
    confirm: () => {
      const { onPaymentSuccess } = navigationRef.getCurrentRoute()?.params as {
        onPaymentSuccess: () => Promise<void>;
      };
      return act(async () => void onPaymentSuccess());
    },
    path: TOP_UP,
    moves: 250,
    says: /^250,00 TL .* Yüklendi/,
  },
} satisfies Record<string, Way>;

const IN_DOUBT = 'İşlemin Sonucu Henüz Bilinmiyor';

const ANSWERS: [string, Trouble][] = [
  ...TROUBLES,
  ['gets lost before the work is done', { fault: { doneLater: 6000 } }],
];

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** The app looks at the history before it sends anything: the line is gone then. */
async function loseLine() {
  setOnline(false);
  await pass(500);
  expect(screen.getByText('İnternet Bağlantısı Yok')).toBeTruthy();
  setOnline(true);
}

async function moveMoney(
  { begin, confirm, path, moves, says }: Way,
  { fault, isLeft }: Trouble,
  isLineLost = false,
) {
  const backend = await openScreen('Settings', undefined, { user: '1' });
  renderWithApp(<NetworkCheckScreen />);
  const { faults, sent, world } = backend;
  const moved = walletMoves(backend);
  await begin(backend);
  await settled();
  const requests = () => sent.filter(({ url }) => url === path).length;
  const earlier = requests();

  const letGo = faults.hold(path, fault);
  if (isLineLost) faults.add({ path: HISTORY, delay: 1000 });
  jest.useFakeTimers();
  await confirm();
  if (isLineLost) await loseLine();
  await pass(8000);
  expect(screen.queryByText(says)).toBeNull();
  if (isLeft) act(() => navigationRef.goBack());
  letGo();
  await pass(4000);
  expect(screen.queryByText(IN_DOUBT) !== null).toBe(fault.doneLater !== undefined);
  await pass(10_000);
  jest.useRealTimers();
  await settled();

  expect(screen.getByText(says)).toBeTruthy();
  expect([requests() - earlier, moved()]).toEqual([1, [moves]]);
  // Nobody comes back to what has been sent.
  expect(stack()).not.toMatch(/Summary|Demand|TopUp/);
  await goTo('WalletMainTab', { screen: 'WalletHome' });
  await settled();
  const balance = toLira(world.ledger.balance('Wallet', userAccount('1')));
  expect(screen.getAllByText(formatAndAddCurrency(balance)).length).toBeGreaterThan(0);
}

afterEach(() => jest.restoreAllMocks());

describe.each(Object.entries(WAYS))('%s moves once, and people read it,', (_, way) => {
  it.each(ANSWERS)('when its answer %s', (_, trouble) => moveMoney(way, trouble));
});

/** Up to the moment in which the service has the request, and keeps it. */
async function sendMoney({ begin, confirm, path }: Way, fault?: Partial<Fault>) {
  const backend = await openScreen('Settings', undefined, { user: '1' });
  const moved = walletMoves(backend);
  await begin(backend);
  await settled();
  const letGo = backend.faults.hold(path, fault);
  jest.useFakeTimers();
  await confirm();
  await pass(0);
  return { backend, moved, letGo };
}

describe.each(Object.entries(WAYS))('%s', (_, way) => {
  it('is found although the app was asleep while it was looked for', async () => {
    const { backend, moved, letGo } = await sendMoney(way, { loseAnswer: true });
    // The line is slow before and after.
    backend.faults.add({ path: HISTORY, hangUp: true, times: 2 });
    letGo();
    await pass(1000);
    jest.setSystemTime(Date.now() + 30_000);
    await pass(5000);
    jest.useRealTimers();
    expect(screen.getByText(way.says)).toBeTruthy();
    expect(moved()).toEqual([way.moves]);
    expect(stack()).not.toMatch(/Summary|Demand|TopUp/);
  });

  it('gives the service’s reason also where it fails inside, once it is certain that nothing has moved', async () => {
    const reason = { message: 'Kartının limiti yetersiz.' };
    const body = { data: reason, error: reason };
    const { moved, letGo } = await sendMoney(way, { status: 500, body });
    letGo();
    await pass(10_000);
    expect(screen.getByText(IN_DOUBT)).toBeTruthy();
    await pass(25_000);
    jest.useRealTimers();
    expect(screen.getByText(reason.message)).toBeTruthy();
    expect(moved()).toEqual([]);
  });

  it.each([
    ['at their bank', 'comes late', 'BankVerification', {}],
    ['at their bank', 'gets lost', 'BankVerification', { loseAnswer: true }],
    ['with its result', 'comes late', 'WalletResult', {}],
  ] as const)(
    'leaves people %s for another payment when its answer %s',
    async (_where, _what, page, fault) => {
      const { backend, moved, letGo } = await sendMoney(way, fault);
      act(() => void openAbove(page, {}));
      backend.faults.add({ path: HISTORY, hangUp: true, times: 3 });
      letGo();
      await pass(12_000);
      expect(stack().split(' ').at(-1)).toBe(page);
      expect(moved()).toEqual([way.moves]);
      act(() => navigationRef.goBack());
      await pass(1000);
      jest.useRealTimers();
      expect(screen.getByText(way.says)).toBeTruthy();
      expect(stack()).not.toMatch(/Summary|Demand|TopUp/);
    },
  );
});

it.each(ANSWERS)(
  'a transfer is sent although the line was gone for a moment, also when its answer %s',
  (_, trouble) => moveMoney(WAYS['a transfer'], trouble, true),
);
