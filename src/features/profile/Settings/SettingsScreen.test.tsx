import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { openScreen } from '#test/openScreen';

const switchFor = (name: string) => screen.getByRole('switch', { name });
const isOn = (name: string) => switchFor(name).getAttribute('aria-checked') === 'true';
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

const PROFILE = 'mv/user/api/v1/users';
const PERMISSIONS = 'mv/user/api/v1/user/update-user-permission';

it('moves a switch once the back end has taken the change', async () => {
  const { faults, world } = await openScreen('Settings', {}, { user: '1' });
  const before = isOn('SMS');
  faults.add({ path: PERMISSIONS, status: 500, times: 1 });
  await userEvent.click(switchFor('SMS'));
  expect(await screen.findByText('Beklenmeyen bir hata oluştu')).toBeTruthy();
  expect(isOn('SMS')).toBe(before);

  await userEvent.click(switchFor('SMS'));
  await waitFor(() => expect(isOn('SMS')).toBe(!before));
  expect(world.users.find('1')?.isSmsPermitted).toBe(!before);
});

it('shows what was kept although the answer got lost', async () => {
  const { faults } = await openScreen('Settings', {}, { user: '1' });
  const before = isOn('SMS');
  faults.add({ path: PERMISSIONS, loseAnswer: true, times: 1 });
  await userEvent.click(switchFor('SMS'));
  await waitFor(() => expect(isOn('SMS')).toBe(!before));
  expect(await screen.findByText('Değişiklikler Kaydedildi')).toBeTruthy();
});

it('shows no switch before it knows how it stands', async () => {
  await openScreen(
    'Settings',
    {},
    { user: '1', prepare: ({ faults }) => faults.add({ path: PROFILE, status: 500 }) },
  );
  expect(screen.queryByRole('switch')).toBeNull();
  await press('Tekrar Dene');
  expect(await screen.findByRole('switch', { name: 'SMS' })).toBeTruthy();
});

it('asks the phone before it turns notifications on', async () => {
  const { sent } = await openScreen('Settings', {}, { user: '3' });
  await userEvent.click(switchFor('Bildirim'));
  expect(await screen.findByText('Bildirimlerini Aç')).toBeTruthy();
  await press("Ayarlar'a Git");
  expect(recorded('settings', 'openApp')).toHaveLength(1);
  expect(sent.filter(({ url }) => url === PERMISSIONS)).toEqual([]);
});

it('waits before it sends the message that another page has just sent', async () => {
  await openScreen('Settings', {}, { user: '4' });
  act(() => navigationRef.navigate('UserInformation', {}));
  await press('E-mail Adresini Doğrula');
  await press('Tamam');
  act(() => navigationRef.goBack());

  const again = await screen.findByRole('button', { name: /Tekrar Gönder 0[45]:/ });
  expect(again.getAttribute('aria-disabled')).toBe('true');
});
