/*
 * Takes useSlidingWindow through true, false and true on a stopped clock: the second true gives
 * false until time moves on, and 1000 ms must be enough.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSlidingWindow } from '#/features/support/useSlidingWindow';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a window again only when the last one has slid out', async () => {
  const { result, rerender } = await renderHook(useSlidingWindow, { initialProps: true });
  await rerender(false);
  await rerender(true);
  expect(result.current).toBe(false);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(true);
});
