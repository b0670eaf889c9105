import { act, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

import { restaurantKeyFactory } from '../data/restaurantKeyFactory';

const everythingAnswered = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

it('opens the only restaurant of an offer with the products of its brand, and only once', async () => {
  await openScreen(
    'Restaurants',
    {
      fromPage: 'Campaign',
      brandIds: ['luferi', 'yesilce'],
      campaignProducts: [
        { brandId: 'luferi', productIds: ['fish'] },
        { brandId: 'yesilce', productIds: ['salad'] },
      ],
    },
    {
      user: '1',
      prepare: ({ world }) =>
        world.stores.shops.forEach((shop) => (shop.isActive = shop.id === 'yesilce-kizilay')),
    },
  );
  await waitFor(() => expect(stack()).toBe('Restaurants RestaurantDetail'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    storeId: 'yesilce-kizilay',
    campaignProducts: ['salad'],
  });

  act(() => navigationRef.goBack());
  await press('Yeşilce Kızılay, Favori Restoranlar', 'checkbox');
  await screen.findByRole('checkbox', { name: /Favori Restoranlar$/, checked: true });
  await everythingAnswered();
  expect(stack()).toBe('Restaurants');
});

it('names a campaign’s restaurants by it, also where a category’s were shown before', async () => {
  await openScreen('Restaurants', { slug: 'get-popular' }, { user: '1' });
  screen.getByText('Popüler Restoranlar');
  await goTo('Restaurants', {
    title: 'Kampanyalı Restoranlar',
    brandIds: ['luferi', 'yesilce'],
    fromPage: 'Campaign',
  });
  await everythingAnswered();
  screen.getByText('Kampanyalı Restoranlar');
  expect(screen.queryByText('Popüler Restoranlar')).toBeNull();
});

it('leaves an empty category for the start, but never while something else is in front', async () => {
  const { world } = await openScreen('Restaurants', { slug: 'get-popular' }, { user: '1' });
  await goTo('Basket');
  world.stores.shops.forEach((shop) => (shop.isPopular = false));
  await act(() => queryClient.invalidateQueries({ queryKey: restaurantKeyFactory.all }));
  await everythingAnswered();
  expect(stack()).toBe('Restaurants Basket');

  act(() => navigationRef.goBack());
  await waitFor(() => expect(stack()).toBe('Split'));
});

it('lets people try again when a list could not be loaded', async () => {
  const { faults } = await openScreen(
    'Restaurants',
    { slug: 'get-popular' },
    {
      user: '1',
      prepare: ({ faults }) =>
        faults.add({ path: 'mv/merchant/api/v1/store/get-popular', status: 500, times: 9 }),
    },
  );
  faults.clear();
  await press('Tekrar Dene');
  expect(await screen.findByText('Tombul Burger Kızılay')).toBeTruthy();
});
