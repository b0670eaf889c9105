import { act, cleanup, configure, render, waitFor } from '@testing-library/react-native';
import { format } from 'node:util';

import type { RouteName } from '#/app/navigation/routeParameters';
import { routeTable } from '#/app/navigation/routeTable';
import { AuthProvider } from '#/app/session/AuthProvider';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { getBooleanItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { connectAsUser } from '../connect';
import { Navigator, screensLoaded } from '../openNavigator';
import { Providers } from '../render';
import { parameters } from './parameters';

// On a busy machine a page takes its time, and all of them take minutes.
configure({ asyncUtilTimeout: 30_000 });
jest.setTimeout(900_000);

/** What phones complain about while a route is open: whatever a page could not draw is among it. */
async function faultsOf(name: RouteName) {
  const complaints: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...values) => {
    complaints.push(`${name}: ${format(...values).slice(0, 1000)}`);
  });
  // The start stays beneath, for routes that leave by themselves.
  const routes = [{ name: 'Split' }, { name, params: parameters[name] }];
  await act(async () => navigationRef.resetRoot({ index: 1, routes }));
  await screensLoaded();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return complaints;
}

it('opens every route as a phone does, without a complaint', async () => {
  connectAsUser();
  // Screens hand each other functions, which nothing ever stores.
  jest.spyOn(console, 'warn').mockImplementation();
  currentMerchant.write('Delivery');
  await render(
    <Providers>
      <AuthProvider>
        <Navigator routes={[{ name: 'Split' }]} />
      </AuthProvider>
    </Providers>,
  );

  const faults: string[] = [];
  for (const name of Object.keys(routeTable)) faults.push(...(await faultsOf(name as RouteName)));
  expect(getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn)).toBe(true);
  // An emptied cache would ask again for all that the page shows.
  await cleanup();
  queryClient.clear();
  expect(faults).toEqual([]);
});
