import { cardInView, restOf } from './cardStrip';

it.each([0, 1, 2, 19])('has card %p in view where it rests', (index) =>
  expect(cardInView(restOf(index, 390), 390)).toBe(index),
);

it.each([
  [17, undefined],
  [180, undefined],
  [333, undefined],
  [334, 1],
  [374, 1],
  [375, undefined],
])('at %p shows card %p whole', (offset, index) => expect(cardInView(offset, 390)).toBe(index));
