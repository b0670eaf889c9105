import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';

import { Button } from '../Button/Button';
import { Popup } from '../Popup/Popup';
import { noteNewSight, type PressKind } from './strayTaps';
import { Touchable } from './Touchable';

const press = jest.fn();

/** The second page's button lies where the first one's was. */
function Pages({ kind }: { kind: PressKind }) {
  const [isSecond, setIsSecond] = useState(false);
  const open = () => {
    setIsSecond(true);
    noteNewSight();
  };
  return (
    <Touchable key={String(isSecond)} {...kind} onPress={isSecond ? press : open}>
      {null}
    </Touchable>
  );
}

let now = Date.now();
beforeEach(() => {
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  now += 10_000;
  press.mockClear();
});
afterEach(() => jest.restoreAllMocks());

const tap = (pageY = 800, name?: string) =>
  userEvent.pointer({
    keys: '[TouchA]',
    target: screen.getByRole('button', { name }),
    coords: { pageX: 290, pageY },
  });

const final = { isFinal: true };

it.each<[string, PressKind, number[], number]>([
  ['a double tap', {}, [80], 0],
  ['a tap on what has stood for a moment', {}, [500], 1],
  ['the way back through two pages', { meaning: 'back' }, [80], 1],
  ['a slow double tap', final, [1000], 0],
  ['slow taps, one after the other', final, [700, 700, 700], 0],
  ['quick taps that don’t end', final, Array(20).fill(250), 0],
  ['a tap after a look', final, [1200], 1],
  ['somebody who insists', final, [900, 900, 900], 1],
])('%s (%j), with pauses of %j: pressed %i times', async (_, kind, pauses, times) => {
  render(<Pages kind={kind} />);
  await tap();
  for (const pause of pauses) {
    now += pause;
    await tap();
  }
  expect(press).toHaveBeenCalledTimes(times);
});

it('leaves a page that has come late time to be read, unless somebody aims at its button', async () => {
  render(<Pages kind={final} />);
  await tap();
  now += 3000;
  noteNewSight();
  now += 500;
  await tap();
  expect(press).not.toHaveBeenCalled();
  await tap(700);
  expect(press).toHaveBeenCalledTimes(1);
});

it('answers no question with a tap that was there before it', async () => {
  const ask = () =>
    Popup.show({
      title: 'Silinsin mi?',
      primaryButtonText: 'Sil',
      onPressPrimaryButton: press,
      onPressSecondaryButton: press,
    });
  render(
    <>
      <Button text="Adresi Sil" onPress={() => act(ask)} />
      <Popup />
    </>,
  );
  await tap();
  now += 700;
  await tap(800, 'Sil');
  expect(press).not.toHaveBeenCalled();
  now += 1200;
  await tap(800, 'Sil');
  expect(press).toHaveBeenCalledTimes(1);
});

it('pays anew only for those who have seen what has become of the first try', async () => {
  render(<Button text="Öde" isFinal onPress={press} />);
  await tap();
  now += 2000;
  noteNewSight();
  now += 200;
  await tap();
  expect(press).toHaveBeenCalledTimes(1);
  now += 700;
  await tap();
  expect(press).toHaveBeenCalledTimes(2);
});

it('lets every tap on one button through, also when the veil comes and goes', async () => {
  render(<Button text="+" onPress={press} />);
  for (let taps = 0; taps < 5; taps++) {
    await tap();
    noteNewSight();
    now += 80;
  }
  expect(press).toHaveBeenCalledTimes(5);
});
