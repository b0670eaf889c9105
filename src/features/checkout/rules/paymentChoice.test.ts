import type { SavedCard, TypedCard } from '#/features/checkout/data/card';
import {
  clearAllPaymentState,
  paymentChoice,
  type PaymentChoice,
  setPaymentConfig,
} from '#/features/checkout/data/paymentChoice';

import { balancesOf, decidePayment, type Reason } from './automaticPayment';
import {
  checkBalance,
  chooseAtDoor,
  chooseBalances,
  chooseCard,
  chooseTypedCard,
  type Funds,
  toggle3DSecure,
} from './paymentChoice';

const card = { id: 1, cardToken: 'token' } as SavedCard;
const networkCard = { id: 1, cardToken: 'network', isMasterpassCard: true } as SavedCard;
const typed: TypedCard = {
  ccHolderName: 'D',
  ccNo: '4',
  expiryMonth: '1',
  expiryYear: '2030',
  cvv: '1',
};

const funds: Funds = {
  amount: 100,
  wallet: 30,
  veskoMoney: 20,
  isPartialAllowed: true,
  is3DForced: false,
  isFree: false,
  salesChannelId: '10',
};
const rich = { ...funds, wallet: 60, veskoMoney: 50 };
const plain = { ...funds, isPartialAllowed: false };

const nothing = paymentChoice.read();
const byCard = chooseCard(nothing, card, funds);
const byWallet = chooseBalances(nothing, { walletChecked: true });
const byBoth = chooseBalances(nothing, balancesOf('both'));

/** What an order would be paid with: "wallet+card". */
function waysOf({ config, body, card: chosen }: PaymentChoice): string {
  const { payByCc, payByMasterpass } = body;
  // A card that is chosen and one that pays are the same, and a typed one leaves no saved one chosen.
  expect(Boolean(chosen?.cardToken)).toBe(Boolean(payByMasterpass ?? payByCc?.isStoredCard));
  return [
    config.walletChecked && 'wallet',
    config.veskoMoneyChecked && 'loyalty',
    payByCc && (config.isSelectTempCard ? 'typed' : 'card'),
    payByMasterpass && 'network',
    config.paymentType === 'door_payment' && config.doorPaymentType,
  ]
    .filter(Boolean)
    .join('+');
}

const wallet = (choice: PaymentChoice, isOn: boolean, given: Funds) =>
  checkBalance(choice, 'walletChecked', isOn, given);
const loyalty = (choice: PaymentChoice, isOn: boolean, given: Funds) =>
  checkBalance(choice, 'veskoMoneyChecked', isOn, given);

test.each([
  ['a saved card', byCard, 'card'],
  ['a card of the network', chooseCard(byBoth, networkCard, funds), 'network'],
  [
    'the bank card with the same number',
    chooseCard(chooseCard(nothing, networkCard, funds), card, funds),
    'card',
  ],
  ['a typed card', chooseTypedCard(byCard, typed), 'typed'],
  ['the card after a typed one', chooseCard(chooseTypedCard(byCard, typed), card, funds), 'card'],
  ['cash after a balance', chooseAtDoor(byWallet, 'Cash'), 'Cash'],
  ['a balance after cash', wallet(chooseAtDoor(nothing, 'Cash'), true, rich), 'wallet'],
  ['a balance that is short keeps the card', wallet(byCard, true, funds), 'wallet+card'],
  ['two that are short', loyalty(wallet(byCard, true, funds), true, funds), 'wallet+loyalty+card'],
  [
    'two that are enough together need no card',
    loyalty(wallet(byCard, true, rich), true, rich),
    'wallet+loyalty',
  ],
  ['one that is enough alone', loyalty(byWallet, true, { ...funds, veskoMoney: 100 }), 'loyalty'],
  ['a store that mixes nothing', wallet(byCard, true, plain), 'wallet'],
  ['a balance taken away', wallet(wallet(byCard, true, funds), false, funds), 'card'],
  ['a card beside a short balance', chooseCard(byWallet, card, funds), 'wallet+card'],
  ['a card instead of enough balances', chooseCard(byBoth, card, rich), 'card'],
  ['a card where nothing is mixed', chooseCard(byWallet, card, plain), 'card'],
])('%s', (_, choice, ways) => expect(waysOf(choice)).toBe(ways));

test('the bank asks when the user wants it, and above the limit', () => {
  const is3D = ({ body }: PaymentChoice) => body.payByCc?.is3D;
  expect(is3D(byCard)).toBe(true);
  expect(is3D(toggle3DSecure(byCard, null, funds))).toBe(false);
  expect(is3D(toggle3DSecure(byCard, null, { ...funds, is3DForced: true }))).toBe(true);
  expect(is3D(toggle3DSecure(chooseTypedCard(nothing, typed), typed, funds))).toBe(true);
});

describe('which payment is chosen, and why', () => {
  const offered = (['Wallet', 'VeskoMoney', 'CreditCardOnline'] as const).map((code) => ({
    id: code,
    code,
    name: code,
    groupName: 'Online' as const,
  }));
  const withoutLoyalty = offered.filter(({ code }) => code !== 'VeskoMoney');
  const onlyCards = offered.filter(({ code }) => code === 'CreditCardOnline');
  const situation = {
    choice: nothing,
    funds,
    offered,
    cards: [card],
    lacksWallet: false,
    lastAmount: 100,
  };
  const all = { ...funds, wallet: 100, veskoMoney: 100 };
  const free = { funds: { ...funds, amount: 0, isFree: true } };
  const grown = { lastAmount: 90 };

  test.each<[string, Partial<Parameters<typeof decidePayment>[0]>, Reason, string]>([
    ['no basket', { funds: { ...funds, amount: NaN } }, 'no basket yet', ''],
    ['loyalty money comes first', { funds: all }, 'covered by a balance', 'loyalty'],
    ['the wallet', { funds: { ...funds, wallet: 100 } }, 'covered by a balance', 'wallet'],
    [
      'both, to the last kuruş',
      { funds: { ...funds, amount: 9.3, wallet: 8.1, veskoMoney: 1.2 } },
      'covered by a balance',
      'wallet+loyalty',
    ],
    [
      'a store that takes no such balance',
      { funds: all, offered: onlyCards },
      'nothing to pay with',
      '',
    ],
    ['a card', {}, 'first card', 'card'],
    [
      'the usual one of the network',
      {
        cards: [
          { ...networkCard, id: 2 },
          { ...networkCard, isDefaultCard: true },
        ],
      },
      'first card',
      'network',
    ],
    ['no card', { cards: [] }, 'nothing to pay with', ''],
    [
      'no balance for nothing',
      { funds: { ...funds, amount: 0, wallet: 0, veskoMoney: 0 } },
      'first card',
      'card',
    ],
    [
      'a card that has paid already',
      { funds: all, paidCard: networkCard },
      'paid already',
      'network',
    ],
    ['what people have chosen', { funds: all, choice: byCard }, 'chosen', 'card'],
    ['a wallet that is short', { choice: byWallet }, 'chosen', 'wallet'],
    ['a wallet that has become short', { choice: byWallet, ...grown }, 'first card', 'card'],
    ['a larger basket', { choice: byWallet, funds: all, ...grown }, 'another amount', 'loyalty'],
    [
      'a choice that was just made',
      { choice: byWallet, funds: all, lastAmount: undefined },
      'chosen',
      'wallet',
    ],
    [
      'a balance and a card where nothing is mixed',
      { choice: wallet(byCard, true, funds), funds: plain },
      'nothing is mixed here',
      'card',
    ],
    ['an order for nothing', { ...free, choice: byCard }, 'free', 'loyalty'],
    ['one without loyalty money', { ...free, offered: withoutLoyalty }, 'free', 'wallet'],
    [
      'one that was chosen for',
      { ...free, offered: withoutLoyalty, choice: byCard },
      'chosen',
      'card',
    ],
    ['one by card alone', { ...free, offered: onlyCards }, 'first card', 'card'],
    [
      'one for people without a wallet',
      { ...free, lacksWallet: true },
      'free for members only',
      '',
    ],
  ])('%s', (_, given, why, ways) => {
    const decision = decidePayment({ ...situation, ...given });
    expect([decision.why, waysOf(decision.choice)]).toEqual([why, ways]);
    // Who follows the decision comes to rest.
    const next = { ...situation, ...given, lastAmount: undefined, choice: decision.choice };
    expect(decidePayment(next).choice).toBe(decision.choice);
  });
});

test('writes of one handler add up', () => {
  paymentChoice.change((now) => chooseAtDoor(now, 'Cash'));
  const { config } = paymentChoice.read();
  setPaymentConfig({ ...config, orderMode: '1' });
  paymentChoice.change((now) => chooseBalances(now, { walletChecked: true }));
  expect(paymentChoice.read().config).toMatchObject({ orderMode: '1', walletChecked: true });
  clearAllPaymentState();
  expect(paymentChoice.read()).toEqual(nothing);
});
