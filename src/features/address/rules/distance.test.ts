import { isWithinRadius } from './distance';

/** So many metres of latitude, in degrees. */
const metres = (count: number) => (count / 6_371_000) * (180 / Math.PI);

it.each([
  [499.9, undefined, true],
  [501, undefined, false],
  [0, 0, true],
  [60, 50, false],
])('%p m within %p m: %p', (distance, radius, expected) => {
  expect(isWithinRadius(39.9, 32.8, 39.9 + metres(distance), 32.8, radius)).toBe(expected);
});
