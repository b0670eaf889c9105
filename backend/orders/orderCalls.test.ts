/*
 * Drives the order endpoints the way the app does and checks both the answers and what is left
 * behind in the backend's world: ledger, coupons, baskets and stored cards. Each test gets its own
 * backend with a fixed clock, so balances, coupon uses and opening hours start out the same. A
 * test usually fills a basket, reads it back so that a price has been shown, and then places the
 * order; the coupon or campaign travels with that reading, not with the order. The second half
 * repeats orders that the backend already holds at its start and checks the codes that come back.
 */
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { standardOptions } from '../stores/choices';
import { paymentMethodsOf } from '../stores/paymentMethods';
import { userAccount } from '../wallet/ledger';

const M = 'mv/merchant/api/v1';
const HOME = '101';
/**
 * Sent along when a pick-up order is repeated; deliveries are repeated without a position.
 */
const HOME_POSITION = { latitude: 39.9208, longitude: 32.8541 };

let backend: ReturnType<typeof createBackend>;
// A new world for each test, since orders, ledger bookings and used coupons would otherwise carry
// over. Noon in UTC is 15:00 in Turkey, which matters for the scheduled times below.
beforeEach(() => {
  backend = createBackend({ now: new Date('2027-03-15T12:00:00Z') });
});

const ask = (method: string, path: string, body?: object) =>
  askBackend(backend, '1', method, path, body);

/**
 * Sets up a state that the app itself could not ask for, such as a given balance or an order's
 * status.
 */
const turn = (name: string, body: object) => ask('POST', `_test/${name}`, body);

/**
 * Gives an empty id when no payment method has the code, so a misspelt code shows up as a refused
 * order and not as an exception here.
 */
const idOf = (code: Parameters<typeof paymentMethodsOf>[0]) => paymentMethodsOf(code)[0]?.id ?? '';
/**
 * A new card with 3D asked for, so an order paid with it waits for the bank first, unless the card
 * is refused outright.
 */
const card = (ccNo: string) => ({
  payByCc: {
    ccHolderName: 'D',
    ccNo,
    expiryMonth: '12',
    expiryYear: '2030',
    cvv: '123',
    is3D: true,
  },
});

describe('placing an order', () => {
  // Puts a product into the basket with its standard options and returns what the basket then
  // costs. The defaults give one cheeseburger for 240 lira in the delivery channel.
  const fill = async (
    product = 'tombul-burger-cheeseburger',
    { channel = '10', offer = {}, shop = 'tombul-burger-kizilay', quantity = 1 } = {},
  ) => {
    const { stores } = backend.world;
    const sold = stores.product(stores.find(shop)!, product, channel)!;
    const itemOptions = standardOptions(sold);
    const cartItem = { productId: product, storeId: shop, quantity, itemOptions };
    await ask('POST', `${M}/cart/create`, { channel, cartItem });
    // This reading has to come last: it fixes the choice of coupon or campaign and the amount that
    // the order is later held to. With HEPSI15 it shows 204, which is 240 less 15 per cent.
    return (await ask('POST', `${M}/cart/get`, { channel, ...offer })).data;
  };

  // What is given in `more` is spread last and so replaces the defaults, for instance the address
  // or the channel.
  const order = (payment: object, paymentTypeIdList: string[], more: object = {}) =>
    ask('POST', `${M}/orders/add-order`, {
      order: { addressId: HOME, salesChannelId: '10', paymentTypeIdList, orderMode: null, ...more },
      payment,
    });

  // Looks at the delivery channel; null means that nothing is left in it.
  const basket = async () => (await ask('POST', `${M}/cart/get`, { channel: '10' })).data.cart;

  const usesLeft = (code: string) =>
    backend.world.coupons.heldBy('1').find((coupon) => coupon.code === code)?.usesLeft;

  it('takes the money that was shown, empties the basket and uses the coupon', async () => {
    const { discountedAmount } = await fill(undefined, { offer: { couponCode: 'HEPSI15' } });
    // Has to be read before the order is placed, because placing it books the debit at once.
    const before = backend.world.ledger.balance('Wallet', userAccount('1'));
    const placed = await order({}, [idOf('Wallet')]);

    expect(placed.data.status.code).toBe(1);
    expect(placed.data.order.paymentInfo).toMatchObject({
      originalAmount: 240,
      totalAmount: discountedAmount,
      payments: [{ amount: discountedAmount }],
    });
    // The discount stands under the campaign even though a coupon brought it: 240 - 204 = 36.
    expect(placed.data.order.basketInfo.campaign.amount).toBe(240 - discountedAmount);
    const after = backend.world.ledger.balance('Wallet', userAccount('1'));
    // The ledger counts in kurus and the answers in lira, hence the factor: 204 lira are 20,400
    // kurus.
    expect(before - after).toBe(discountedAmount * 100);
    expect(await basket()).toBeNull();
    expect(usesLeft('HEPSI15')).toBe(2);
  });

  it('lets balances pay first and the card the rest', async () => {
    await turn('wallet', { userId: '1', balance: 100, loyalty: 40 });
    await fill();
    const [saved] = backend.world.wallets.find('1')?.cards ?? [];
    // A stored card with 3D switched off is charged without a stop at the bank, so the first
    // answer already contains the order.
    const payment = { payByCc: { cardToken: saved?.cardToken, isStoredCard: true, is3D: false } };
    const ways = [idOf('Wallet'), idOf('VeskoMoney'), idOf('CreditCardOnline')];
    const { data } = await order(payment, ways);
    const amounts = data.order.paymentInfo.payments.map(({ amount }: { amount: number }) => amount);
    // Loyalty money goes first, then the wallet, and the card gets what remains: 240 - 40 - 100 =
    // 100. The order in which the ways were listed does not decide this.
    expect(amounts).toEqual([40, 100, 100]);
  });

  it('keeps the parts that the bank has confirmed when the balance grows meanwhile', async () => {
    await turn('wallet', { userId: '1', balance: 100, loyalty: 0 });
    await fill();
    const payment = card('4242424242424242');
    const ways = [idOf('Wallet'), idOf('CreditCardOnline')];
    // The wallet covers 100, so the bank is asked about the other 140. The invoice ties the later
    // attempts to this split.
    const [{ invoiceId }] = (await order(payment, ways)).data.payment.data;
    backend.world.bankChecks.confirm(invoiceId);
    const again = { payByCc: { ...payment.payByCc, invoiceId } };

    // Until it has shrunk, that is: then the bank's word keeps until the order can be paid.
    await turn('wallet', { userId: '1', balance: 50 });
    expect((await order(again, ways)).message).toBe('NOT_SUFFICIENT_FUNDS');
    await turn('wallet', { userId: '1', balance: 500 });
    const { paymentInfo } = (await order(again, ways)).data.order;
    // The wallet could now pay all 240, yet the split stays at 100 and 140, because 140 is what
    // the bank has confirmed for this invoice.
    expect(paymentInfo.payments).toMatchObject([{ amount: 100 }, { amount: 140 }]);
  });

  it('waits for the bank, and does not place the order twice', async () => {
    await fill();
    const payment = card('4242424242424242');
    const first = await order(payment, [idOf('CreditCardOnline')]);
    // Code 2 means that the order waits for the bank; nothing has been placed and the basket is
    // still there.
    expect(first.data.status.code).toBe(2);
    const [{ invoiceId, base64 }] = first.data.payment.data;
    // `atob` yields one character per byte, which is enough here because the amount is plain
    // ASCII.
    expect(atob(base64)).toContain('240,00 TL');

    const again = { payByCc: { ...payment.payByCc, invoiceId } };
    // Sending the invoice back is not enough as long as the bank has not confirmed it.
    expect(await order(again, [idOf('CreditCardOnline')])).toMatchObject({ message: 'DECLINED' });
    backend.world.bankChecks.confirm(invoiceId);
    expect((await order(again, [idOf('CreditCardOnline')])).data.status.code).toBe(1);
    // The basket is empty by now and an order was placed within the last five minutes, so this
    // counts as the same order sent again.
    expect(await order(again, [idOf('CreditCardOnline')])).toMatchObject({
      status: 400,
      message: 'OrderIsAlreadyProcessing',
    });

    // With a full basket the repeat is no longer taken for the earlier order, and the invoice
    // itself is judged: its confirmation has been used up by the first order.
    await fill();
    expect(await order(again, [idOf('CreditCardOnline')])).toMatchObject({ message: 'DECLINED' });
  });

  it.each([
    ['TicketCardOnline', 'EDENRED', '123456', {}],
    ['MetropolCardOnline', 'METROPOL', '12345', { walletId: '12', productId: '2' }],
  ] as const)('asks for a code for %s', async (code, apmType, otpCode, chosen) => {
    await fill();
    const pay = (more: object) =>
      order({ payByMealCard: { apmType, apmUserIdentity: '1', ...more } }, [idOf(code)]);
    const { data } = await pay({});
    const [{ invoiceId, additionalData }] = data.payment.data;
    // Code 4 asks for the one-time code. The invoice in this answer has to come back with it.
    expect(data.status.code).toBe(4);
    expect(JSON.parse(additionalData.metropolWalletList ?? '[]')).toHaveLength(
      apmType === 'METROPOL' ? 2 : 0,
    );

    // A wrong code does not use up the invoice: the next attempt sends the same one and goes
    // through.
    const wrong = await pay({ invoiceId, otpCode: '000000', additionalParams: chosen });
    expect(wrong.message).toBe('INVALID_PIN');
    const additionalParams = { ...chosen, saveCard: 'true' };
    const right = await pay({ invoiceId, otpCode, additionalParams });
    expect(right.data.status.code).toBe(1);
    expect(backend.world.mealCards.of('1')).toContainEqual(
      expect.objectContaining({ cardProvider: code, cardToken: '1' }),
    );
  });

  it('takes the card network at its word once, for the amount that it has checked', async () => {
    const { discountedAmount } = await fill();
    // Gets a token for a price and then marks the payment as taken directly in the world, which
    // stands in for the card network's own confirmation.
    const payWith = async (price: number) => {
      const path = 'pay/api/v1/masterpass/get-payment-token';
      const { token, referenceId } = (await ask('POST', path, { price })).data;
      const payment = backend.world.masterpass.findByToken(token);
      if (payment) payment.isTaken = true;
      return { payByMasterpass: { salesChannel: '10', token, referenceId } };
    };
    const ways = [idOf('CreditCardOnline')];
    // The network vouches for 1 lira while the basket costs 240, so its word does not cover this
    // order.
    expect((await order(await payWith(1), ways)).message).toBe('PaymentFail');
    const payment = await payWith(discountedAmount);
    expect((await order(payment, ways)).data.status.code).toBe(1);
    expect((await order(payment, ways)).message).toBe('OrderIsAlreadyProcessing');

    await fill();
    // The token is dropped here. The 3D step starts from the reference, and the payment id it
    // returns takes the token's place.
    const { referenceId } = (await payWith(discountedAmount)).payByMasterpass;
    const step = 'pay/api/v1/masterpass/init-masterpass-3d-payment';
    const { paymentId } = (await ask('POST', step, { referenceId })).data;
    const checked = { payByMasterpass: { salesChannel: '10', token: paymentId, is3DSecure: true } };
    expect((await order(checked, ways)).data.status.code).toBe(1);
  });

  // The attempts are functions because this table is built before `beforeEach` has created a
  // backend. Scheduled dates carry a Z but are read as Turkish wall time: 14:59 is over, since the
  // clock stands at 15:00 there.
  it.each<[string, () => ReturnType<typeof order>, unknown]>([
    ['without a way of paying', () => order({}, []), 'PaymentTypeNotFound'],
    [
      'without the card that is to pay',
      () => order({}, [idOf('CreditCardOnline')]),
      'INVALID_CARD_NUMBER',
    ],
    [
      'by a card without funds',
      () => order(card('4543600000010051'), [idOf('CreditCardOnline')]),
      'NOT_SUFFICIENT_FUNDS',
    ],
    [
      'by a card that the bank refuses for two reasons',
      () => order(card('4543600000080005'), [idOf('CreditCardOnline')]),
      [{ message: 'DO_NOT_HONOUR' }, { message: 'CARD_NOT_PERMITTED' }],
    ],
    ['by a balance that is too low', () => order({}, [idOf('VeskoMoney')]), 'NOT_SUFFICIENT_FUNDS'],
    [
      'in a channel that does not exist',
      () => order({}, [idOf('Cash')], { salesChannelId: '99' }),
      'InvalidSalesChannelIdFormat',
    ],
    [
      "to somebody else's address",
      () => order({}, [idOf('Cash')], { addressId: '201' }),
      'AddressNotFound',
    ],
    ['out of reach', () => order({}, [idOf('Cash')], { addressId: '104' }), 'StoreIsNotAvailable'],
    [
      'for a time that is over',
      () => order({}, [idOf('Cash')], { orderScheduledDate: '2027-03-15T14:59:00.000Z' }),
      'InvalidOrderScheduledDate',
    ],
    [
      'for an hour at which the restaurant is closed',
      () => order({}, [idOf('Cash')], { orderScheduledDate: '2027-03-16T08:00:00.000Z' }),
      'InvalidOrderScheduledDate',
    ],
  ])('refuses an order %s, and keeps the basket', async (_, attempt, message) => {
    await fill('tombul-burger-duo');
    // The message can also be a list, as for the card that is refused for two reasons.
    expect(await attempt()).toMatchObject({ status: 400, message });
    expect((await basket()).items).toHaveLength(1);
  });

  it('never takes more than was shown', async () => {
    await fill(undefined, { offer: { campaignId: '50101' } });
    // Ten days on, the campaign no longer gives the price that was shown. The order is refused
    // instead of being charged at the higher price.
    backend.world.clock.advance(10 * 24 * 3_600_000);
    expect((await order({}, [idOf('Cash')])).message).toBe('PriceDisputeError');
  });

  it('holds to what this phone was shown, whatever another one has done', async () => {
    const { discountedAmount } = await fill(undefined, { offer: { couponCode: 'HEPSI15' } });
    const tablet = { kind: 'user', userId: '1', deviceId: 'tablet' } as const;
    const fries = { productId: 'tombul-burger-onion-rings', quantity: 1, itemOptions: [] };
    // The tablet has been shown 240 without the coupon. The phone's own quote of 204 must survive
    // this, so quotes are kept per device.
    backend.world.carts.quote(tablet, '10', { choice: {}, amount: 240 });
    const placed = await order({}, [idOf('Cash')]);
    expect(placed.data.order.paymentInfo.totalAmount).toBe(discountedAmount);

    await fill();
    // The basket itself is shared between the devices: the onion rings raise what the phone would
    // pay above what it was shown.
    backend.world.carts.add(tablet, '10', 'tombul-burger-kizilay', fries);
    expect((await order({}, [idOf('Cash')])).message).toBe('PriceDisputeError');
  });

  it('lets a wallet pay no more in a month than its level allows', async () => {
    await turn('wallet', { userId: '1', level: 10, balance: 20_000 });
    // 20 × 240 = 4,800 lira, which still fits the level's monthly limit.
    await fill(undefined, { quantity: 20 });
    expect((await order({}, [idOf('Wallet')])).data.status.code).toBe(1);
    await fill();
    // The wallet still holds 15,200, so it is the limit that refuses: 4,800 + 240 = 5,040 would be
    // over it.
    expect((await order({}, [idOf('Wallet')])).message).toBe('PaymentFail');
  });

  it('takes no money at the door from the limit on', async () => {
    // 7 × 240 = 1,680 is too much for cash, while 6 × 240 = 1,440 below still passes.
    await fill(undefined, { quantity: 7 });
    expect((await order({}, [idOf('Cash')])).message).toBe('MaxPaymentAtDoorAmountError');
    // A refused order keeps its basket, so without this the six would be added to the seven.
    await ask('POST', `${M}/cart/empty-user-cart`, { channel: '10' });
    await fill(undefined, { quantity: 6 });
    expect((await order({}, [idOf('Cash')])).data.status.code).toBe(1);
  });

  it('refuses less than the minimum', async () => {
    await fill('tombul-burger-water');
    expect((await order({}, [idOf('Cash')])).message).toBe('MinBasketAmountError');

    // 190 for the fries and 29,90 for their way: what is to be paid counts.
    await ask('POST', `${M}/cart/empty-user-cart`, { channel: '10' });
    const shop = 'luferi-kizilay';
    // Lies between the price of the food and the sum with delivery, so the order passes only if
    // delivery is counted in.
    await turn('store', { id: shop, minimumBasketAmount: 200 });
    await fill('luferi-french-fries', { shop, quantity: 2 });
    expect((await order({}, [idOf('Cash')])).data.status.code).toBe(1);
  });

  it('brings a finished order loyalty money, and gives back what a cancelled one has cost', async () => {
    const balances = () =>
      (['Wallet', 'VeskoMoney'] as const).map((money) =>
        backend.world.ledger.balance(money, userAccount('1')),
      );
    const [lira = 0, points = 0] = balances();
    await fill(undefined, { offer: { couponCode: 'HEPSI15' } });
    const later = { orderScheduledDate: '2027-03-16T19:30:00.000Z' };
    const { orderId } = (await order({}, [idOf('Wallet')], later)).data.order;
    // In kurus: 240 less the coupon's 36 leaves 204 lira. No points yet, as they come with
    // delivery.
    expect(balances()).toEqual([lira - 20_400, points]);
    expect((await ask('PUT', `${M}/orders/cancel-order`, { orderId })).data.isSuccess).toBe(true);
    // The second attempt finds an order that can no longer be cancelled, so nothing is paid back
    // twice.
    expect((await ask('PUT', `${M}/orders/cancel-order`, { orderId })).data.isSuccess).toBe(false);
    expect(balances()).toEqual([lira, points]);
    expect(usesLeft('HEPSI15')).toBe(3);

    await fill(undefined, { offer: { couponCode: 'HEPSI15' } });
    const refused = (await order({}, [idOf('Wallet')])).data.order;
    // Moves the order directly, without asking whether it can be cancelled; money and coupon come
    // back all the same, since that hangs on the new state.
    await turn('order', { userId: '1', orderId: refused.orderId, status: 5 });
    expect(balances()).toEqual([lira, points]);
    expect(usesLeft('HEPSI15')).toBe(3);

    await fill();
    await order({}, [idOf('Wallet')]);
    backend.world.clock.advance(3_600_000);
    // Moving the clock changes no order by itself. A request has to come in before the orders
    // catch up and the reward is booked.
    await ask('GET', `${M}/orders`);
    // The 240 lira are gone and a tenth of them, 24 lira, has come in as loyalty money.
    expect(balances()).toEqual([lira - 24_000, points + 2_400]);
  });

  it.each([
    ['tombul-burger-kizilay', 'tombul-burger-cheeseburger', [1, 3, 9, 7]],
    ['fincan-sokagi-kizilay', 'fincan-sokagi-latte', [1, 3, 11, 7]],
  ])('brings an order that is collected at %s to its end', async (shop, product, states) => {
    await fill(product, { channel: '20', shop });
    const { data } = await order({}, [idOf('Cash')], { salesChannelId: '20', orderMode: '1' });
    // A set drops repeats and keeps the order of first sight, so it ends up as the sequence of
    // states.
    const seen = new Set([data.order.statusInfo.status]);
    // Looks once a minute, because one request can carry an order through several states and a
    // longer step could miss one.
    for (let minutes = 0; minutes < 30; minutes += 1) {
      backend.world.clock.advance(60_000);
      const now = await ask('GET', `${M}/orders/pickup/${data.order.orderId}`);
      seen.add(now.data.statusInfo.status);
    }
    expect([...seen]).toEqual(states);
  });
});

describe('ordering again', () => {
  const repeat = (restaurant: string, channel: string, more: object = {}) => {
    // Orders come latest first, so this is the latest match with a state number of 5 or more. When
    // there is none, as for 'unknown', the call goes out without an id.
    const found = backend.world.orders
      .of('1')
      .find((one) => one.shop.id === restaurant && one.channel === channel && one.status >= 5);
    return ask('POST', `${M}/orders/repeat-order`, { orderId: found?.orderId, ...more });
  };

  it.each([
    ['tombul-burger-kizilay', 'Delivery', 0],
    ['unknown', 'Delivery', 1],
    ['wokino-kizilay', 'Delivery', 2],
    ['yesilce-kizilay', 'Delivery', 3],
    ['serbetli-kizilay', 'Delivery', 4],
    ['citirhan-kavaklidere', 'Delivery', 6],
    ['kozbasi-kofte-caferaga', 'Delivery', 7],
    ['wokino-bahcelievler', 'Delivery', 13],
    ['fincan-sokagi-kavaklidere', 'Delivery', 14],
    ['donduren-bahcelievler', 'Pickup', 20],
    ['serbetli-caferaga', 'Pickup', 24],
    ['donduren-kavaklidere', 'Delivery', 25],
  ])('from %s (%s) answers %i', async (restaurant, channel, code) => {
    const place = channel === 'Pickup' ? HOME_POSITION : {};
    const { data } = await repeat(restaurant, channel, place);
    expect(data.responseResult.infoCode).toBe(code);
    // Codes 4 and 20 report something and still fill the basket; with the other codes apart from 0
    // no basket is stored.
    const isFilled = [0, 4, 20].includes(code);
    const salesChannelId = channel === 'Pickup' ? '20' : '10';
    const session = { kind: 'user', userId: '1', deviceId: '' } as const;
    const stored = backend.world.carts.find(session, salesChannelId);
    expect(stored?.storeId).toBe(isFilled ? restaurant : undefined);
    // Nothing has been stored in this case, yet the answer brings a cart from which the
    // restaurant's address can be read.
    if (code === 24) {
      expect(data.cart.items[0].storeInfo.contactInfo.address).toContain('Caferağa');
    }
  });

  it('asks one question after the other, and replaces another basket only at the end', async () => {
    await repeat('tombul-burger-kizilay', 'Delivery');
    const codeOf = async (approved: object) =>
      (await repeat('donduren-kavaklidere', 'Delivery', approved)).data.responseResult.infoCode;
    const storeId = async () =>
      (await ask('POST', `${M}/cart/get`, { channel: '10' })).data.cart.items[0].storeId;

    expect(await codeOf({})).toBe(19);
    // Agreeing to lose the old basket does not empty it yet, because the question about scheduling
    // is still open.
    expect(await codeOf({ isDeleteCartApprove: true })).toBe(25);
    expect(await storeId()).toBe('tombul-burger-kizilay');
    // Both approvals go along together: the answer to an earlier question has to be sent again
    // with the next attempt.
    expect(await codeOf({ isDeleteCartApprove: true, isScheduledOrderApprove: true })).toBe(0);
    expect(await storeId()).toBe('donduren-kavaklidere');
  });

  it('needs an address to bring the order to', async () => {
    for (const { id } of (await ask('POST', 'mv/user/api/v1/user-address/get-all-user-address'))
      .data) {
      await ask('DELETE', `mv/user/api/v1/user-address/${id}`);
    }
    const { data } = await repeat('tombul-burger-kizilay', 'Delivery');
    expect(data.responseResult.infoCode).toBe(11);
  });
});
