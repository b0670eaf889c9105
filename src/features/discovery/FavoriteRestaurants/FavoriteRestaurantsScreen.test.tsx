import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CHANNEL_IDS } from '#backend/tenant/tenant';
import { followLink } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

const pressText = async (text: string) => fireEvent.click(await screen.findByText(text));

it('opens each favourite of the start page for the channel that it is liked in', async () => {
  await openScreen(
    'FavoriteRestaurants',
    { fromScreen: 'Split' },
    {
      user: '1',
      prepare: ({ world }) =>
        world.stores.favourites.add(
          { kind: 'user', userId: '1', deviceId: '' },
          CHANNEL_IDS.Pickup,
          'luferi-kizilay',
        ),
    },
  );
  await pressText('Pikaro');
  await pressText('Lüferi Kızılay');
  expect(currentMerchant.read()).toBe('Pickup');
  act(() => navigationRef.goBack());
  expect(currentMerchant.read()).toBe('Split');

  await pressText('Dorvel');
  await pressText('Tombul Burger Kızılay');
  expect(currentMerchant.read()).toBe('Delivery');
  await settled();
});

it('drops what is no longer liked, until nothing is left', async () => {
  await openScreen('FavoriteRestaurants', { fromScreen: 'Delivery' }, { user: '1' });
  for (const name of ['Tombul Burger Kızılay', 'Wokino Bahçelievler', 'Şerbetli Bahçelievler']) {
    await userEvent.click(screen.getAllByRole('checkbox')[0]!);
    await waitFor(() => expect(screen.queryByText(name)).toBeNull());
  }
  expect(screen.getByText('Favori Restoranın Bulunmuyor')).toBeTruthy();
});

it('follows a link to the favourites of the other channel', async () => {
  const { sent } = await openScreen(
    'FavoriteRestaurants',
    { fromScreen: 'Delivery' },
    { user: '1' },
  );
  await followLink('favorite-restaurants/Pickup', true);
  await settled();
  expect(sent.at(-1)?.url).toMatch(/favorites\/20/);
});
