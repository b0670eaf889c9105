/*
 * Plays 150 random steps for two users against a real back end and keeps its own simple books
 * beside it. The helpers for loading, ordering, undoing and transferring each send a request and
 * then enter in the books what the wallet should have gained or lost. After each step the ledger
 * has to agree with the books to the kuruş. The steps come from a seeded generator, so a failing
 * seed can be run again with the same choices.
 */
import type { Order } from '../../src/features/orders/data/order';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { standardOptions } from '../stores/choices';
import { paymentMethodsOf } from '../stores/paymentMethods';
import { userAccount } from '../wallet/ledger';
import { allowances } from '../wallet/limits';

const M = 'mv/merchant/api/v1';
const USERS = ['1', '2'] as const;
const ADDRESSES: Record<string, string> = { 1: '101', 2: '201' };
const WAYS = [['Wallet'], ['VeskoMoney'], ['Wallet', 'VeskoMoney'], ['Cash'], ['CreditCardOnline']];
const MIXED = [
  ['Wallet', 'CreditCardOnline'],
  ['Wallet', 'VeskoMoney', 'CreditCardOnline'],
];
/**
 * A typed card with is3D set makes payByCard ask for the bank's page, and the number's ending is
 * not among its refused ones.
 */
const card = { ccHolderName: 'D', ccNo: '4242424242424242', cvv: '123', is3D: true };

/** The same numbers for the same seed, each from 0 to below 1. */
function chances(seed: number) {
  // The state must not start at 0, which would stay 0 for good. The largest product is about
  // 1.04e14, well within exact integers, so nothing is rounded. Seed 1 gives 48271 / 2147483647
  // first, about 0.00002.
  let state = seed;
  return () => (state = (state * 48271) % 2147483647) / 2147483647;
}

/**
 * People order, cancel, return, load and send at random. Whatever the order of things, the wallet holds what its
 * owner would work out from what is to be seen: loads and transfers, and the orders that still count.
 */
it.each([1, 2, 3])('never loses a kuruş, whatever happens (%i)', async (seed) => {
  const backend = createBackend({ now: new Date('2027-03-01T08:00:00Z') });
  const { world } = backend;
  const chance = chances(seed);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)]!;
  const ask = (userId: string, method: string, path: string, body?: object) =>
    askBackend(backend, userId, method, path, body);

  const balance = (userId: string) => world.ledger.balance('Wallet', userAccount(userId));
  // Starts from the balances that the users already have, in kuruş, and changes only through move.
  const expected = new Map(USERS.map((userId) => [userId as string, balance(userId)]));
  const move = (userId: string, kurus: number) =>
    expected.set(userId, (expected.get(userId) ?? 0) + kurus);
  const placed: { userId: string; orderId: string; fromWallet: number }[] = [];

  const load = async (userId: string, lira: number) => {
    const walletNumber = world.wallets.find(userId)?.numbers.Wallet;
    const { status } = await ask(userId, 'POST', '_test/bank-transfer', {
      walletNumber,
      amount: lira,
    });
    // A load that is refused must leave the books alone.
    if (status === 200) move(userId, lira * 100);
  };

  const order = async (userId: string) => {
    const shop = world.stores.find('tombul-burger-kizilay')!;
    const product = world.stores.product(shop, 'tombul-burger-menu', '10')!;
    const cartItem = {
      productId: product.productId,
      storeId: shop.id,
      quantity: 1 + Math.floor(chance() * 3),
      itemOptions: standardOptions(product),
    };
    await ask(userId, 'POST', `${M}/cart/create`, { channel: '10', cartItem });
    // The price that the customer sees, against which the order's payments are added up below.
    const shown = (await ask(userId, 'POST', `${M}/cart/get`, { channel: '10' })).data;

    const codes = pick([...WAYS, ...MIXED]);
    const ids = paymentMethodsOf(...(codes as Parameters<typeof paymentMethodsOf>));
    const send = (invoiceId?: string) =>
      ask(userId, 'POST', `${M}/orders/add-order`, {
        order: {
          addressId: ADDRESSES[userId],
          salesChannelId: '10',
          paymentTypeIdList: ids.map(({ id }) => id),
        },
        payment: codes.includes('CreditCardOnline')
          ? { payByCc: { ...card, expiryMonth: '12', expiryYear: '2030', invoiceId } }
          : {},
      });
    let answer = await send();
    const invoiceId = answer.data?.payment?.data[0].invoiceId;
    // Only a payment that waits for the bank brings an invoice; an order settled or refused at
    // once skips the second request.
    if (invoiceId) {
      world.bankChecks.confirm(invoiceId);
      // While the bank's page is open, the wallet grows.
      if (chance() < 0.5) await load(userId, 25);
      answer = await send(invoiceId);
    }
    // A refused order leaves its basket behind, which would otherwise add to the next order's
    // quantity.
    if (answer.status !== 200) return void (await empty(userId));

    const { orderId = '', paymentInfo }: Order = answer.data.order;
    const payments = paymentInfo?.payments ?? [];
    const sum = payments.reduce((total, { amount = 0 }) => total + amount, 0);
    expect(sum).toBeCloseTo(shown.discountedAmount, 5);
    const fromWallet = payments.find(
      ({ paymentTypeName }) => paymentTypeName === 'VeskoPay',
    )?.amount;
    // Rounding is needed because lira are floating-point numbers: 0.29 * 100 gives
    // 28.999999999999996. An order without a wallet payment counts as 0.
    placed.push({ userId, orderId, fromWallet: Math.round((fromWallet ?? 0) * 100) });
    move(userId, -Math.round((fromWallet ?? 0) * 100));
  };
  const empty = (userId: string) =>
    ask(userId, 'POST', `${M}/cart/empty-user-cart`, { channel: '10' });

  const undo = async () => {
    const undone = placed.length > 0 ? pick(placed) : undefined;
    if (!undone) return;
    const status = pick([Status.OrderCancelled, Status.OrderReturned]);
    await ask(undone.userId, 'POST', '_test/order', { ...undone, status });
    // Only the part that the wallet paid is expected back in the wallet; what a card or cash paid
    // does not touch these books.
    move(undone.userId, undone.fromWallet);
    placed.splice(placed.indexOf(undone), 1);
  };

  const transfer = async (from: string, to: string) => {
    const lira = 1 + Math.floor(chance() * 200);
    const { status } = await ask(from, 'POST', 'pay/api/v1/wallet/personal-to-personal-transfer', {
      amount: lira,
      senderWalletNumber: world.wallets.find(from)?.numbers.Wallet,
      receiverWalletNumber: world.wallets.find(to)?.numbers.Wallet,
    });
    if (status !== 200) return;
    move(from, -lira * 100);
    move(to, lira * 100);
  };

  // What each user may still pay from the wallet before the first step, as the base for the check
  // at the end of each round.
  const before = new Map(
    USERS.map((userId) => [userId, allowances(world, world.wallets.find(userId)!).payments]),
  );
  for (let step = 0; step < 150; step += 1) {
    const [userId, other] = chance() < 0.5 ? USERS : (['2', '1'] as const);
    // Half of the steps order, a fifth undo, and a tenth each transfer, load or move the clock by
    // less than an hour.
    const what = chance();
    if (what < 0.5) await order(userId);
    else if (what < 0.7) await undo();
    else if (what < 0.8) await transfer(userId, other);
    else if (what < 0.9) await load(userId, 1 + Math.floor(chance() * 500));
    else world.clock.advance(chance() * 3_600_000);

    // Both users are checked after each step, so a failure points at the step that caused it and
    // shows a change in the wrong wallet.
    for (const one of USERS) {
      expect(balance(one)).toBe(expected.get(one));
      // These books do not follow VeskoPara, so the test only asks that it never falls below zero.
      expect(world.ledger.balance('VeskoMoney', userAccount(one))).toBeGreaterThanOrEqual(0);
      const spent = placed
        .filter((entry) => entry.userId === one)
        .reduce((sum, { fromWallet }) => sum + fromWallet, 0);
      const left = allowances(world, world.wallets.find(one)!).payments;
      // Undone orders have left the list, so this also proves that undoing gives the allowance
      // back.
      expect(left).toBe((before.get(one) ?? 0) - spent);
    }
  }
  // Guards against a run in which nearly every order is refused and the checks above would hold
  // for want of anything to check.
  expect(placed.length).toBeGreaterThan(10);
});
