import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

import { readFilter, writeFilter } from '../data/restaurantFilter';

const choose = (name: string) => userEvent.click(screen.getByLabelText(name));
const checked = () =>
  [...document.querySelectorAll('[aria-checked=true]')].map((box) =>
    box.getAttribute('aria-label'),
  );

it('narrows all restaurants as chosen, keeps the choice, and lets people clear it', async () => {
  const { sent } = await openScreen('Filter', { fromScreen: 'home' }, { user: '1' });
  expect(screen.getByRole('button', { name: 'Temizle' }).getAttribute('aria-disabled')).toBe(
    'true',
  );
  await choose('Puana Göre');
  await choose('VeskoPay');
  await choose('Burger');
  await choose('Pizza');
  await choose('Burger');
  await choose('4 ve üstü');
  await press('Uygula');

  await waitFor(() => expect(stack()).toBe('Filter FilterRestaurants'));
  expect(readFilter('filter-home')).toEqual({
    sortBy: 0,
    paymentMethods: [expect.any(String)],
    commerceAreaId: ['PIZZA'],
    minAveragePoint: 4,
    minBasketAmount: null,
  });
  await screen.findByText('Taşova Pizza Kızılay');
  expect(sent.at(-1)?.url).toMatch(/commerceAreas=PIZZA&sortBy=0&minAveragePoint=4&pageNo=1$/);

  act(() => navigationRef.goBack());
  expect(checked()).toEqual(['Puana Göre', 'VeskoPay', 'Pizza', '4 ve üstü']);
  await press('Temizle');
  expect(checked()).toEqual([
    'Varsayılan Sıralama',
    'Ödeme Yöntemi: Hepsi',
    'Restoran Tipi: Hepsi',
    'Hepsi',
  ]);
  expect(readFilter('filter-home')).toEqual({});
});

it('names kitchens by their ids for the map, and forgets those that are gone', async () => {
  writeFilter('filter-discoveryRestaurants', { commerceAreaId: ['99', '2'] });
  await openScreen('SearchRestaurant', {}, { channel: 'Pickup' });
  await goTo('Filter', { fromScreen: 'DiscoveryRestaurants' });
  await screen.findByLabelText('Pizza');
  expect(checked()).toContain('Pizza');
  expect(screen.queryByText('Minimum Sepet Tutarı')).toBeNull();
  await choose('Burger');
  await press('Uygula');
  expect(readFilter('filter-discoveryRestaurants')?.commerceAreaId).toEqual(['1', '2']);
});
