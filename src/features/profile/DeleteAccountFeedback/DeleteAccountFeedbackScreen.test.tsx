import { act, screen, waitFor } from '@testing-library/react';

import { userProfile } from '#/features/auth/data/profile';
import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { queryClient } from '#/services/query/queryClient';
import { getBooleanItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { openScreen, signedOut, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const FEEDBACK = 'mv/user/api/v1/feedback';
const STEPS = ['pay/api/v1/account/delete-my-account', FEEDBACK, 'mv/user/api/v1/users'];

afterEach(() => jest.restoreAllMocks());

it('goes on from the step that has failed: a closed wallet cannot be closed again', async () => {
  const backend = await openScreen('DeleteAccountFeedback', {}, { user: '2' });
  const steps = () =>
    backend.sent.flatMap(({ url, method }) =>
      STEPS.includes(url) && method !== 'GET' ? [STEPS.indexOf(url)] : [],
    );

  await press('Hesabımı Sil');
  expect(await screen.findByText('Önce cüzdan bakiyeni sıfırlaman gerekiyor.')).toBeTruthy();

  await turn(backend, 'wallet', { userId: '2', balance: 0 });
  // The answer of the first step gets lost.
  backend.faults.add({ path: STEPS[0] ?? '', loseAnswer: true, times: 1 });
  backend.faults.add({ path: FEEDBACK, status: 500, times: 1 });
  await press('Hesabımı Sil');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  await press('Hesabımı Sil');
  await waitFor(() => expect(steps()).toEqual([0, 0, 1, 1, 2]));
  expect(backend.world.users.find('2')).toBeUndefined();
});

it.each([
  ['at once', 0],
  // Until then a refused token is no reason to look for the end of the session.
  ['after a while', 61_000],
])('makes a guest of whose account has gone though the answer got lost, %s', async (_, time) => {
  const backend = await openScreen('DeleteAccountFeedback', {}, { user: '3' });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + time);
  backend.faults.add({ path: 'mv/user/api/v1/users', loseAnswer: true, times: 1 });
  fullStoryEnabled.write(true);
  await press('Hesabımı Sil');
  await waitFor(() => expect(getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn)).toBe(false));
  expect(backend.world.users.find('3')).toBeUndefined();
  await signedOut();
  await settled();
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
  // Who is signed out because their session has ended is told so.
  expect(backend.sent.some(({ url }) => url.endsWith('/logout'))).toBe(false);
  const reports = recorded('sessionRecording', 'event').map(({ values }) => values[0]);
  expect(reports.filter((name) => name === 'account_deleted')).toHaveLength(1);
});

it('takes nobody’s account for gone because a gateway has answered', async () => {
  const backend = await openScreen('DeleteAccountFeedback', {}, { user: '3' });
  const page = { status: 200, text: '<html><body>Welcome</body></html>' };
  backend.faults.add({ path: 'mv/user/api/v1/users', times: 2, ...page });
  await press('Hesabımı Sil');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  expect(getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn)).toBe(true);
});

it('takes nobody’s account for gone because their session ends later', async () => {
  const backend = await openScreen('DeleteAccountFeedback', {}, { user: '3' });
  backend.faults.add({ path: 'mv/user/api/v1/users', times: 2, hangUp: true });
  await press('Hesabımı Sil');
  await screen.findByText('Beklenmeyen bir hata oluştu.');

  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const askLater = () => {
    now += 61_000;
    void queryClient.refetchQueries({ queryKey: userProfile.queryKey });
  };
  backend.faults.add({ path: 'mv/user/api/v1/users', status: 401 });
  askLater();
  await settled();
  expect(getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn)).toBe(true);
  backend.world.sessions.expireAll();
  askLater();
  await signedOut();
  expect(backend.sent.some(({ url }) => url.endsWith('/logout'))).toBe(true);
});

it('closes the wallet of somebody whose profile could not be read at first', async () => {
  const backend = await openScreen(
    'DeleteAccountFeedback',
    {},
    {
      user: '2',
      prepare: ({ faults }) => faults.add({ path: 'mv/user/api/v1/users', status: 500 }),
    },
  );
  await turn(backend, 'wallet', { userId: '2', balance: 0 });
  await press('Hesabımı Sil');
  await waitFor(() => expect(backend.world.users.find('2')).toBeUndefined());
});

it('deletes nothing more once people have left', async () => {
  const backend = await openScreen('DeleteAccountFeedback', {}, { user: '3' });
  backend.faults.add({ path: FEEDBACK, answerDelay: 50, times: 1 });
  await press('Hesabımı Sil');
  act(() => navigationRef.navigate('HelpCenter'));

  await settled();
  expect(backend.world.users.find('3')).toBeDefined();
});
