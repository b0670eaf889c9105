/*
 * Checks the checkout's rules through tables of cases: what stops a payment, which times are
 * offered, which text a failure gets and what the order request holds. Each case lays its few
 * fields over shared defaults, so a change to a default reaches all cases that don't override it.
 * The tests of times set a fake clock before they call the rules, because these compare with the
 * present moment.
 */
import type { CartStoreInfo, StoreShift } from '#/features/basket/data/cart';
import { reasonsOf } from '#/features/checkout/data/addOrder';
import { type PaymentBody, paymentChoice } from '#/features/checkout/data/paymentChoice';
import type { ChosenPaymentMethod } from '#/features/checkout/data/paymentMethod';
import { translate } from '#/i18n/translate';

import { addOrderRequest } from './addOrderRequest';
import { deliveryTimes, obstacleOfTime, offeredTimes } from './deliveryTimes';
import { failureText } from './failureText';
import { paymentObstacle } from './paymentObstacle';

/**
 * Makes methods that differ by code alone. `cash` below is written out because it also carries a
 * `groupName`.
 */
const methods = (...codes: ChosenPaymentMethod['code'][]): ChosenPaymentMethod[] =>
  codes.map((code) => ({ id: code, code, name: code }));

describe('what keeps an order from being paid', () => {
  const payment = { lacksWallet: false, limitAtDoor: 1500 };
  // Both balances start empty, so a case passes only through the money that it names itself.
  const funds = { amount: 100, wallet: 0, veskoMoney: 0, isFree: false };
  const cash = [{ id: '1', code: 'Cash', name: 'Nakit', groupName: 'Offline' } as const];
  // Sums have to be compared in whole kuruş: 8.1 + 1.2 gives 9.299999999999999 in floating point,
  // which is less than 9.3, yet the order counts as paid. The limit at the door is itself refused:
  // 1499.99 passes and 1500 does not. With an unknown balance, `missing` must be absent or
  // undefined, as `toEqual` would not accept NaN there.
  test.each([
    ['nothing is chosen', {}, {}, { is: 'nothing chosen' }],
    [
      'the wallet holds exactly as much',
      { methods: methods('Wallet') },
      { wallet: 100 },
      undefined,
    ],
    [
      'a kuruş is missing',
      { methods: methods('Wallet') },
      { wallet: 99.99 },
      { is: 'too little', missing: 0.01 },
    ],
    [
      'the other balance is not asked',
      { methods: methods('Wallet') },
      { veskoMoney: 200 },
      { is: 'too little', missing: 100 },
    ],
    [
      'nobody knows what is in the wallet',
      { methods: methods('Wallet') },
      { wallet: NaN },
      { is: 'too little' },
    ],
    [
      'both are enough to the last kuruş',
      { methods: methods('Wallet', 'VeskoMoney') },
      { amount: 9.3, wallet: 8.1, veskoMoney: 1.2 },
      undefined,
    ],
    ['a card takes the rest', { methods: methods('Wallet', 'CreditCardOnline') }, {}, undefined],
    ['the courier is paid', { methods: cash }, { amount: 1499.99 }, undefined],
    [
      'the courier takes no more',
      { methods: cash },
      { amount: 1500 },
      { is: 'too much at the door', limit: 1500 },
    ],
    [
      'a gift is for members',
      { methods: cash, lacksWallet: true },
      { amount: 0, isFree: true },
      { is: 'members only' },
    ],
  ])('%s', (_, given, money, obstacle) =>
    expect(paymentObstacle({ ...payment, ...given, funds: { ...funds, ...money } })).toEqual(
      obstacle,
    ),
  );
});

describe('times to choose from', () => {
  // Without this the fake date would stay in force for the tests that follow.
  afterEach(() => jest.useRealTimers());
  // The day goes into the date as it stands, so it needs two digits.
  const shift = (day: number, begin: string, end: string): StoreShift => ({
    begin: `2026-12-${day}T${begin}+03:00`,
    end: `2026-12-${day}T${end}+03:00`,
  });
  // The second shift opens off the quarter hour on purpose of the cases: its times run 11:10,
  // 11:25 and so on to 20:55, in steps from the opening and not rounded to 11:15.
  const usual = [shift(21, '10:00:00', '23:00:00'), shift(22, '10:10:00', '22:00:00')];
  const ends = (list: { title: string }[]) => [list[0]?.title, list.at(-1)?.title];

  // Today's first time is an hour after the next quarter: 12:07 goes up to 12:15 and gives 13:15,
  // while 12:15 stays and gives the same. At 23:50 the shift still belongs to today but has no
  // times left. With the first shift sliced off, tomorrow's stands first in the list and must not
  // be taken for today's.
  test.each([
    ['at noon', '12:07', usual, ['13:15', '22:00'], ['11:10', '20:55']],
    ['on the quarter', '12:15', usual, ['13:15', '22:00'], ['11:10', '20:55']],
    ['late in the evening', '23:50', usual, [], ['11:10', '20:55']],
    ['when today has no shift', '12:00', usual.slice(1), [], ['11:10', '20:55']],
    ['without hours', '12:00', undefined, [], []],
  ])('%s', (_, now, shifts, today, tomorrow) => {
    jest.useFakeTimers({ now: new Date(`2026-12-21T${now}:00+03:00`) });
    const times = deliveryTimes(shifts);
    // `ends` gives two undefined values for an empty list, so an expected empty list is rewritten
    // to match.
    expect([ends(times.today), ends(times.tomorrow)]).toEqual(
      [today, tomorrow].map((list) => (list.length > 0 ? list : [undefined, undefined])),
    );
  });

  test.each([
    [1, true, false],
    [2, true, true],
    [3, false, false],
    [4, false, true],
  ])('a restaurant in the state %d', (status, now, later) => {
    // No shifts are given here, which still counts as having hours; only an empty list of slots,
    // as below, closes the restaurant whatever its status.
    expect(offeredTimes({ id: '', status })).toEqual({ now, later });
    const closed: CartStoreInfo = { id: '', status, storeShifts: { plan: { slots: [] } } };
    expect(offeredTimes(closed)).toEqual({ now: false, later: false });
  });

  // A planned time is read as wall-clock time despite its Z: against a clock of 12:00 at +03:00,
  // 12:01Z is one minute ahead and not three hours. The present minute itself, 12:00, is already
  // too late.
  test.each([
    ['now, and it is open', 1, undefined, undefined],
    ['now, and it has closed', 3, undefined, 'StoreIsNotAvailable'],
    ['later', 4, '2026-12-21T12:01:00.000Z', undefined],
    ['a time that has passed', 4, '2026-12-21T12:00:00.000Z', 'InvalidOrderScheduledDate'],
    ['later, and no more', 1, '2026-12-21T13:00:00.000Z', 'StoreScheduledOrderIsNotAvailable'],
  ])('an order for %s', (_, status, plannedFor, reason) => {
    jest.useFakeTimers({ now: new Date('2026-12-21T12:00:00+03:00') });
    expect(obstacleOfTime({ id: '', status }, plannedFor)).toBe(reason);
  });
});

// The patterns are Turkish, so the test relies on that language being active. The last two reasons
// have no text of their own and end at the general one.
test.each([
  ['NOT_SUFFICIENT_FUNDS', /^Kart limiti yetersiz/],
  ['PriceDisputeError', /fiyatı değişti/],
  ['StoreIsNotAvailable', /^Restoran şu an sipariş almıyor/],
  ['UserInBlackList of late', /^Ödeme işlemi sırasında bir hata/],
  ['', /^Ödeme işlemi sırasında bir hata/],
])('the reason "%s" has a text', (reason, text) =>
  expect(translate(failureText(reason))).toMatch(text),
);

describe('the request', () => {
  const choice = paymentChoice.read();
  const parts = { choice, is3DForced: false, preOrderId: 'p' };
  const payByCc = { cardToken: 't', is3D: false, isStoredCard: true, invoiceId: '7' } as const;

  test('names no mode for a home delivery, and no place that nobody knows', () => {
    const { order } = addOrderRequest({ ...parts, merchant: 'Delivery' });
    expect(order).toMatchObject({ orderMode: null, location: { lat: '', lng: '' } });
    expect(addOrderRequest({ ...parts, merchant: 'Pickup' }).order.orderMode).toBe('0');
  });

  // The card's own `is3D` is false in both calls, so the second result can come only from
  // `is3DForced`.
  test('asks the bank again when the amount has grown', () => {
    const config = { ...choice.config, threeDSecure: false };
    const paid = {
      ...parts,
      merchant: 'Delivery',
      choice: { ...choice, config, body: { payByCc } },
    } as const;
    expect(addOrderRequest(paid).payment.payByCc?.is3D).toBe(false);
    expect(addOrderRequest({ ...paid, is3DForced: true }).payment.payByCc?.is3D).toBe(true);
  });

  // The confirmed body replaces the chosen one whole: `toEqual` would fail if `payByMasterpass`
  // were still there. The channel of the order, 20, wins over the 10 stored with the choice, and
  // the confirmed `is3D` of false is expected to go out as true.
  test('takes what was confirmed in place of what was chosen, for the channel of the order', () => {
    const chosen = { payByMasterpass: { salesChannel: '10', token: 'card' } };
    const order = { ...parts, merchant: 'Pickup', salesChannelId: '20' } as const;
    const body = (confirmed?: PaymentBody) =>
      addOrderRequest({ ...order, choice: { ...choice, body: chosen }, confirmed }).payment;
    expect(body()).toEqual({ payByMasterpass: { salesChannel: '20', token: 'card' } });
    expect(body({ payByCc })).toEqual({ payByCc: { ...payByCc, is3D: true } });
  });
});

// Entries that are null or have no message are dropped, and a bare text counts as a single reason.
// `OrderIsAlreadyProcessing` yields none, unlike other texts.
test.each([
  [undefined, []],
  [{ message: null }, []],
  [{ message: [null, { message: 'DECLINED' }, {}] }, ['DECLINED']],
  [{ message: 'OrderIsAlreadyProcessing' }, []],
  [{ message: 'UNKNOWN' }, ['UNKNOWN']],
])('the reasons in %j are %j', (answer, reasons) => expect(reasonsOf(answer)).toEqual(reasons));
