import { act, renderHook } from '@testing-library/react';

import { setItemToStorage } from '#/services/storage/storage';

import { useCountdownTimer } from './useCountdownTimer';

beforeEach(() => jest.useFakeTimers());

const open = () => renderHook(useCountdownTimer).result;
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('counts down to its end, and another screen goes on with it', async () => {
  const first = open();
  await act(() => first.current.onStart(1.5, 'Timer'));
  expect(first.current.timer).toBe('01:30');
  pass(31);
  expect(first.current.timer).toBe('00:59');

  const second = open();
  await act(() => second.current.loadTimer('Timer'));
  expect(second.current).toMatchObject({ timer: '00:59', timerStarted: true, timerEnded: false });
  pass(59);
  expect(second.current).toMatchObject({ timer: '00:00', timerStarted: true, timerEnded: true });

  const late = open();
  await act(() => late.current.loadTimer('Timer'));
  expect(late.current).toMatchObject({ timer: '00:00', timerStarted: false, timerEnded: true });
});

test('never runs longer than it was to, whatever becomes of the phone’s clock', async () => {
  const first = open();
  await act(() => first.current.onStart(5, 'Timer'));
  pass(60);
  expect(first.current.timer).toBe('04:00');
  jest.setSystemTime(Date.now() - 26 * 3_600_000);
  pass(1);
  expect(first.current.timer).toBe('04:00');
  pass(60);
  expect(first.current.timer).toBe('03:00');

  const second = open();
  await act(() => second.current.loadTimer('Timer'));
  expect(second.current.timer).toBe('05:00');
  pass(300);
  expect(second.current.timerEnded).toBe(true);
});

test('no time at all ends with the first tick', async () => {
  const timer = open();
  await act(() => timer.current.onStart(0, 'Timer'));
  expect(timer.current).toMatchObject({ timer: '00:00', timerStarted: true, timerEnded: false });
  pass(1);
  expect(timer.current.timerEnded).toBe(true);
});

test.each(['nothing', 'no JSON', '{}', 'null'])(
  '%s under the key changes nothing',
  async (stored) => {
    if (stored !== 'nothing') setItemToStorage('Timer', stored);
    const timer = open();
    await act(() => timer.current.loadTimer('Timer'));
    expect(timer.current).toMatchObject({ timer: '00:00', timerStarted: false, timerEnded: false });
  },
);
