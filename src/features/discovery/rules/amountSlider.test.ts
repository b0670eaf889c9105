import { amountAt, placeOf } from './amountSlider';

const scale = { min: 50, max: 700, travel: 300 };

it.each([
  ['the lowest amount', '50', 0],
  ['one between', 375, 150],
  ['none', null, 300],
  ['a link’s that lies beyond the end', 5000, 300],
  ['a link’s that lies before the start', 10, 0],
])('puts the knob where %s is', (_, amount, place) => expect(placeOf(amount, scale)).toBe(place));

it.each([
  [0, 50],
  [150, 375],
  [300, 700],
])('reads at %p points %p TL', (place, amount) => expect(amountAt(place, scale)).toBe(amount));
