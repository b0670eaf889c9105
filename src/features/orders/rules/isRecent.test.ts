import { isRecent } from './isRecent';

test.each([
  ['2027-03-01T12:00:00Z', true],
  ['2027-03-01T11:59:59Z', false],
  ['2027-03-09T12:00:00Z', true],
  ['yesterday', false],
  [undefined, false],
])('an order of %s is recent: %s', (createdAt, expected) => {
  jest.useFakeTimers({ now: new Date('2027-03-03T12:00:00Z') });
  expect(isRecent({ createdAt })).toBe(expected);
  jest.useRealTimers();
});
