import { eatAndWinContent, ladderSteps, parseMultiFontTextFormat } from './ladder';

test.each([
  [false, ['%5', '%10']],
  [true, ['5 TL', '10 TL']],
])('numbers the steps with a reward, amounts: %s', (isAmount, texts) => {
  const steps = ladderSteps([5, 0, 10, -1, 0, 0, 0, 0, 0, 0], isAmount);
  expect(steps).toEqual(texts.map((text, index) => ({ id: `${index + 1}`, text })));
});

test.each([
  ['Sipariş ver, --*20 TL*-- kazan', ['Sipariş ver, ', '20 TL', ' kazan']],
  ['--*Ye*--, --*kazan*--', ['', 'Ye', ', ', 'kazan', '']],
  ['--*Bir\niki*--', ['--*Bir\niki*--']],
  ['', ['']],
])('finds the bold parts of %j', (text, parts) => {
  const runs = parseMultiFontTextFormat(text);
  expect(runs.map((run) => run.text)).toEqual(parts);
  expect(runs.every(({ weight }, index) => (weight === 'bold') === (index % 2 === 1))).toBe(true);
});

it('has nothing to say where no ladder is set up', () => {
  expect(eatAndWinContent('Split', { pickup: { isEatEarnAvailable: true } })).toBeUndefined();
  expect(eatAndWinContent('Pickup')).toEqual({
    isAvailable: false,
    description: '',
    isAmount: false,
  });
});
