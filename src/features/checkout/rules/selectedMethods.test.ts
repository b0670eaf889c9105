import type { SavedCard } from '#/features/checkout/data/card';
import { type PaymentChoice, paymentChoice } from '#/features/checkout/data/paymentChoice';
import type { PaymentMethodCode, StorePaymentMethod } from '#/features/checkout/data/paymentMethod';

import { balancesOf } from './automaticPayment';
import {
  checkBalance,
  chooseAtDoor,
  chooseBalances,
  chooseCard,
  chooseTypedCard,
  type Funds,
} from './paymentChoice';
import { selectedMethods } from './selectedMethods';

const offered = (
  ['CreditCardOnline', 'VeskoMoney', 'Wallet', 'MetropolCardOnline', 'Cash'] as const
).map((code): StorePaymentMethod => ({ id: code, code, name: code, groupName: 'Online' }));

const nothing = paymentChoice.read();
const card = { id: 1, cardToken: 'token', cardBin: '454360' } as SavedCard;
const networkCard = { ...card, isMasterpassCard: true };
const typed = { ccHolderName: '', ccNo: '4', expiryMonth: '01', expiryYear: '2030', cvv: '1' };
const short: Funds = {
  amount: 100,
  wallet: 30,
  veskoMoney: 20,
  isPartialAllowed: true,
  is3DForced: false,
  isFree: false,
  salesChannelId: '10',
};
const byCard = chooseCard(nothing, card, short);
const byLoyaltyAndCard = checkBalance(byCard, 'veskoMoneyChecked', true, short);
const byMealCard: PaymentChoice = {
  config: { ...nothing.config, paymentType: 'meal_card', mealCardCode: 'MetropolCardOnline' },
  body: { payByMealCard: { apmType: 'METROPOL', apmUserIdentity: '6375930000000012' } },
  card: {},
};

test.each<[string, PaymentChoice, PaymentMethodCode[]]>([
  ['saved card', byCard, ['CreditCardOnline']],
  ['typed card', chooseTypedCard(byLoyaltyAndCard, typed), ['CreditCardOnline']],
  ['card of the network', chooseCard(nothing, networkCard, short), ['CreditCardOnline']],
  ['wallet', chooseBalances(byCard, balancesOf('wallet')), ['Wallet']],
  ['loyalty money', chooseBalances(byCard, balancesOf('veskoMoney')), ['VeskoMoney']],
  ['both balances', chooseBalances(byCard, balancesOf('both')), ['Wallet', 'VeskoMoney']],
  ['loyalty money and card', byLoyaltyAndCard, ['VeskoMoney', 'CreditCardOnline']],
  [
    'both balances and card',
    checkBalance(byLoyaltyAndCard, 'walletChecked', true, short),
    ['Wallet', 'VeskoMoney', 'CreditCardOnline'],
  ],
  ['meal card', byMealCard, ['MetropolCardOnline']],
  ['at the door', chooseAtDoor(byLoyaltyAndCard, 'Cash'), ['Cash']],
])('%s', (_, choice, codes) => {
  expect(selectedMethods(choice, offered)?.map(({ code }) => code)).toEqual(codes);
  // Another store may take none of it.
  expect(selectedMethods(choice, [])).toBeUndefined();
});

test('nothing is chosen at first, nor by a way to pay at the door that was given up', () => {
  expect(selectedMethods(nothing, offered)).toBeUndefined();
  const byCashThenCard = chooseCard(chooseAtDoor(nothing, 'Cash'), card, short);
  const byNothing = { ...byCashThenCard, body: {}, card: {} };
  expect(selectedMethods(byNothing, offered)).toBeUndefined();
});

test('prices depend on the chosen card, and people see which meal card pays', () => {
  expect(selectedMethods(byCard, offered)).toMatchObject([{ cardBin: '454360' }]);
  expect(selectedMethods(byMealCard, offered)).toMatchObject([
    { name: 'MetropolCardOnline 6375**********12', icon: 'metropol' },
  ]);
});
