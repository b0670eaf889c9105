import { act, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { RESTAURANT_KEY } from '#/services/query/sharedKeys';
import { connectAsGuest } from '#test/connect';
import { openNavigator } from '#test/openNavigator';
import { renderHookWithApp } from '#test/render';

import { useFetchingKeysForLoading } from './useFetchingKeysForLoading';

const veilIs = (isUp: boolean) =>
  waitFor(() => expect(screen.queryByTestId('loading') !== null).toBe(isUp));

/** A list that loads until the test ends it. */
function load(): () => void {
  let end = () => {};
  const queryFn = () => new Promise<string>((resolve) => (end = () => resolve('done')));
  act(() => void queryClient.prefetchQuery({ queryKey: [RESTAURANT_KEY, 'list'], queryFn }));
  return () => act(end);
}

it('covers the start while its lists load, and no page that is opened meanwhile', async () => {
  connectAsGuest();
  await openNavigator();
  renderHookWithApp(useFetchingKeysForLoading);
  const endFirst = load();
  await veilIs(true);
  endFirst();
  await veilIs(false);

  load();
  await veilIs(true);
  act(() => navigationRef.navigate('Profile'));
  await veilIs(false);
  act(() => navigationRef.goBack());
  await veilIs(true);
});
