/*
 * Pins down which spellings count as zero: surrounding blanks and a minus do, "00" and "0," forms
 * don't.
 */
import { isZero } from './isZero';

it.each([0, '0', '-0', ' 0.00 ', '\t-0.0\n'])('takes %j for zero', (value) => {
  expect(isZero(value)).toBe(true);
});

it.each([1, '', '00', '0.', '.0', '+0', '0,0', null, undefined, false])(
  'does not take %j for zero',
  (value) => {
    expect(isZero(value)).toBe(false);
  },
);
