import type { StorePaymentMethod } from '#/features/checkout/data/paymentMethod';

import { getRemainingAmount } from './amounts';
import {
  cardChoiceText,
  censorCreditCardNumber,
  detectCreditCardType,
  getCardIcon,
  maskCreditCardNumber,
} from './bankCards';
import { createGetCartRequestBody } from './cartRequest';
import { mealCardMethods } from './paymentGroups';

const NUMBER = '4111111111111199';

test.each([
  ['411111', 'Visa'],
  ['41111', ''],
  ['2221', 'MasterCard'],
  ['2720', 'MasterCard'],
  ['2220', ''],
  ['2721', ''],
  ['550000', 'MasterCard'],
  ['371111', 'AmericanExpress'],
  ['6011', 'Discover'],
  ['305', 'DinersClub'],
  ['361111', 'DinersClub'],
  ['1800', 'JCB'],
  ['621111', 'UnionPay'],
])('%s belongs to "%s"', (digits, network) => expect(detectCreditCardType(digits)).toBe(network));

test('only cards of the card network have its icons', () => {
  const card = { cardBin: '411111' };
  expect(getCardIcon(card)).toBe('card');
  expect(getCardIcon({ ...card, isMasterpassCard: true })).toBe('visa');
  expect(getCardIcon({ cardBin: '621111', isMasterpassCard: true })).toBe('mastercard');
});

test.each([
  [{ cardAlias: 'Sixteen letters!', cardNumber: NUMBER }, 'Sixteen letters!  4111**********99'],
  [{ cardAlias: 'Seventeen letters', cardNumber: NUMBER }, 'Seventeen letter...  4111**********99'],
  [{ cardAlias: '', cardIssuerBank: 'Örnek Banka' }, 'Örnek Banka  '],
])('a card reads %j', (card, text) => expect(cardChoiceText(card)).toBe(text));

test('a short number is not written twice', () => {
  expect(maskCreditCardNumber('12345')).toBe('12345');
});

test('a typed number keeps four digits at both ends', () => {
  expect(censorCreditCardNumber(NUMBER)).toBe('4111********1199');
});

test.each([
  ['both balances fall short', true, true, 30, 20, 50],
  ['the wallet falls short', true, false, 30, 20, 70],
  ['loyalty money falls short', false, true, 30, 20, 80],
  ['the wallet pays it all', true, false, 100, 0, 100],
  ['there is no wallet', true, false, undefined, undefined, 100],
])('%s', (_, walletChecked, veskoMoneyChecked, wallet, veskoMoney, rest) => {
  const config = { walletChecked, veskoMoneyChecked };
  expect(getRemainingAmount(100, config, wallet, veskoMoney)).toBe(rest);
});

describe('the checkout’s request for the basket', () => {
  const methods = [{ id: '2', code: 'Wallet', name: 'VeskoPay', elTenderId: 7 } as const];

  test('sends only what is set', () => {
    const position = { latitude: 0, longitude: 29.1 };
    expect(createGetCartRequestBody('10', {}, methods, position, '', 'HEDIYE', null)).toEqual({
      channel: '10',
      isElServiceRequest: false,
      payments: [{ paymentType: 7 }],
      longitude: 29.1,
      couponCode: 'HEDIYE',
    });
  });

  test('names a card of the card network and nothing beside it', () => {
    const card = {
      id: 0,
      cardToken: 'token',
      cardNumber: NUMBER,
      cardAlias: '',
      cardIssuerBank: '',
      cardBin: '411111',
      isMasterpassCard: true,
      isMasterpassMember: true,
    };
    expect(createGetCartRequestBody('10', card, methods, undefined).payments).toEqual([
      { cardBIN: '411111', IsCardMasterPassRegistered: true },
    ]);
  });
});

test('a meal card of a provider that the app does not know is not offered', () => {
  const mealCard = (code: string) =>
    ({
      id: code,
      code,
      name: code,
      groupName: 'Online',
      isMealCardPayment: true,
    }) as StorePaymentMethod;
  const known = mealCard('MultinetOnline');
  expect(mealCardMethods([mealCard('SetcardOnline'), known])).toEqual([known]);
});
