import type { WalletTransaction } from '../../src/features/wallet/data/walletRecords';
import { OrderStatusCodeEnum } from '../../src/services/enums/orderEnums';
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { userAccount } from './ledger';
import { loadFromCard } from './topUpCalls';
import { walletCalls } from './walletCalls';

const NOW = new Date('2027-03-15T12:00:00Z');
const DENIZ = '1';
const EKIN = '2';
const UMUT = '3';

let backend: ReturnType<typeof createBackend>;
beforeEach(() => {
  backend = createBackend({ now: NOW });
});

const ask = (userId: string | undefined, method: string, address: string, body?: object) =>
  askBackend(backend, userId, method, address, body);

const turn = (name: string, body: object) => ask(undefined, 'POST', `_test/${name}`, body);

const numberOf = (userId: string) => backend.world.wallets.find(userId)?.numbers.Wallet;

const balanceOf = (userId: string) =>
  backend.world.ledger.balance('Wallet', userAccount(userId)) / 100;

const send = (amount: number | string, from = DENIZ, to = EKIN, wallet = from) =>
  ask(from, 'POST', 'pay/api/v1/wallet/personal-to-personal-transfer', {
    amount,
    senderWalletNumber: numberOf(wallet),
    receiverWalletNumber: numberOf(to),
    currencyCode: 'TRY',
  });

it.each(walletCalls.map(({ method, pattern }) => [method, pattern.join('/')]))(
  'answers 401 to a guest who asks for %s %s',
  async (method, path) => expect((await ask(undefined, method, path)).status).toBe(401),
);

describe('a transfer', () => {
  it.each([
    ['above the balance', { balance: 100 }, 100.01, 'BalanceTooLow'],
    ['above the month’s limit', { balance: 50000 }, 20001, 'LimitExceeded'],
    ['below level 30', { level: 20 }, 1, 'LevelTooLow'],
    ['of nothing', {}, 0, 'AmountNotValid'],
    ['of less than nothing', {}, -5, 'AmountNotValid'],
    ['finer than a kuruş', {}, 1.005, 'AmountNotValid'],
    ['that is no plain number', {}, '0x10', 'AmountNotValid'],
  ])('%s is refused', async (_, wallet, amount, code) => {
    await turn('wallet', { userId: DENIZ, ...wallet });
    const before = balanceOf(DENIZ);
    expect(await send(amount)).toMatchObject({
      status: 400,
      message: expect.stringContaining(' '),
      data: { code },
      error: { code },
    });
    expect(balanceOf(DENIZ)).toBe(before);
  });

  it('never takes another’s money', async () => {
    const before = balanceOf(DENIZ);
    expect((await send(10, EKIN, EKIN, DENIZ)).status).toBe(400);
    expect((await send(10, EKIN, UMUT, DENIZ)).status).toBe(400);
    expect(balanceOf(DENIZ)).toBe(before);
  });

  it('is booked as often as it is sent', async () => {
    const before = balanceOf(EKIN);
    await send('150');
    await send('150');
    expect(balanceOf(EKIN)).toBe(before + 300);
  });
});

it('lowers the month’s limits by what moved, until the next month begins', async () => {
  const limits = async () =>
    (await ask(DENIZ, 'GET', 'pay/api/v1/wallet/get-wallet-limit-info')).data;
  await send(150.5);
  await turn('bank-transfer', { walletNumber: numberOf(DENIZ), amount: 1000 });
  expect(await limits()).toMatchObject({
    maxBalance: 20000,
    monthlyIncomingTotal: 19000,
    monthlyOutgoingTotal: 19849.5,
  });
  // The last hours of the month in Greenwich belong to April in Istanbul.
  backend.world.clock.set(Date.parse('2027-03-31T21:00:00Z'));
  expect(await limits()).toMatchObject({ monthlyOutgoingTotal: 20000 });
});

it('knows a new user better step by step', async () => {
  const level = async () =>
    (await ask(UMUT, 'POST', 'pay/api/v1/wallet/get-wallet-list')).data.kycLevel;
  const identity = {
    firstName: 'Umut',
    lastName: 'Çelik',
    nationalId: '12345678901',
    birthYear: 1990,
    birthMonth: 2,
    birthDay: 28,
  };
  const submit = (body: object) => ask(UMUT, 'POST', 'pay/api/v1/account/submit-kyc', body);

  expect(await level()).toBe(0);
  await ask(UMUT, 'POST', 'mv/payment/api/v1/Wallet/register-personal-account');
  await ask(UMUT, 'POST', 'mv/payment/api/v1/wallet/register-personal-account');
  expect(await level()).toBe(10);
  expect(await submit({ ...identity, birthDay: 30 })).toMatchObject({ status: 400 });
  await submit(identity);
  expect(await level()).toBe(20);
  expect((await ask(UMUT, 'POST', 'pay/api/v1/account/get-kyc-detail')).data).toEqual(identity);
  await turn('bank-transfer', { walletNumber: numberOf(UMUT), amount: 10 });
  expect(await level()).toBe(30);
  expect(balanceOf(UMUT)).toBe(10);
});

it('closes an empty wallet once, and for good', async () => {
  const close = () => ask(EKIN, 'POST', 'pay/api/v1/account/delete-my-account');
  expect(await close()).toMatchObject({ status: 400, data: { code: 'WalletNotEmpty' } });
  await turn('wallet', { userId: EKIN, balance: 0, loyalty: 12.5 });
  expect((await close()).status).toBe(200);
  expect((await close()).status).toBe(400);
  expect(
    await ask(EKIN, 'POST', 'mv/payment/api/v1/wallet/register-personal-account'),
  ).toMatchObject({ status: 400, message: 'USER_WAS_DELETED' });
});

it('stays open while an order that it has paid can still be cancelled by anybody', async () => {
  const { orders, stores } = backend.world;
  await turn('wallet', { userId: EKIN, balance: 100 });
  const shop = stores.find('tombul-burger-kizilay');
  if (!shop) throw new Error('The town has no such restaurant');
  const order = orders.place({
    userId: EKIN,
    shop,
    channel: 'Delivery',
    items: [],
    amount: 100,
    discount: 0,
    serviceFee: 0,
    payments: [],
    transfers: [
      {
        money: 'Wallet',
        from: userAccount(EKIN),
        to: 'restaurant',
        amount: 10_000,
        type: 'P2BPayment',
        title: shop.name,
      },
    ],
  });
  expect(await ask(EKIN, 'POST', 'pay/api/v1/account/delete-my-account')).toMatchObject({
    status: 400,
    data: { code: 'OrderNotFinished' },
  });
  if (order) orders.move(order, OrderStatusCodeEnum.OrderCancelled);
  expect(balanceOf(EKIN)).toBe(100);
});

it('gives the loyalty money that the app promises for loads and to invited friends', () => {
  const { ledger, orders, users, wallets } = backend.world;
  const wallet = wallets.open('77');
  const earned = [250, 140, 151, 151, 1000, 1000].map((lira, index) => {
    loadFromCard(backend.world, wallet, lira * 100, `load:${index}`);
    return ledger.balance('VeskoMoney', userAccount('77')) / 100;
  });
  expect(earned).toEqual([40, 40, 47.55, 55.1, 90, 90]);

  users.invitedBy.set(DENIZ, '77');
  const [order] = orders.of(DENIZ);
  if (order) orders.move(order, OrderStatusCodeEnum.Delivered);
  expect(ledger.balance('VeskoMoney', userAccount('77'))).toBe(14_000);
  expect(ledger.booked(`invitation:${DENIZ}`)).toMatchObject([{ amount: 5000 }]);
});

it('reports a load above the limit as refused, however often it is sent', async () => {
  const load = (invoiceId = '') =>
    ask(DENIZ, 'POST', 'pay/api/v1/payment/pay-topup', {
      payByCc: {
        ccNo: '4111111111111111',
        expiryMonth: '12',
        expiryYear: '2090',
        cvv: '123',
        total: 15000,
        invoiceId,
      },
    });
  const [first, second] = [(await load()).data[0], (await load()).data[0]];
  backend.world.bankChecks.confirm(first.invoiceId);
  backend.world.bankChecks.confirm(second.invoiceId);
  const before = balanceOf(DENIZ);
  expect((await load(first.invoiceId)).status).toBe(200);
  expect((await load(first.invoiceId)).status).toBe(200);
  expect(await load(second.invoiceId)).toMatchObject({ data: { code: 'LimitExceeded' } });
  expect(await load(second.invoiceId)).toMatchObject({ data: { code: 'LimitExceeded' } });
  expect(balanceOf(DENIZ)).toBe(before + 15000);
});

describe('the history', () => {
  const rowsOf = async (query: string): Promise<WalletTransaction[]> =>
    (await ask(EKIN, 'GET', `pay/api/v1/wallet/summary-record-by-filter?${query}`)).data.results;

  beforeEach(async () => {
    const { clock } = backend.world;
    await turn('wallet', { userId: EKIN, balance: 0 });
    clock.set(Date.parse('2027-04-10T20:30:00Z'));
    await turn('bank-transfer', { walletNumber: numberOf(EKIN), amount: 500 });
    clock.set(Date.parse('2027-04-11T09:00:00Z'));
    await send(70, EKIN, DENIZ);
    clock.set(Date.parse('2027-04-12T09:00:00Z'));
    await send(20, DENIZ, EKIN);
  });

  it.each([
    ['newest first', 'startDate=2027-04-01T00:00:00Z', [20, 70, 500]],
    ['money in', 'direction=1&startDate=2027-04-01T00:00:00Z', [20, 500]],
    ['money out', 'direction=2&startDate=2027-04-01T00:00:00Z', [70]],
    ['amounts', 'startDate=2027-04-01T00:00:00Z&minAmount=20&maxAmount=70', [20, 70]],
    [
      'the last day as a whole',
      'startDate=2027-04-09T21:00:00Z&endDate=2027-04-10T21:00:00Z',
      [70, 500],
    ],
    ['one page', 'startDate=2027-04-01T00:00:00Z&pageSize=2&pageNo=2', [500]],
  ])('gives %s', async (_, query, amounts) => {
    expect((await rowsOf(query)).map(({ amount }) => amount)).toEqual(amounts);
  });

  it('tells earned loyalty money from spent, and when it runs out', async () => {
    const { ledger, wallets } = backend.world;
    const [ekin, program] = [userAccount(EKIN), 'loyalty-program' as const];
    const loyalty = { money: 'VeskoMoney' as const, type: 'P2BPaymentLYTEarn', title: 'Test' };
    ledger.book('earned', { ...loyalty, from: program, to: ekin, amount: 3000 });
    ledger.book('spent', { ...loyalty, from: ekin, to: program, amount: 1000 });

    const listed = (type: number) =>
      rowsOf(
        `walletNumber=${wallets.find(EKIN)?.numbers.VeskoMoney}&transactionType=${type}&startDate=2027-04-01`,
      );
    expect(await listed(5004)).toMatchObject([{ amount: 10, isVpBurn: true }]);
    expect(await listed(5006)).toMatchObject([
      { amount: 30, isVpBurn: false, expireAt: '12.04.2028' },
    ]);
  });

  it('is nobody else’s business', async () => {
    const answer = await ask(
      EKIN,
      'GET',
      `pay/api/v1/wallet/summary-record-by-filter?walletNumber=${numberOf(DENIZ)}`,
    );
    expect(answer).toMatchObject({ status: 400, data: { code: 'WalletNotFound' } });
  });
});

describe('a bank card', () => {
  const card = {
    cardHolderName: 'Ekin Şahin',
    cardNumber: '4111111111111111',
    cardAlias: 'Ekin Şahin',
    expireMonth: '03',
    expireYear: '2027',
    cvv: '123',
    invoiceId: null,
  };
  const save = (body: object) => ask(EKIN, 'POST', 'pay/api/v1/credit-card/create', body);
  const list = async () => (await ask(EKIN, 'GET', 'pay/api/v1/credit-card/list')).data;

  it('is saved after the bank’s page was confirmed, and once', async () => {
    const { invoiceId, base64 } = (await save(card)).data[0];
    expect(base64).toBeTruthy();
    expect((await save({ ...card, invoiceId })).status).toBe(400);
    expect(await list()).toEqual([]);

    backend.world.bankChecks.confirm(invoiceId);
    expect((await save({ ...card, invoiceId })).data).toEqual([{}]);
    expect(await list()).toMatchObject([{ cardNumber: '411111******1111' }]);
    expect(await save(card)).toMatchObject({ error: { code: 'CARD_ALREADY_EXIST' } });
  });

  it.each([{ cardNumber: '4111111111111112' }, { expireMonth: '02' }, { cvv: '12' }])(
    'is refused with %j',
    async (wrong) => expect((await save({ ...card, ...wrong })).status).toBe(400),
  );

  it('is deleted by its owner alone', async () => {
    const [{ cardToken }] = (await ask(DENIZ, 'GET', 'pay/api/v1/credit-card/list')).data;
    const remove = (userId: string) =>
      ask(userId, 'POST', 'pay/api/v1/credit-card/delete', { cardToken });
    expect((await remove(EKIN)).status).toBe(400);
    expect((await remove(DENIZ)).status).toBe(200);
    expect((await ask(DENIZ, 'GET', 'pay/api/v1/credit-card/list')).data).toHaveLength(1);
  });
});

it('loads the wallet by itself when a payment takes it below the minimum', async () => {
  await turn('wallet', { userId: DENIZ, balance: 120 });
  const [{ cardToken }] = (await ask(DENIZ, 'GET', 'pay/api/v1/credit-card/list')).data;
  await ask(DENIZ, 'POST', 'pay/api/v1/automatic-topup/create', {
    cardToken,
    minimumBalance: 100,
    topupAmount: 200,
  });
  await send(20);
  expect(balanceOf(DENIZ)).toBe(100);
  await send(0.5);
  expect(balanceOf(DENIZ)).toBe(299.5);
});

describe('a QR code', () => {
  const pay = (qrCode: string, userId = DENIZ) =>
    ask(userId, 'POST', 'pay/api/v1/payment/pay-by-tr-qr', { qrCode });

  it.each([
    ['a balance that is too low', 'till:b1:1999', '311'],
    ['a limit that is too low', 'till:b2:20000.01', '310'],
    ['a code that stands for its refusal', 'refuse:310', '310'],
  ])('is not paid with %s', async (_, qrCode, code) =>
    expect(await pay(qrCode)).toMatchObject({ status: 400, data: { code } }),
  );

  it('that is paid cannot be paid by somebody else', async () => {
    expect((await pay('till:b3:5')).status).toBe(200);
    expect((await pay('till:b3:5', EKIN)).status).toBe(400);
  });

  it('is one bill, however its amount is written', async () => {
    const before = balanceOf(DENIZ);
    expect((await pay('till:b4:5')).status).toBe(200);
    expect((await pay('till:b4:5.00')).status).toBe(200);
    expect((await pay('till:b4:6')).status).toBe(400);
    expect(balanceOf(DENIZ)).toBe(before - 5);
  });

  it('shown at the till stays the same until it runs out, whoever the request names', async () => {
    const show = async (isForce = false) =>
      (await ask(DENIZ, 'POST', 'mv/merchant/api/v1/qr/generate-qr', { isForce, userId: EKIN }))
        .data;
    await turn('wallet-settings', { qrSeconds: 60 });
    const { code } = await show();
    backend.world.clock.advance(20_000);
    expect(await show()).toMatchObject({ code, ttlAsSecond: 40 });
    backend.world.clock.advance(40_000);
    expect(await turn('till-order', { code, amount: 12.5 })).toMatchObject({ status: 400 });

    const before = balanceOf(DENIZ);
    const next = await show();
    expect(next).not.toMatchObject({ code });
    const order = { code: next.code, amount: 12.5, earned: 7.5 };
    expect((await turn('till-order', order)).data.dynamicLink).toBe(
      'morvanta://wallet-qr-order-complete/QR/12.5/7.5',
    );
    expect(balanceOf(DENIZ)).toBe(before - 12.5);
  });
});

it('gives a virtual card to users who are known, and to nobody the card of another', async () => {
  const card = (userId: string, name: string, body: object = {}) =>
    ask(userId, 'POST', `pay/api/v1/virtual-card/${name}`, body);
  await turn('wallet', { userId: EKIN, level: 10 });
  expect(await card(EKIN, 'create')).toMatchObject({ data: { message: expect.any(String) } });
  await card(DENIZ, 'create');

  const { results } = (await ask(DENIZ, 'GET', 'pay/api/v1/virtual-card/get-all')).data;
  const { cardNo } = results[0].jsonConfig;
  expect((await card(EKIN, 'set-as-passive', { cardNo })).status).toBe(400);
  await card(DENIZ, 'set-as-passive', { cardNo });
  await card(DENIZ, 'set-limit', { cardNo, monthlyMaxAmount: 250, authInt: true });
  expect((await card(DENIZ, 'get-card-info', { CardNo: cardNo })).data).toMatchObject({
    isActive: false,
    monthlyMaxAmount: 250,
    authInt: true,
  });
});
