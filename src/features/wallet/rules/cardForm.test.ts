import { firstErrors } from '#/ui/Form/firstErrors';
import {
  cardNumberOf,
  cardRules,
  emptyCardForm,
  getSection,
  isValidCardNumber,
  nextExpiryDate,
} from './cardForm';

it.each([
  ['4242424242424242999', '4242 4242 4242 4242'],
  ['378282246310005999', '3782 822463 10005'],
  ['6200000000000000003', '6200 0000 0000 0000 003'],
  ['37828', '3782 8'],
  ['4242 a', '4242'],
])('groups the number %s as %s', (typed, shown) => expect(cardNumberOf(typed)).toBe(shown));

it.each([
  ['', '5', '05/'],
  ['1', '12', '12/'],
  ['1', '13', '01/3'],
  ['1', '1/', '01/'],
  ['0', '00', '0'],
  ['', '/', ''],
  ['', '1225', '12/25'],
  ['', '925', '9/25'],
  ['12/0', '12/00', '12/0'],
  ['12/3', '12/', '12/'],
  // Only the slash was deleted.
  ['12/', '12', '1'],
  ['05/', '05', '0'],
])('after "%s" makes "%s" the date "%s"', (before, typed, date) =>
  expect(nextExpiryDate(before, typed)).toBe(date),
);

it.each([
  ['4242424242424242', true],
  ['378282246310005', true],
  ['4242424242424241', false],
])('checks the digits of %s', (digits, isValid) => expect(isValidCardNumber(digits)).toBe(isValid));

it('takes a card until its last month is over', () => {
  jest.useFakeTimers({ now: new Date('2027-05-31T23:59+03:00') });
  // On a phone in Tokyo.
  jest.spyOn(Date.prototype, 'getMonth').mockReturnValue(5);
  const errorOf = (date: string) => firstErrors(cardRules, { ...emptyCardForm, date }).date;
  expect(['05/27', '04/27', '01/28', '12/0'].map(errorOf)).toEqual([
    undefined,
    'Son kullanma tarihi geçersiz',
    undefined,
    'Tarih AA/YY formatında olmalıdır',
  ]);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  [['Split', 'WalletMainTab'], 'Wallet'],
  [['Checkout', 'PaymentMethod', 'WalletTopUp'], 'WalletTopUp'],
  [['Checkout', 'Profile', 'Checkout'], 'Profile'],
])('of %p names the section %s', (routes, section) => expect(getSection(routes)).toBe(section));
