import { act, render, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { queryClient } from '#/services/query/queryClient';
import { QueryClientProvider } from '#/services/query/queryClient.provider';

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

export const Providers = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <QueryClientProvider>{children}</QueryClientProvider>
  </SafeAreaProvider>
);

export const renderWithApp = (element: ReactElement) => render(element, { wrapper: Providers });

export const renderHookWithApp = <T,>(useHook: () => T) =>
  renderHook(useHook, { wrapper: Providers });

/** Everything that was asked of the back end has been answered, and what follows from it has happened. */
export async function settled(): Promise<void> {
  // Components draw, and ask for more, when act ends: so each round is an act of its own, and one quiet round is not
  // enough for a screen that has just loaded.
  for (let quietRounds = 0; quietRounds < 2; quietRounds += 1) {
    await act(() => new Promise<void>((resolve) => setTimeout(resolve)));
    if (queryClient.isFetching() + queryClient.isMutating() > 0) quietRounds = -1;
  }
}

/** Runs a query hook until its answer is there, and gives the answer; a failure fails the test. */
export async function answerOf<T>(
  useQuery: () => { data: T | undefined; isSuccess: boolean; error: unknown },
): Promise<T> {
  const { result } = renderHookWithApp(useQuery);
  await waitFor(() => {
    if (result.current.error) throw result.current.error;
    expect(result.current.isSuccess).toBe(true);
  });
  return result.current.data as T;
}
