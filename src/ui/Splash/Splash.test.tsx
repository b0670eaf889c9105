import { act, render, screen } from '@testing-library/react';

import { Splash } from './Splash';

beforeEach(() => jest.useFakeTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const stop = () => act(() => Splash.stop());

it('fades two seconds after the last stop, and is gone for good', () => {
  render(<Splash />);
  stop();
  wait(1900);
  stop();
  wait(1990);
  expect(screen.getByTestId('splash').style.opacity).toBe('1');

  wait(300);
  expect(screen.queryByTestId('splash')).toBeNull();

  act(() => Splash.play());
  expect(screen.queryByTestId('splash')).toBeNull();
});
