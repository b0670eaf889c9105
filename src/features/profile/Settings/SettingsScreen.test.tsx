import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { useProfileQuery } from '#/features/auth/data/profile';
import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

const switchFor = (name: string) => screen.getByRole('switch', { name });
const isOn = (name: string) => switchFor(name).getAttribute('aria-checked') === 'true';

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

describe.each(['Settings', 'Profile'] as const)('without a profile, %s', (page) => {
  const isCovered = () => screen.queryByTestId('loading') !== null;
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  /** The app needs to know whose tokens it has. */
  const AskingAgain = () => {
    useProfileQuery(true, 5000);
    return null;
  };

  it('stays free while the app goes on asking', async () => {
    const backend = await openScreen(
      page,
      {},
      { user: '1', prepare: ({ faults }) => faults.add({ path: PROFILE, status: 500 }) },
    );
    backend.faults.add({ path: PROFILE, status: 500, delay: 3000, times: 99 });
    const asked = () => backend.sent.filter(({ url }) => url === PROFILE).length;
    const before = asked();
    jest.useFakeTimers();
    renderWithApp(<AskingAgain />);
    for (let second = 0; second < 20; second += 1) {
      await pass(1000);
      expect(isCovered()).toBe(false);
    }
    expect(asked()).toBeGreaterThan(before + 1);
  });

  it('is covered for a moment only while the first answer takes its time', async () => {
    await openScreen('HelpCenter', undefined, {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: PROFILE, delay: 30_000 }),
    });
    jest.useFakeTimers();
    await act(async () => navigationRef.navigate(page, {}));
    await pass(100);
    expect(isCovered()).toBe(true);
    await pass(4000);
    expect(isCovered()).toBe(false);
  });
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
