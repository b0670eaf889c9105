import { act, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { setLinkFollower } from '#/services/navigation/followLink';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { pressAndSettle } from '#test/press';
import { settled } from '#test/render';

it('follows the link of a message with each tap once, also after a failure', async () => {
  const follow = jest.fn();
  const stop = setLinkFollower(follow);
  const backend = await openScreen('WalletNotification', undefined, { user: '1' });
  await turn(backend, 'fault', { path: 'pay/api/v1/notification/get', status: 500 });
  await pressAndSettle(/^Vesko Paran/);
  expect(follow).not.toHaveBeenCalled();
  expect(screen.getByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();

  await pressAndSettle(/^Vesko Paran/);
  await pressAndSettle(/^Vesko Paran/);
  await goTo('Settings');
  await act(async () => navigationRef.goBack());
  await settled();
  expect(follow.mock.calls).toEqual([
    ['morvanta://wallet-vesko-money'],
    ['morvanta://wallet-vesko-money'],
  ]);
  expect(backend.sent.filter(({ url }) => url.includes('notification/get?'))).toHaveLength(3);
  stop();
});

it('deletes what is selected, and nothing without a selection', async () => {
  const backend = await openScreen('WalletNotification', undefined, { user: '1' });
  await pressAndSettle('Sil');
  await pressAndSettle('Sil');
  expect(screen.queryByText('Silmek İstediğine Emin Misin?')).toBeNull();

  await pressAndSettle('Tümünü Seç');
  await pressAndSettle(/^Cüzdanın hazır/, 'checkbox');
  await turn(backend, 'fault', { path: 'pay/api/v1/notification/delete', status: 500 });
  await pressAndSettle('Sil');
  await pressAndSettle('Devam Et');
  expect(screen.getByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();

  await turn(backend, 'fault', { path: 'pay/api/v1/notification/delete', loseAnswer: true });
  await pressAndSettle('Sil');
  await pressAndSettle('Devam Et');
  expect(backend.world.wallets.open('1').inbox.map(({ title }) => title)).toEqual([
    'Cüzdanın hazır',
  ]);
  expect(screen.queryByText('İlk yüklemene özel')).toBeNull();
  expect(screen.getByText('Başarıyla Silindi')).toBeTruthy();

  await pressAndSettle('Sil');
  await pressAndSettle('Tümünü Seç');
  await pressAndSettle('Sil');
  await pressAndSettle('Devam Et');
  expect(screen.getByText('Bildirimler Bulunamadı!')).toBeTruthy();
});
