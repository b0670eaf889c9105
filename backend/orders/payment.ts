import type { AddOrderResult } from '../../src/features/checkout/data/addOrder';
import type { StorePaymentMethod } from '../../src/features/checkout/data/paymentMethod';
import type { UserSession } from '../accounts/sessions';
import { type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import type { Shop } from '../stores/shops';
import { type Money, toKurus, toLira, type Transfer, userAccount } from '../wallet/ledger';
import { allowances } from '../wallet/limits';
import { payByCard, payByMasterpass } from './cardPayment';
import { payByMealCard } from './mealCardPayment';
import type { OrderDraft } from './placedOrder';

type Context = CallContext<UserSession>;

/** How an order is paid: either all is ready, or its customer has to confirm something first. */
type Settlement =
  | { isReady: true; payments: OrderDraft['payments']; transfers: Transfer[] }
  | { isReady: false; answer: AddOrderResult };

export interface Share {
  method: StorePaymentMethod;
  /** In whole kuruş. */
  amount: number;
}

/**
 * The balances pay first, as far as they reach: loyalty money, which is good for nothing else, before lira.
 * The other way of paying takes the rest.
 */
export function settle(context: Context, shop: Shop, total: number): Settlement {
  const methods = chosenMethods(context.body.record('order'), shop);
  const fromBalances =
    confirmedShares(context, methods) ?? sharesOfBalances(context, methods, total);
  // Asked before the card pays its part.
  const isCovered = fromBalances.every(
    ({ method, amount }) => amount <= balanceOf(context, method),
  );
  if (!isCovered) refuse(400, 'NOT_SUFFICIENT_FUNDS');
  if (isOverLimit(context, fromBalances)) refuse(400, 'PaymentFail');

  const rest = total - sumOf(fromBalances);
  const method = methods.find((one) => !isBalance(one));
  if (rest > 0 && !method) refuse(400, 'NOT_SUFFICIENT_FUNDS');
  if (method?.groupName === 'Offline' && rest >= toKurus(limitAtDoor(context))) {
    refuse(400, 'MaxPaymentAtDoorAmountError');
  }
  const step = method && rest > 0 ? pay(context, method, rest) : undefined;
  if (step) {
    const invoiceId = step.payment?.data?.[0]?.invoiceId;
    if (invoiceId) context.world.orders.sharesAtBank.set(invoiceId, fromBalances);
    return { isReady: false, answer: step };
  }

  const shares = method && rest > 0 ? [...fromBalances, { method, amount: rest }] : fromBalances;
  return {
    isReady: true,
    payments: shares.map((share) => ({ method: share.method, amount: toLira(share.amount) })),
    transfers: fromBalances.map((share) => transferOf(share, context.session.userId, shop)),
  };
}

function sharesOfBalances(context: Context, methods: StorePaymentMethod[], total: number) {
  const balances = [
    ...methods.filter(({ code }) => code === 'VeskoMoney'),
    ...methods.filter(({ code }) => code === 'Wallet'),
  ];
  return balances.reduce<Share[]>((shares, method) => {
    const amount = Math.min(total - sumOf(shares), balanceOf(context, method));
    return amount > 0 ? [...shares, { method, amount }] : shares;
  }, []);
}

/** The customer has confirmed the card's part at the bank: a balance that has grown since does not change it. */
function confirmedShares({ body, world }: Context, methods: StorePaymentMethod[]) {
  const payment = body.record('payment');
  const invoiceId =
    payment.record('payByCc').text('invoiceId') ||
    payment.record('payByMealCard').text('invoiceId');
  const shares = world.orders.sharesAtBank.get(invoiceId);
  return shares?.every(({ method }) => methods.includes(method)) ? shares : undefined;
}

function chosenMethods(order: Fields, shop: Shop): StorePaymentMethod[] {
  const ids = order.texts('paymentTypeIdList');
  const methods = shop.paymentMethods.filter(({ id }) => ids.includes(id));
  const others = methods.filter((one) => !isBalance(one));
  const isMixed = others.length > 0 && methods.length > others.length;
  const canMix =
    others[0]?.code === 'CreditCardOnline' &&
    shop.paymentMethods.some(({ code }) => code === 'PartialPayment');
  const isAccepted =
    ids.length > 0 &&
    methods.length === new Set(ids).size &&
    others.length <= 1 &&
    (!isMixed || canMix);
  return isAccepted ? methods : refuse(400, 'PaymentTypeNotFound');
}

const isBalance = ({ code }: StorePaymentMethod) => code === 'Wallet' || code === 'VeskoMoney';

const moneyOf = ({ code }: StorePaymentMethod): Money =>
  code === 'VeskoMoney' ? 'VeskoMoney' : 'Wallet';

const balanceOf = ({ world, session }: Context, method: StorePaymentMethod) =>
  world.wallets.find(session.userId)
    ? world.ledger.balance(moneyOf(method), userAccount(session.userId))
    : 0;

/** What a wallet may pay with in a month depends on its level. */
function isOverLimit({ world, session }: Context, shares: Share[]): boolean {
  const wallet = world.wallets.find(session.userId);
  const lira = sumOf(shares.filter(({ method }) => moneyOf(method) === 'Wallet'));
  return wallet !== undefined && lira > allowances(world, wallet).payments;
}

const limitAtDoor = ({ world }: Context) =>
  Number(world.tenant.appSettings.delivery?.generalInformation?.maxPaymentAtDoorAmount ?? Infinity);

const sumOf = (shares: Share[]) => shares.reduce((sum, { amount }) => sum + amount, 0);

function transferOf({ method, amount }: Share, userId: string, { name }: Shop): Transfer {
  const money = moneyOf(method);
  return {
    money,
    from: userAccount(userId),
    to: money === 'Wallet' ? 'restaurant' : 'loyalty-program',
    amount,
    type: money === 'Wallet' ? 'P2BPayment' : 'P2BPaymentLYTBurn',
    title: name,
  };
}

/** Pays the rest. What comes back is what the customer has to do first, if anything. */
function pay(context: Context, method: StorePaymentMethod, amount: number) {
  if (method.groupName === 'Offline') return undefined;
  const payment = context.body.record('payment');
  if (method.isMealCardPayment) {
    return payByMealCard(context, method, payment.record('payByMealCard'), amount);
  }
  return payment.has('payByMasterpass')
    ? payByMasterpass(context, payment.record('payByMasterpass'), amount)
    : payByCard(context, payment.record('payByCc'), amount);
}
