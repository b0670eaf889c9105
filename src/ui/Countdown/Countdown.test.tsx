import { act, render, screen } from '@testing-library/react';

import { comeBackAfter } from '#test/phone';

import { Countdown } from './Countdown';

beforeEach(() => jest.useFakeTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const left = () => screen.getByRole('timer').textContent;

test('ends a second after it shows zero, goes on while the app is away, and starts anew', () => {
  const onFinish = jest.fn();
  const { rerender } = render(<Countdown time={300} onFinish={onFinish} />);
  expect(left()).toBe('05:00');
  pass(50);
  act(() => comeBackAfter(() => jest.advanceTimersByTime(100_000)));
  expect(left()).toBe('02:30');

  act(() => comeBackAfter(() => jest.advanceTimersByTime(400_000)));
  expect(left()).toBe('00:00');
  expect(onFinish).not.toHaveBeenCalled();
  pass(60);
  expect(onFinish).toHaveBeenCalledTimes(1);

  rerender(<Countdown time={300} restart onFinish={onFinish} />);
  expect(left()).toBe('05:00');
  pass(300);
  expect(onFinish).toHaveBeenCalledTimes(1);
  pass(1);
  expect(onFinish).toHaveBeenCalledTimes(2);
});

test('runs no longer when the phone’s clock is put back', () => {
  const onFinish = jest.fn();
  render(<Countdown time={180} onFinish={onFinish} />);
  pass(60);
  jest.setSystemTime(Date.now() - 3_600_000);
  pass(1);
  expect(left()).toBe('02:00');
  pass(121);
  expect(onFinish).toHaveBeenCalledTimes(1);
});
