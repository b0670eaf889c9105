/*
 * Runs useWindowInTurn on a stopped clock, next to popupIsOpen, a state that lives outside the
 * hook. A popup that is open first holds the window back, while one that opens later leaves it
 * showing.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useWindowInTurn } from '#/features/support/useWindowInTurn';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { popupIsOpen } from '#/ui/Popup/popupIsOpen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = (isWanted: boolean) =>
  renderHook(useWindowInTurn, { initialProps: isWanted, wrapper: QueryClientProvider });
const wait = () => act(async () => jest.advanceTimersByTime(1000));

it('shows a window again only when it has closed', async () => {
  const { result, rerender } = open(true);
  expect(result.current).toBe(true);
  rerender(false);
  rerender(true);
  // The clock hasn't moved since the window was unwanted, so its closing isn't over yet.
  expect(result.current).toBe(false);
  await wait();
  expect(result.current).toBe(true);
});

it('lets a window wait for the popup before it, and shows popups above it', async () => {
  popupIsOpen.write(true);
  const { result } = open(true);
  await wait();
  expect(result.current).toBe(false);
  await act(async () => popupIsOpen.write(false));
  // The popup's end alone doesn't let the window in; time has to pass as well.
  expect(result.current).toBe(false);
  await wait();
  expect(result.current).toBe(true);
  await act(async () => popupIsOpen.write(true));
  expect(result.current).toBe(true);
});
