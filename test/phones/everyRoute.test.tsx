import { cleanup, configure, render, waitFor } from '@testing-library/react-native';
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

// On a busy machine a page takes its time.
configure({ asyncUtilTimeout: 30_000 });
jest.setTimeout(300_000);

/** What phones complain about while a route is open: whatever a page could not draw is among it. */
async function faultsOf(name: RouteName) {
  const complaints: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...values) => {
    complaints.push(format(...values).slice(0, 1000));
  });
  // Screens hand each other functions, which nothing ever stores.
  jest.spyOn(console, 'warn').mockImplementation();
  // The start stays beneath, for routes that leave by themselves.
  render(
    <Providers>
      <AuthProvider>
        <Navigator routes={[{ name: 'Split' }, { name, params: parameters[name] }]} />
      </AuthProvider>
    </Providers>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  await screensLoaded();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return complaints;
}

afterEach(() => {
  // An emptied cache would ask again for all that the page shows.
  cleanup();
  queryClient.clear();
});

it.each(Object.keys(routeTable) as RouteName[])('%s opens without a complaint', async (name) => {
  connectAsUser();
  currentMerchant.write('Delivery');
  expect(await faultsOf(name)).toEqual([]);
  expect(getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn)).toBe(true);
});
