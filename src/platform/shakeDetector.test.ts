import { shakeDetector } from './shakeDetector';

/** Forces measured every tenth of a second. */
function shakesIn(forces: number[]): number {
  const onShake = jest.fn();
  const measure = shakeDetector(onShake);
  forces.forEach((x, index) => measure({ x, y: 0, z: 0, timestamp: 100 + index / 10 }));
  return onShake.mock.calls.length;
}

const rest = Array<number>(10).fill(1);

it.each([
  ['rest', rest, 0],
  ['a knock', [1, 3, 2.5, 1, ...rest], 0],
  ['single knocks, far apart', [3, ...rest, 3, ...rest, 3], 0],
  ['a shake back and forth, however long', [2.5, -2.5, 1, 2.5, -2.5, 1, 2.5, -2.5], 1],
  ['two shakes', [3, -3, 3, ...rest, 3, -3, 3], 2],
])('%s', (_, forces, shakes) => {
  expect(shakesIn(forces)).toBe(shakes);
});
