import { act, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Toast } from '#/ui/Toast/Toast';
import { connectBackend } from '#test/connect';
import { goTo, openNavigator, stack } from '#test/openNavigator';
import { renderWithApp } from '#test/render';

import { Overlays } from '../Overlays';
import { navigateByDeeplink } from './navigateByDeeplink';

beforeEach(() => connectBackend());

it('returns to a route that is in the stack, with fresh parameters', async () => {
  await openNavigator();
  expect(stack()).toBe('Split');

  await goTo('FavoriteRestaurants', { fromScreen: 'Split', title: 'Sevdiklerin' });
  expect(screen.getAllByText('Sevdiklerin')).not.toHaveLength(0);
  await goTo('Settings');
  await goTo('Profile');
  await goTo('FavoriteRestaurants');
  expect(stack()).toBe('Split FavoriteRestaurants');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ title: 'Favori Restoranlar' });
});

it('returns to the tabs, and to the tab that is asked for, by name and by link', async () => {
  await openNavigator();
  await goTo('MainTab', { screen: 'Orders' });
  await goTo('Profile');
  await goTo('MainTab', { screen: 'Home', params: { merchant: 'Delivery' } });
  expect(stack()).toBe('Split MainTab');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Home',
    params: { label: 'home', merchant: 'Delivery' },
  });

  await goTo('Profile');
  await act(() => navigateByDeeplink({ deeplinkUrl: 'morvanta://orders/QR', isLoggedIn: true }));
  expect(stack()).toBe('Split MainTab');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Orders');
});

it('hides private pages, and what opens above them, from recordings', async () => {
  const hidden = () => [...document.querySelectorAll('[data-recording=hidden]')];
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'Settings' }] });
  renderWithApp(<Overlays />);
  act(() => CustomBottomSheet.show({ children: <p>open</p> }));
  act(() => Toast.show({ text: '150 TL' }));
  expect(hidden()).toEqual([]);

  await goTo('MySavedCards');
  const [, toast, ...others] = hidden();
  expect(toast?.textContent).toBe('150 TL');
  expect(others).toEqual([screen.getByTestId('bottom-sheet')]);
});
