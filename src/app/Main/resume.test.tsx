import { waitFor } from '@testing-library/react';

import { readPickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import { useProfileQuery } from '#/features/auth/data/profile';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { getBooleanItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY } from '#/services/storage/storageKeys';
import { connectAsGuest, connectAsUser, type ConnectedBackend } from '#test/connect';
import { comeBackAfter, standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { renderWithApp, settled } from '#test/render';

import { useAppStateHandler } from './useAppStateHandler';
import { useNotificationPermissionForUser } from './useNotificationPermissionForUser';

const NEXT_STREET = { latitude: 39.9235, longitude: 32.8541 };
const KAVAKLIDERE = { latitude: 39.9062, longitude: 32.8606 };

type Route = 'Home' | 'WalletHome' | 'Split' | 'RestaurantDetail' | 'CampaignDetailCheckout';

const onRoute = (name: Route) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ name, key: name });
};
afterEach(() => jest.restoreAllMocks());

function run(useHandler: () => void, isLoggedIn: boolean) {
  const Running = () => {
    useMerchantQuery(true);
    useHandler();
    return null;
  };
  const Session = () => (
    <AuthContext value={{ ...useAuthContext(), isLoggedIn }}>
      <Running />
    </AuthContext>
  );
  renderWithApp(<Session />);
}

const checksOf = (backend: ConnectedBackend) =>
  backend.sent.filter(({ url }) => url.includes('address-control')).length;

it.each<[Route, typeof KIZILAY, number]>([
  ['Home', KAVAKLIDERE, 1],
  ['WalletHome', KAVAKLIDERE, 1],
  ['Split', NEXT_STREET, 0],
  ['RestaurantDetail', KAVAKLIDERE, 0],
])('on %s it checks the address again only after a real move', async (route, place, checks) => {
  const backend = connectAsGuest();
  onRoute(route);
  standAt(KIZILAY);
  run(useAppStateHandler, false);
  await settled();

  comeBackAfter(() => standAt(place));
  await settled();
  expect(checksOf(backend)).toBe(checks);
});

it('makes the new place the take-away place on the campaign page, if it has a name', async () => {
  connectAsGuest();
  onRoute('CampaignDetailCheckout');
  standAt(KIZILAY);
  run(useAppStateHandler, false);
  await settled();

  comeBackAfter(() => standAt(KAVAKLIDERE));
  await waitFor(() => expect(readPickupAddress()?.neighbourhood).toBe('Kavaklıdere'));
  comeBackAfter(() => standAt({ latitude: 36, longitude: 28 }));
  await settled();
  expect(readPickupAddress()?.neighbourhood).toBe('Kavaklıdere');
});

it('knows what the user has changed on another phone meanwhile', async () => {
  const { world } = connectAsUser('1');
  onRoute('RestaurantDetail');
  const draw = jest.fn();
  run(() => {
    useAppStateHandler();
    const { data: profile } = useProfileQuery(true);
    const { addressHeader, location } = useAddress();
    draw(profile?.firstname, addressHeader, location);
  }, true);
  await waitFor(() => expect(draw).toHaveBeenLastCalledWith('Deniz', 'Ev', expect.anything()));

  comeBackAfter(() => {
    const home = world.addresses.find({ kind: 'user', userId: '1', deviceId: '' }, '101');
    Object.assign(home ?? {}, { name: 'Yuva', ...KAVAKLIDERE });
    Object.assign(world.users.find('1') ?? {}, { firstname: 'Defne' });
  });
  await waitFor(() => expect(draw).toHaveBeenLastCalledWith('Defne', 'Yuva', KAVAKLIDERE));
});

describe('the push permission', () => {
  const allow = (permission: NotificationPermission) =>
    Object.assign(globalThis, { Notification: { permission } });
  const profile = (backend: ConnectedBackend) => backend.world.users.find('1');

  it('is taken back at the back end when the phone refuses', async () => {
    const backend = connectAsUser();
    Object.assign(profile(backend) ?? {}, { isPushNotificationPermitted: true });
    allow('denied');
    run(useNotificationPermissionForUser, true);
    await waitFor(() => expect(profile(backend)?.isPushNotificationPermitted).toBe(false));
  });

  it('is given once, after the app sent the user to the settings for it', async () => {
    const backend = connectAsUser();
    allow('granted');
    run(useNotificationPermissionForUser, true);
    await settled();
    expect(profile(backend)?.isPushNotificationPermitted).toBe(false);

    comeBackAfter(() => setItemToStorage(NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY, true));
    await waitFor(() => expect(profile(backend)?.isPushNotificationPermitted).toBe(true));
    expect(getBooleanItemFromStorage(NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY)).toBe(false);
  });
});
