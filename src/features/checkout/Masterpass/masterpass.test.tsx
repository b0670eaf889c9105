import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { mpInit } from '#/platform/masterpass';
import { navigationRef } from '#/services/navigation/navigationRef';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { agreeAtBank } from '#test/agreeAtBank';
import { arriveLate, type ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, signIn, signOut } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { isPaymentInDoubt } from '../data/orderLock';
import { changeOrderNote, paymentChoice } from '../data/paymentChoice';
import { chooseCard } from '../rules/paymentChoice';
import { getCards } from './cards';
import { linkMasterpass, resendMasterpassOtp } from './linking';
import { isMasterpassLinked } from './linkState';
import { amountText } from './paying';

const ORIGIN = 'http://backend.test';
const PHONE = '5551112233';
const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const unknownStatus = { status: 200, body: { data: { status: { code: 9 } } } };

beforeEach(() => {
  mpInit('', '', `${ORIGIN}/network/`);
  setItemToStorage(StorageKeyEnum.UserId, '1');
  setItemToStorage(StorageKeyEnum.PhoneNumber, PHONE);
});
afterEach(() => {
  mpInit('', '', '');
});

/** The SDK speaks to the network by itself. */
function connectNetwork({ handle }: ConnectedBackend) {
  globalThis.fetch = async (url, { method = 'GET', headers = {}, body } = {}) => {
    const path = String(url).slice(ORIGIN.length + 1);
    const answer = await handle({
      method,
      path,
      body: String(body),
      origin: ORIGIN,
      headers: Object.fromEntries(Object.entries(headers)),
    });
    const { status = 500, body: text = '{}' } = answer ?? {};
    return { ok: status < 300, json: async () => JSON.parse(text) } as Response;
  };
}

/** Deniz is at the checkout, with the network's wallet linked or not. */
async function openCheckout(isLinked = true) {
  const backend = await openScreen(
    'Checkout',
    {},
    {
      user: '1',
      basket: true,
      prepare: (connected) => {
        connectNetwork(connected);
        connected.world.cardNetwork.open(`90${PHONE}`, isLinked);
      },
    },
  );
  const before = backend.world.orders.of('1').length;
  return {
    ...backend,
    /** How often the network has taken money. */
    takings: () => backend.world.masterpass.takings.length,
    placed: () => backend.world.orders.of('1').length - before,
    payments: () =>
      backend.sent
        .filter(({ url }) => url === ADD_ORDER)
        .map(({ body }) => (body as { payment: object }).payment),
  };
}

async function choose(cardAlias: string) {
  const card = (await getCards()).find((one) => one.cardAlias === cardAlias);
  if (!card) throw new Error(`No card ${cardAlias}`);
  const funds = { amount: NaN, wallet: 0, veskoMoney: 0, isPartialAllowed: false };
  act(() =>
    paymentChoice.change((now) =>
      chooseCard(now, card, { ...funds, is3DForced: false, isFree: false, salesChannelId: '10' }),
    ),
  );
  await settled();
}

async function orderWith(cardAlias: string) {
  await choose(cardAlias);
  await press('Siparişi Oluştur');
  await settled();
}

const isAt = (routes: string) => waitFor(() => expect(stack()).toBe(routes));

async function enterCode(code: string) {
  const field = await screen.findByLabelText('Doğrulama Kodu');
  fireEvent.change(field, { target: { value: code } });
  await press('Onayla');
}

it.each([
  [45, '4500'],
  [12.5, '1250'],
  [0.1, '010'],
])('writes %d lira as %s', (amount, text) => {
  expect(amountText(amount)).toBe(text);
});

it('pays with a card that asks nothing, each time with a token of its own', async () => {
  const { placed, payments } = await openCheckout();
  await orderWith('Maaş');
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
  expect(payments()).toEqual([
    { payByMasterpass: { salesChannel: '10', token: 'paid', referenceId: expect.any(String) } },
  ]);
});

it('says why a card does not pay, and lets people press again', async () => {
  const { placed } = await openCheckout();
  await orderWith('Boş');
  await screen.findByText('Kartın bakiyesi yetersiz.');
  await orderWith('Maaş');
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
});

/** The network takes its time over one kind of request, or has long done it and only keeps its answer. */
function holdNetwork(operation: string, isDone = false) {
  const ask = globalThis.fetch;
  const asked = jest.fn();
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  globalThis.fetch = async (...request) => {
    if (String(request[0]).endsWith(operation)) {
      asked();
      const done = isDone ? await ask(...request) : undefined;
      await held;
      if (done) return done;
    }
    return ask(...request);
  };
  return { asked, answer: () => act(async () => answer()) };
}

it('asks before it pays for an order that may still be placed, and sends no other one once it is', async () => {
  const backend = await openCheckout();
  const { payments, takings } = backend;
  backend.faults.add({ path: ADD_ORDER, hangUp: true });
  await press('Siparişi Oluştur');
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await orderWith('Maaş');
  await screen.findByText('Ödemen Henüz Sonuçlanmadı');
  expect(takings()).toBe(0);

  const network = holdNetwork('/pay');
  await press('Yeniden Sipariş Ver');
  await waitFor(() => expect(network.asked).toHaveBeenCalled());
  await arriveLate(backend, ADD_ORDER);
  await screen.findAllByText('Siparişin Alındı');
  await network.answer();
  await settled();
  expect(payments()).toHaveLength(1);
});

it('takes the money once from people who leave the checkout meanwhile and come back', async () => {
  const { placed } = await openCheckout();
  const network = holdNetwork('/pay');
  await orderWith('Maaş');
  await goTo('Basket');
  act(() => navigationRef.goBack());
  await settled();
  await press('Siparişi Oluştur');
  await settled();
  expect(network.asked).toHaveBeenCalledTimes(1);
  await network.answer();
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
});

it('orders what has been paid, whatever people add while the network takes its time', async () => {
  const { placed, takings } = await openCheckout();
  const network = holdNetwork('/pay');
  await orderWith('Maaş');
  await goTo('RestaurantProduct', {
    storeId: 'tombul-burger-kizilay',
    salesChannelId: '10',
    slug: 'tombul-burger-ayran',
  });
  await settled();
  await press(/^Sepete Ekle/);
  await network.answer();
  await screen.findAllByText('Siparişin Alındı');
  expect([takings(), placed()]).toEqual([1, 1]);
});

it('lets people who have left the code’s page press again once the order has failed', async () => {
  const { placed, takings, faults } = await openCheckout();
  await orderWith('Kodlu');
  const network = holdNetwork('/verify');
  faults.add({ path: ADD_ORDER, hangUp: true });
  await enterCode('123456');
  act(() => navigationRef.goBack());
  await settled();
  await press('Siparişi Oluştur');
  await settled();
  expect(stack()).toBe('Checkout');
  await network.answer();
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await settled();
  // Nobody pays with another card without being told that this one has paid.
  await orderWith('Maaş');
  await screen.findByText('Siparişin Ödemesi Alındı');
  await press('Vazgeç');
  await orderWith('Kodlu');
  await isAt('Checkout CheckoutSuccess');
  expect([placed(), takings()]).toEqual([1, 1]);
});

it.each([
  ['Maaş', async () => undefined],
  ['Kodlu', () => enterCode('123456')],
  ['Güvenli', agreeAtBank],
])('takes the money of %s once, however often the order gets lost', async (name, confirm) => {
  const backend = await openCheckout();
  backend.faults.add({ path: ADD_ORDER, hangUp: true, times: 2 });
  await orderWith(name);
  await confirm(backend);
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await isAt('Checkout');
  await settled();
  await press('Siparişi Oluştur');
  await settled();
  await press('Siparişi Oluştur');
  await isAt('Checkout CheckoutSuccess');
  expect([backend.placed(), backend.takings()]).toEqual([1, 1]);
});

it.each([
  ['a code', 'Kodlu'],
  ['the bank', 'Güvenli'],
])(
  'an order that %s was asked about ends its note, and leaves its card chosen',
  async (_, cardAlias) => {
    const backend = await openCheckout();
    act(() => changeOrderNote({ note: 'Soğansız', isRingTheBell: true }));
    await orderWith(cardAlias);
    if (cardAlias === 'Kodlu') await enterCode('123456');
    else await agreeAtBank(backend);
    await isAt('Checkout CheckoutSuccess');
    expect(backend.world.orders.of('1')[0]).toMatchObject({
      note: 'Soğansız',
      dontPressDoorbell: true,
    });
    expect(paymentChoice.read()).toMatchObject({
      config: { orderNote: { note: '', isRingTheBell: false } },
      card: { cardAlias },
    });
  },
);

it('takes no money for a restaurant that has closed meanwhile', async () => {
  const { world, placed, takings } = await openCheckout();
  Object.assign(world.stores.find('tombul-burger-kizilay') ?? {}, { status: 3 });
  await orderWith('Maaş');
  await screen.findByText(/^Restoran şu an sipariş almıyor/);
  expect([placed(), takings()]).toEqual([0, 0]);
  const now = screen.getByRole('radio', { name: 'Şimdi Gelsin' });
  expect(now.getAttribute('aria-checked')).toBe('false');
});

it('pays once the code is right, however often it is handed in', async () => {
  const { placed, payments } = await openCheckout();
  await orderWith('Kodlu');
  await isAt('Checkout CheckoutOtp');
  await enterCode('000000');
  await screen.findByText('Doğrulama kodu hatalı.');
  await settled();
  await enterCode('123456');
  await press('Onayla');
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
  expect(payments()).toMatchObject([{ payByMasterpass: { is3DSecure: false } }]);
});

it('refuses a code that has grown old, and takes another', async () => {
  const { placed, world } = await openCheckout();
  await orderWith('Kodlu');
  world.clock.advance(6 * 60_000);
  await enterCode('123456');
  await screen.findByText('Doğrulama kodunun süresi doldu.');
  await act(() => resendMasterpassOtp());
  screen.getByText('Tekrar Şifre Gönderildi');
  await settled();
  await enterCode('123456');
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
});

it.each([
  ['got lost', { loseAnswer: true }, 'Siparişin Alındı', 1],
  ['says nothing', unknownStatus, 'Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin.', 0],
])(
  'returns to the checkout, which tells of the order whose answer %s',
  async (_, fault, text, orders) => {
    const { placed, faults } = await openCheckout();
    faults.add({ path: ADD_ORDER, ...fault });
    await orderWith('Kodlu');
    await enterCode('123456');
    await screen.findByText(text);
    expect(placed()).toBe(orders);
    expect(stack()).not.toContain('CheckoutOtp');
  },
);

it('pays by way of the bank, with the payment that was begun there', async () => {
  const backend = await openCheckout();
  await orderWith('Güvenli');
  await isAt('Checkout BankVerification');
  await agreeAtBank(backend);
  await isAt('Checkout CheckoutSuccess');
  expect(backend.placed()).toBe(1);
  expect(backend.payments()).toEqual([
    { payByMasterpass: { salesChannel: '10', token: expect.any(String), is3DSecure: true } },
  ]);
});

it('places the order of somebody who leaves the bank after it has said yes', async () => {
  const backend = await openCheckout();
  await orderWith('Güvenli');
  const network = holdNetwork('/return');
  await agreeAtBank(backend);
  await waitFor(() => expect(network.asked).toHaveBeenCalled());
  act(() => navigationRef.goBack());
  await isAt('Checkout');
  await press('Siparişi Oluştur');
  await settled();
  await network.answer();
  await isAt('Checkout CheckoutSuccess');
  expect([backend.placed(), backend.takings()]).toEqual([1, 1]);
});

/** The network does one kind of request once, and its answer gets lost. */
function loseAnswer(operation: string) {
  const ask = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const answer = await ask(...request);
    if (!String(request[0]).endsWith(operation)) return answer;
    globalThis.fetch = ask;
    throw new TypeError('Failed to fetch');
  };
}

it.each([
  ['payment', 'Maaş', '/pay', async () => undefined, /^Ödemen Henüz/],
  ['code', 'Kodlu', '/verify', () => enterCode('123456'), /^Bir hata oluştu/],
  ['bank', 'Güvenli', '/return', agreeAtBank, /^Ödemen Henüz/],
])(
  'asks before anybody pays again when the answer to the %s got lost',
  async (_, name, operation, confirm, text) => {
    const backend = await openCheckout();
    loseAnswer(operation);
    await orderWith(name);
    await confirm(backend);
    await screen.findByText(text);
    await settled();
    if (stack() !== 'Checkout') act(() => navigationRef.goBack());
    await isAt('Checkout');
    await press('Siparişi Oluştur');
    await screen.findByText(/iki kez ödeyebilirsin/);
    expect([backend.placed(), backend.takings()]).toEqual([0, 1]);
  },
);

it('lets nobody pay twice unasked while the network keeps its answer to itself', async () => {
  const backend = await openCheckout();
  await orderWith('Güvenli');
  const network = holdNetwork('/return');
  await agreeAtBank(backend);
  await waitFor(() => expect(network.asked).toHaveBeenCalled());
  jest.useFakeTimers();
  act(() => navigationRef.goBack());
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  jest.useRealTimers();
  await settled();

  await press('Siparişi Oluştur');
  await screen.findByText('Ödemen Henüz Sonuçlanmadı');
  await press('Vazgeç');
  await settled();
  expect([backend.placed(), backend.takings()]).toEqual([0, 0]);

  await press('Siparişi Oluştur');
  await press('Yeniden Sipariş Ver');
  await isAt('Checkout BankVerification');
  await waitFor(() => expect(document.querySelector('iframe')).toBeTruthy());
  // The late yes to the first payment orders nothing more by itself.
  await network.answer();
  await settled();
  expect([backend.placed(), backend.takings()]).toEqual([0, 1]);

  // It has paid for the next press.
  act(() => navigationRef.goBack());
  await settled();
  await press('Siparişi Oluştur');
  await isAt('Checkout CheckoutSuccess');
  expect([backend.placed(), backend.takings()]).toEqual([1, 1]);
});

describe('when the network keeps its answer to a payment to itself', () => {
  /** Nobody has left the checkout, and its veil has fallen. */
  async function orderInVain(cardAlias: string) {
    const backend = await openCheckout();
    await choose(cardAlias);
    const ask = globalThis.fetch;
    const network = holdNetwork('/pay', true);
    jest.useFakeTimers();
    await press('Siparişi Oluştur');
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(network.asked).toHaveBeenCalled();
    expect(isWaiting()).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    jest.useRealTimers();
    expect(isWaiting()).toBe(false);
    globalThis.fetch = ask;
    return { ...backend, network };
  }
  const isWaiting = () => screen.queryByTestId('loading') !== null;

  it('holds people once it has answered, however long the order takes', async () => {
    const { faults, placed } = await openCheckout();
    await choose('Maaş');
    const letGo = faults.hold(ADD_ORDER);
    jest.useFakeTimers();
    await press('Siparişi Oluştur');
    await act(() => jest.advanceTimersByTimeAsync(12_000));
    jest.useRealTimers();
    expect([isWaiting(), isPaymentInDoubt()]).toEqual([true, false]);
    letGo();
    await isAt('Checkout CheckoutSuccess');
    expect(placed()).toBe(1);
  });

  async function orderAnew() {
    await press('Siparişi Oluştur');
    await press('Yeniden Sipariş Ver');
  }

  it('asks for the code of the new payment alone', async () => {
    const { placed, takings, network } = await orderInVain('Kodlu');
    await orderAnew();
    await isAt('Checkout CheckoutOtp');
    await network.answer();
    await settled();
    await enterCode('123456');
    await isAt('Checkout CheckoutSuccess');
    expect([placed(), takings()]).toEqual([1, 1]);
  });

  it('takes no second payment when the first one’s yes comes before it', async () => {
    const { placed, takings, faults, sent, network } = await orderInVain('Maaş');
    const path = 'pay/api/v1/masterpass/get-payment-token';
    faults.add({ path, delay: 300 });
    await orderAnew();
    await waitFor(() => expect(sent.filter(({ url }) => url === path)).toHaveLength(2));
    await network.answer();
    await isAt('Checkout CheckoutSuccess');
    expect([placed(), takings()]).toEqual([1, 1]);
  });
});

it('takes nothing from people who leave the bank’s page, and lets them order at once', async () => {
  const { placed, takings } = await openCheckout();
  await orderWith('Güvenli');
  await waitFor(() => expect(document.querySelector('iframe')).toBeTruthy());
  act(() => navigationRef.goBack());
  await settled();
  expect(screen.queryByText('Bir hata oluştu. Lütfen tekrar deneyin.')).toBeNull();
  await orderWith('Maaş');
  await isAt('Checkout CheckoutSuccess');
  expect([placed(), takings()]).toEqual([1, 1]);
});

it('leaves the bank when its step cannot begin, and lets people press again', async () => {
  const { faults, placed } = await openCheckout();
  faults.add({ path: 'pay/api/v1/masterpass/init-masterpass-3d-payment', status: 500 });
  await orderWith('Güvenli');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  await isAt('Checkout');
  await orderWith('Maaş');
  await isAt('Checkout CheckoutSuccess');
  expect(placed()).toBe(1);
});

it('asks nobody about what has paid an order that they find when they sign in again', async () => {
  const { faults, placed, ...backend } = await openCheckout();
  faults.add({ path: ADD_ORDER, answerDelay: 1000 });
  await choose('Maaş');
  await press('Siparişi Oluştur');
  await waitFor(() => expect(placed()).toBe(1));
  await signOut();
  expect(isPaymentInDoubt()).toBe(false);
  await signIn({ ...backend, faults }, '1');
  await screen.findByText('Siparişin Alındı');
  expect(isPaymentInDoubt()).toBe(false);
});

it('links the wallet by a code, and then has its cards', async () => {
  await openCheckout(false);
  await expect(getCards()).rejects.toEqual([]);
  act(linkMasterpass);
  await screen.findByText(new RegExp(`^${PHONE} telefon numarana bağlı`));
  await press('Etkinleştir');
  await isAt('Checkout CheckoutOtp');
  await enterCode('123456');
  await isAt('Checkout');
  expect(isMasterpassLinked.read()).toBe(true);
  expect(await getCards()).toHaveLength(4);
});

it('offers no link to who has one while the network takes its time over their cards', async () => {
  let network = { answer: async () => {} };
  const prepare = (connected: ConnectedBackend) => {
    connectNetwork(connected);
    connected.world.cardNetwork.open(`90${PHONE}`, true);
    network = holdNetwork('/cards');
  };
  await openScreen('Basket', {}, { user: '1', basket: true, prepare });
  jest.useFakeTimers({ advanceTimers: true });
  await goTo('PaymentMethod', {});
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByTestId('loading')).toBeNull();
  expect(screen.queryByText('MasterPass Hesabını Etkinleştir')).toBeNull();
  await network.answer();
  expect(await screen.findByText(/Kodlu/)).toBeTruthy();
});

it('goes on offering the link while the network is asked again', async () => {
  await openCheckout(false);
  await settled();
  const network = holdNetwork('/cards');
  await goTo('PaymentMethod', {});
  await waitFor(() => expect(network.asked).toHaveBeenCalled());
  screen.getByText('MasterPass Hesabını Etkinleştir');
});

it('lets people try the link again when the network never answers', async () => {
  await openCheckout(false);
  const network = holdNetwork('/link');
  const link = async () => {
    act(linkMasterpass);
    await press('Etkinleştir');
  };
  jest.useFakeTimers();
  await link();
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  screen.getByText('Bir hata oluştu. Lütfen tekrar deneyin.');
  await link();
  jest.useRealTimers();
  await settled();
  expect(network.asked).toHaveBeenCalledTimes(2);
});

it('tells nobody of a link whose session has ended', async () => {
  await openCheckout(false);
  holdNetwork('/link');
  jest.useFakeTimers({ advanceTimers: true });
  act(linkMasterpass);
  await press('Etkinleştir');
  await signOut();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('Bir hata oluştu. Lütfen tekrar deneyin.')).toBeNull();
});
