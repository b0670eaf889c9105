import {
  formatAndAddCurrency,
  formatNumber,
  formatWeight,
  formatZeroNumber,
  fractionMoney,
} from './money';

it.each([
  [1234.5, '1.234,50 TL'],
  [12.3456, '12,346 TL'],
  [1000000, '1.000.000,00 TL'],
  ['7.5', '7,50 TL'],
  ['12,5', '12,00 TL'],
  ['abc', '0,00 TL'],
  ['', '0,00 TL'],
  [undefined, '0,00 TL'],
])('writes the amount %p as %p', (amount, text) => {
  expect(formatAndAddCurrency(amount)).toBe(text);
});

it.each([
  [1234.5, '1.234,50'],
  [-1234.5, '-1.234,50'],
  [-123, '-123,00'],
  [0, '0,00'],
  [undefined, ''],
])('writes the number %p as %p', (value, text) => expect(formatNumber(value)).toBe(text));

it.each([
  [250, '250 g'],
  [1000, '1 kg'],
  [1500, '1.5 kg'],
  [1255, '1.25 kg'],
])('writes %p grams as %p', (grams, text) => expect(formatWeight(grams)).toBe(text));

it.each([
  [12, '12'],
  [12.5, '12.50'],
  [12.345, '12.35'],
  [1.005, '1.01'],
  [0.0000001, '0'],
])('rounds %p to %p, a half cent upwards', (amount, text) => {
  expect(fractionMoney(amount)).toBe(text);
});

it('keeps the digits of a typed number', () => expect(formatZeroNumber('0 05a0')).toBe('50'));
