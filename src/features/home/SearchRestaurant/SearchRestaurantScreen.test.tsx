import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { readFilter, writeFilter } from '#/features/discovery/data/restaurantFilter';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { goTo, screensLoaded, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { setOnline } from '#test/phone';
import { press } from '#test/press';
import { settled } from '#test/render';

const HISTORY = 'mv/merchant/api/v1/usersearchhistory';
const SEARCH = 'mv/merchant/api/v1/store/get-by-search';
const field = () => screen.getByPlaceholderText('Restoran Ara');
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
const leaveField = () => fireEvent.blur(field());

it('searches from three letters on, without the filter of the search before', async () => {
  writeFilter('filter-searchRestaurants', { minAveragePoint: 4.5 });
  const { sent } = await openScreen(
    'SearchRestaurant',
    {},
    {
      user: '1',
      prepare: ({ world }) =>
        Object.assign(world.stores.find('tombul-burger-kavaklidere')!, { status: 3 }),
    },
  );
  type('to');
  expect(sent.filter(({ url }) => url.includes('get-by-search'))).toEqual([]);
  type('tombul');
  expect(await screen.findByText('"tombul"')).toBeTruthy();
  expect(readFilter('filter-searchRestaurants')).toBeUndefined();

  await userEvent.click(screen.getByText('Tombul Burger Kavaklıdere'));
  expect(stack()).toBe('SearchRestaurant');
  await userEvent.click(screen.getByText('Tombul Burger Kızılay'));
  expect(stack()).toBe('SearchRestaurant RestaurantDetail');
});

it('tells nothing found from a failure, after which people can try again', async () => {
  const { faults } = await openScreen('SearchRestaurant', {}, { user: '1' });
  type('yok böyle');
  expect(await screen.findByText('Sonuç bulunamadı.')).toBeTruthy();
  faults.add({ path: SEARCH, status: 500 });
  type('lüferi');
  await press('Tekrar Dene');
  expect(await screen.findByText('Lüferi Kızılay')).toBeTruthy();
});

it('keeps a failure and the field in use while the search is asked for again', async () => {
  const { faults } = await openScreen('SearchRestaurant', {}, { user: '1' });
  faults.add({ path: SEARCH, status: 500 });
  type('lüferi');
  const retry = await screen.findByRole('button', { name: 'Tekrar Dene' });
  const letGo = faults.hold(SEARCH);
  setOnline(false);
  setOnline(true);
  await screensLoaded();
  expect(queryClient.isFetching()).toBe(1);
  expect(retry.isConnected).toBe(true);
  expect(screen.queryByTestId('loading')).toBeNull();
  letGo();
  expect(await screen.findByText('Lüferi Kızılay')).toBeTruthy();
});

it('remembers each search once for the next visit, and forgets them at the second try too', async () => {
  const { sent, faults } = await openScreen('HelpCenter', {}, { user: '1' });
  const added = () => sent.filter(({ url }) => url.startsWith(`${HISTORY}/add`));
  await goTo('SearchRestaurant', { searchTerm: 'PİDE' });
  await waitFor(() => expect(added()).toHaveLength(1));
  type('pide');
  leaveField();
  type('lüferi');
  leaveField();
  await screen.findByText('"lüferi"');
  await settled();
  expect(added()).toHaveLength(2);
  // It would push down what people are about to press.
  expect(screen.queryByRole('button', { name: 'lüferi' })).toBeNull();

  act(() => navigationRef.goBack());
  await goTo('SearchRestaurant');
  expect(await screen.findByRole('button', { name: 'lüferi' })).toBeTruthy();
  faults.add({ path: `${HISTORY}/removeall`, status: 500 });
  await userEvent.click(screen.getByText('Temizle'));
  await userEvent.click(screen.getByText('Temizle'));
  await waitFor(() => expect(screen.queryByText('Geçmiş Aramalar')).toBeNull());
});
