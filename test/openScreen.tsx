import { act, waitFor } from '@testing-library/react';
import { type PropsWithChildren, useEffect } from 'react';

import { useAddressControl } from '#/features/address/addressCheck/useAddressControl';
import { useOrdersInDoubt } from '#/features/checkout/useOrdersInDoubt';
import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { AuthProvider } from '#/app/session/AuthProvider';
import { deviceUniqueId } from '#/platform/device';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { type AuthState, useAuthContext } from '#/services/session/auth.context';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { KIZILAY } from './places';
import { connectAsGuest, connectAsUser, type ConnectedBackend } from './connect';
import { pageFaults } from './pageFaults';
import { Navigator } from './openNavigator';
import { standAt } from './phone';
import { renderWithApp, settled } from './render';

interface Opening {
  /** A test user's id; without one, a guest. */
  user?: string;
  channel?: Merchant;
  /** Something lies in the channel's basket; or these products of one restaurant. */
  basket?: boolean | { storeId?: string; products?: string[] };
  /** Where the phone is, and whether the app may know. */
  phone?: Parameters<typeof standAt>;
  /** Changes the back end's world before the app asks for anything. */
  prepare?: (backend: ConnectedBackend) => void;
}

/**
 * Opens one screen with its header as the app does, for a person who stands in Kızılay unless `phone` says otherwise,
 * and waits until it has its answers.
 */
export async function openScreen<Name extends RouteName>(
  name: Name,
  parameters?: RootStackParamList[Name],
  { user, channel = 'Delivery', basket, phone = [KIZILAY], prepare }: Opening = {},
): Promise<ConnectedBackend> {
  const backend = user ? connectAsUser(user) : connectAsGuest();
  if (basket) {
    await turn(backend, 'basket', { userId: user, channel, ...(basket !== true && basket) });
  }
  prepare?.(backend);
  standAt(...phone);
  currentMerchant.write(channel);

  renderWithApp(
    <AuthProvider>
      <Start>
        <Navigator routes={[{ name, params: parameters }]} />
      </Start>
    </AuthProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  await settled();
  expect(pageFaults()).toEqual([]);
  return backend;
}

/** The session of the app that is open. */
let session: AuthState;

export async function signOut(): Promise<void> {
  await act(() => session.logout());
  await settled();
}

/** For sessions that end by themselves. */
export const signedOut = () => waitFor(() => expect(session.isLoggedIn).toBe(false));

/** Somebody signs in, as from the page for their code. */
export async function signIn({ world }: ConnectedBackend, userId: string): Promise<void> {
  const { token, refreshToken } = world.sessions.openUser(userId, deviceUniqueId());
  setItemToStorage(StorageKeyEnum.UserId, userId);
  act(() => session.setTokens(token, refreshToken, true));
  await settled();
}

/** What the start of the app finds out before it shows a screen. */
function Start({ children }: PropsWithChildren) {
  const now = useAuthContext();
  useEffect(() => void (session = now));
  useMerchantQuery(true);
  const isStarting = useAddressControl(true);
  useOrdersInDoubt(!isStarting);
  return isStarting ? null : children;
}

/** Turns one of the back end's switches. */
export async function turn(backend: ConnectedBackend, name: string, body: object) {
  const answer = await backend.handle({
    method: 'POST',
    path: `_test/${name}`,
    headers: {},
    body: JSON.stringify({ deviceId: deviceUniqueId(), ...body }),
    origin: '',
  });
  if (answer?.status !== 200) throw new Error(`${name}: ${answer?.body}`);
}
