import { spendingProgress } from './spendingProgress';

test.each([
  [undefined, 200, 6],
  [0, 200, 6],
  [50, 200, 25],
  [3, 100, 3],
  [250, 200, 100],
  [10, undefined, 100],
])('%s of %s lira fill %d percent', (spentAmonut, targetTotalAmount, percent) => {
  expect(spendingProgress({ spentAmonut, targetTotalAmount })).toBe(percent);
});
