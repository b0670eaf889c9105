import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { useProfileQuery } from '#/features/auth/data/profile';
import { recorded } from '#/platform/recorder';
import { send } from '#/services/http/httpClient';
import { queryClient } from '#/services/query/queryClient';
import { useAuthContext } from '#/services/session/auth.context';
import {
  getBooleanItemFromStorage,
  getItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsUser, connectBackend, type ConnectedBackend } from '#test/connect';
import { comeBackAfter, setOnline } from '#test/phone';
import { renderWithApp, settled } from '#test/render';

import { useServerStatusQuery } from '../gates/serverStatus';
import { AuthProvider } from './AuthProvider';

const AUTH = 'mv/user/api/v1/auth';
const LOGOUT = 'mv/user/api/v1/user/logout';

const stored = () => ({
  token: getItemFromStorage(StorageKeyEnum.Token),
  refreshToken: getItemFromStorage(StorageKeyEnum.RefreshToken),
  isLoggedIn: getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn),
});

function Session() {
  const { isLoggedIn, logout, deleteUser, setTokens } = useAuthContext();
  useProfileQuery(isLoggedIn === true);
  useServerStatusQuery();
  return (
    <>
      <p>{isLoggedIn ? 'user' : 'guest'}</p>
      <button onClick={() => void logout()}>sign out</button>
      <button onClick={() => void deleteUser()}>delete</button>
      <button onClick={() => setTokens('new', 'newer', true)}>sign in</button>
    </>
  );
}

function start() {
  renderWithApp(
    <AuthProvider>
      <Session />
      <Toast position="top" />
    </AuthProvider>,
  );
  expect(screen.getByTestId('splash')).toBeTruthy();
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const lastCrashUser = () => recorded('crashReports', 'setUser').at(-1)?.values[0];

const pathsOf = (backend: ConnectedBackend) => backend.sent.map(({ url }) => url);

it('gives a first launch a public token, and no other', async () => {
  const backend = connectBackend();
  start();
  await screen.findByText('guest');
  const ofTokens = pathsOf(backend).filter((path) => path.startsWith(AUTH));
  expect(ofTokens).toEqual([`${AUTH}/generate-public-token`]);
  expect(backend.world.sessions.find(stored().token ?? '')?.kind).toBe('guest');
});

it('asks anew after a sign-in for what is the user’s, and not for what is everybody’s', async () => {
  const backend = connectBackend();
  start();
  await screen.findByText('guest');
  await settled();
  const before = backend.sent.length;
  fireEvent.click(screen.getByText('sign in'));
  await settled();
  expect(pathsOf(backend).slice(before)).toEqual(['mv/user/api/v1/users']);
});

it('opens without a token when none is to be had', async () => {
  connectBackend().faults.add({ path: AUTH, hangUp: true, times: 2 });
  start();
  await screen.findByText('guest');
  expect(stored().token).toBeNull();
});

it('never goes on with the tokens of a user who is not signed in', async () => {
  connectAsUser().faults.add({ path: AUTH, hangUp: true, times: 2 });
  setItemToStorage(StorageKeyEnum.IsLoggedIn, false);
  start();
  await screen.findByText('guest');
  expect(stored()).toEqual({ token: null, refreshToken: null, isLoggedIn: false });
});

it.each([
  ['user', connectAsUser],
  ['guest', connectBackend],
])(
  'renews what ended while a %s has the app in front, but not what was new',
  async (who, connect) => {
    const backend = connect();
    start();
    const page = await screen.findByText(who);
    const refuse = async () => {
      backend.faults.add({ path: 'any/call', status: 401 });
      const answer = send({ method: 'get', url: 'any/call' });
      await act(() => expect(answer).rejects.toBeDefined());
    };
    const first = stored();
    comeBackAfter(() => undefined);
    expect(stored()).toEqual(first);

    await refuse();
    await waitFor(() => expect(stored().token).not.toBe(first.token));
    await waitFor(() => expect(backend.world.sessions.find(stored().token ?? '')?.kind).toBe(who));

    const second = stored();
    await refuse();
    expect(stored()).toEqual(second);
    comeBackAfter(() => undefined);
    await waitFor(() => expect(stored().token).not.toBe(second.token));

    const third = stored();
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 3_600_000);
    await refuse();
    await waitFor(() => expect(stored().token).not.toBe(third.token));

    const fourth = stored();
    // The phone's clock is set back.
    clock.mockImplementation(() => now);
    await refuse();
    await waitFor(() => expect(stored().token).not.toBe(fourth.token));
    expect(page.isConnected).toBe(true);
  },
);

it('has a page wait for the next token where only the last one had ended', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 61_000);
  backend.faults.add({ path: 'mv/user/api/v1/users', status: 401 });
  const refetched = queryClient.refetchQueries({ queryKey: authKeyFactory.getProfile() });
  await act(() => refetched);
  expect(queryClient.getQueryState(authKeyFactory.getProfile())?.errorUpdateCount).toBe(0);
});

it('tries again soon after a first renewal that failed, then less often, and once the connection is back', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  const first = stored();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const refuseAt = async (time: number) => {
    clock.mockImplementation(() => now + time);
    backend.faults.add({ path: 'any/call', status: 401 });
    const answer = send({ method: 'get', url: 'any/call' });
    await act(() => expect(answer).rejects.toBeDefined());
    await settled();
    return pathsOf(backend).filter((path) => path === `${AUTH}/refresh-token`).length;
  };

  // Each renewal asks twice.
  backend.faults.add({ path: `${AUTH}/refresh-token`, status: 500, times: 6 });
  expect(await refuseAt(61_000)).toBe(3);
  expect(await refuseAt(62_000)).toBe(3);
  expect(await refuseAt(64_000)).toBe(5);
  expect(await refuseAt(67_000)).toBe(5);
  setOnline(false);
  setOnline(true);
  expect(await refuseAt(68_000)).toBe(7);
  expect(stored()).toEqual(first);
  expect(await refuseAt(71_000)).toBe(8);
  expect(stored().token).not.toBe(first.token);
});

it('ends the splash of a guest whose first token is slow, and takes it when it comes', async () => {
  jest.useFakeTimers();
  const backend = connectBackend();
  backend.faults.add({ path: AUTH, delay: 20_000 });
  start();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('guest');
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  expect(backend.world.sessions.find(stored().token ?? '')?.kind).toBe('guest');
});

it('renews the tokens of a user, though the first answer gets lost', async () => {
  connectAsUser().faults.add({ path: `${AUTH}/refresh-token`, loseAnswer: true });
  const before = stored();
  start();
  await screen.findByText('user');
  expect(stored().token).not.toBe(before.token);
  expect(stored().refreshToken).not.toBe(before.refreshToken);
});

it.each([
  { status: 500 },
  { status: 200, body: { data: {} } },
  { status: 200, body: { data: null } },
])('keeps a user signed in while the back end is in trouble: %p', async (trouble) => {
  connectAsUser().faults.add({ path: `${AUTH}/refresh-token`, ...trouble, times: 2 });
  const before = stored();
  start();
  await screen.findByText('user');
  expect(stored()).toEqual(before);
});

it('goes on with the tokens of a user while new ones are slow, and takes them when they come', async () => {
  jest.useFakeTimers();
  connectAsUser().faults.add({ path: `${AUTH}/refresh-token`, delay: 8000 });
  const before = stored();
  start();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('user');
  expect(stored()).toEqual(before);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(stored().token).not.toBe(before.token);
  expect(lastCrashUser()).toMatchObject({ id: '1' });
});

it('stays signed out when tokens that were asked for before come late', async () => {
  jest.useFakeTimers();
  const backend = connectAsUser();
  backend.faults.add({ path: `${AUTH}/refresh-token`, answerDelay: 8000 });
  setItemToStorage(StorageKeyEnum.PhoneNumber, '5551112233');
  start();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  fireEvent.click(screen.getByText('sign out'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('guest');
  const after = stored();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('guest');
  expect(stored()).toEqual(after);
  expect(backend.world.sessions.find(after.token ?? '')?.kind).toBe('guest');
  expect(getItemFromStorage(StorageKeyEnum.PhoneNumber)).toBeNull();
});

it('makes a guest of a user whose session has ended, though the sign-out is refused too', async () => {
  const backend = connectAsUser();
  backend.world.sessions.expireAll();
  queryClient.setQueryData(['ORDERS'], 'private');
  start();
  await screen.findByText('guest');
  screen.getByText(/Lütfen tekrar giriş yap/);
  expect(pathsOf(backend)).toContain(LOGOUT);
  expect(stored()).toEqual({ token: expect.any(String), refreshToken: null, isLoggedIn: false });
  expect(queryClient.getQueryData(['ORDERS'])).toBeUndefined();
  expect(recorded('engagement', 'logOut')).toHaveLength(1);
});

it('makes a guest of a user whose ended session the back end refuses to renew with another status', async () => {
  jest.useFakeTimers();
  const backend = connectAsUser();
  backend.world.sessions.expireAll();
  backend.faults.add({ path: `${AUTH}/refresh-token`, status: 400, times: 9 });
  backend.faults.add({ path: LOGOUT, status: 500, times: 9 });
  start();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  backend.faults.add({ path: 'any/call', status: 401 });
  void send({ method: 'get', url: 'any/call' }).catch(() => undefined);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('guest');
  expect(stored()).toEqual({ token: expect.any(String), refreshToken: null, isLoggedIn: false });
});

it.each([400, 403, 404])(
  'keeps a user whose token is still good when renewing it fails with %i',
  async (status) => {
    const backend = connectAsUser();
    const before = stored();
    backend.faults.add({ path: `${AUTH}/refresh-token`, status });
    start();
    await screen.findByText('user');
    await settled();
    screen.getByText('user');
    expect(stored()).toEqual(before);
  },
);

it('ends no later session with a sign-out that nobody waits for any more', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  await settled();
  jest.useFakeTimers();
  backend.faults.add({ path: LOGOUT, delay: 30_000, hangUp: true, times: 9 });
  fireEvent.click(screen.getByText('sign out'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('Beklenmeyen bir hata oluştu.');
  await act(() => jest.advanceTimersByTimeAsync(50_000));
  expect(pathsOf(backend).filter((path) => path === LOGOUT)).toHaveLength(1);
});

it('signs out though the answer got lost', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  backend.faults.add({ path: LOGOUT, loseAnswer: true });
  fireEvent.click(screen.getByText('sign out'));
  await screen.findByText('guest');
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
});

it('stays signed in when the sign-out does not get through, and says so', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  backend.faults.add({ path: LOGOUT, hangUp: true, times: 2 });
  const before = stored();
  await waitFor(() => expect(lastCrashUser()).toMatchObject({ id: '1' }));
  fireEvent.click(screen.getByText('sign out'));
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(screen.getByText('user')).toBeTruthy();
  expect(stored()).toEqual(before);
  expect(lastCrashUser()).toMatchObject({ id: '1' });
});

it('forgets a deleted user even when no public token comes', async () => {
  const backend = connectAsUser();
  start();
  await screen.findByText('user');
  queryClient.setQueryData(['ORDERS'], 'private');
  backend.faults.add({ path: AUTH, status: 500, times: 2 });
  await act(async () => void fireEvent.click(screen.getByText('delete')));
  await screen.findByText('guest');
  expect(pathsOf(backend)).not.toContain(LOGOUT);
  expect(stored()).toEqual({ token: null, refreshToken: null, isLoggedIn: false });
  expect(queryClient.getQueryData(['ORDERS'])).toBeUndefined();
});

it('tells the recording which error came, but never what was sent', async () => {
  connectAsUser().faults.add({ path: `${AUTH}/refresh-token`, status: 500, times: 2 });
  const { refreshToken } = stored();
  start();
  await screen.findByText('user');
  const lines = JSON.stringify(recorded('sessionRecording', 'log'));
  expect(lines).toContain('mutateRefreshTokenMutation error: ');
  expect(lines).toContain('500');
  expect(lines).not.toContain(refreshToken);
});
