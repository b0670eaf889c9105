import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { connectBackend } from '#test/connect';
import { openNavigator, screensLoaded, stack } from '#test/openNavigator';

import { openNetworkCheck } from './openNetworkCheck';

async function setOnline(isOnline: boolean) {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
  await screensLoaded();
}

beforeEach(() => connectBackend());
afterEach(() => setOnline(true));

it('stays while there is no connection, and then gives back the screen beneath', async () => {
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'Profile' }] });
  await setOnline(false);
  act(openNetworkCheck);
  await screen.findByText('İnternet Bağlantısı Yok');
  fireEvent.click(screen.getByRole('button', { name: 'Tekrar Dene' }));
  expect(stack()).toBe('Split Profile NetworkCheck');

  // A second report of the same loss leaves the page as it is, without a way back.
  act(openNetworkCheck);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ isBack: false });

  await setOnline(true);
  await waitFor(() => expect(stack()).toBe('Split Profile'));
});

it('closes at once when the connection is back already, and leaves what lies over it', async () => {
  await openNavigator({
    routes: [{ name: 'Split' }, { name: 'NetworkCheck' }, { name: 'Profile' }],
  });
  await waitFor(() => expect(stack()).toBe('Split Profile'));
});
