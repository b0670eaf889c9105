import { rowInBand } from './wheel';

it.each([
  ['the first row at rest', 0, 5, 0],
  ['a row that has not moved far', 24, 5, 0],
  ['the next one, once it has', 25, 5, 1],
  ['the last row, which rests 2 short', 4 * 42 - 2, 5, 4],
  ['no row outside the list', 999, 5, 4],
  ['the first place of an empty list', 0, 0, 0],
])('takes %s', (_, offset, rows, row) => {
  expect(rowInBand(offset, rows)).toBe(row);
});
