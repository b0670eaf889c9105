import { screen } from '@testing-library/react';

import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { openScreen } from '#test/openScreen';
import { pressAndSettle } from '#test/press';

const SESSION: string[] = [
  StorageKeyEnum.Token,
  StorageKeyEnum.RefreshToken,
  StorageKeyEnum.IsLoggedIn,
  StorageKeyEnum.UserId,
];

it.each(['{"half', '{}'])(
  'people order although the phone keeps %s in place of all that the app has stored',
  async (text) => {
    const { world } = await openScreen(
      'Basket',
      {},
      {
        user: '1',
        basket: true,
        prepare: () =>
          Object.values(StorageKeyEnum)
            .filter((key) => !SESSION.includes(key))
            .forEach((key) => setItemToStorage(key, text)),
      },
    );
    const before = world.orders.of('1').length;
    await pressAndSettle('Devam Et');
    await pressAndSettle('Siparişi Oluştur');
    await screen.findAllByText(/Siparişin Alındı/);
    expect(world.orders.of('1')).toHaveLength(before + 1);
  },
);
