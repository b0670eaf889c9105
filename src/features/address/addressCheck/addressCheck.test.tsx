import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { queryClient } from '#/services/query/queryClient';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { beginSession } from '#/services/session/currentSession';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { CHANNEL_IDS } from '#backend/tenant/tenant';
import { connectAsGuest, connectAsUser, type ConnectedBackend } from '#test/connect';
import { standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { addressKeyFactory } from '../data/addressKeyFactory';
import { useSetDeviceAddressMutation } from '../data/deviceAddress';
import { selectAddress, useGetMyAddresses } from '../data/myAddresses';
import { readPickupAddress } from '../data/pickupAddress';
import { isPlaceSought } from '../data/placeSearch';
import { useAddress } from '../useAddress';
import { useAddressControl } from './useAddressControl';

const KAVAKLIDERE = { latitude: 39.9075, longitude: 32.8607 };
const SINANPASA = { latitude: 41.0428, longitude: 29.0075 };
const SAVED = 'mv/user/api/v1/user-address';
const DEVICE = 'mv/user/api/v1/device-address';
const LINE = { productId: 'tombul-burger-cheeseburger', quantity: 1, itemOptions: [] };

/** A screen that names the place and lists the addresses. On the map a guest picks Kavaklıdere. */
function FirstScreen() {
  const { addressTitle } = useAddress();
  const { mutate: setDeviceAddress } = useSetDeviceAddressMutation();
  const pick = () => setDeviceAddress({ lat: KAVAKLIDERE.latitude, lon: KAVAKLIDERE.longitude });
  return (
    <>
      <p data-testid="place">{addressTitle}</p>
      <button onClick={pick}>Map</button>
      <ol>
        {useGetMyAddresses().map((address) => (
          <li key={address.id ?? 'here'}>
            {address.id === undefined ? address.neighbourhoodName : address.name}
            {address.selected && ' *'}
          </li>
        ))}
      </ol>
    </>
  );
}

/** Runs the check as the start-up does. The first screen opens when it is over, as does the update check. */
function startUp(isLoggedIn: boolean) {
  const Start = () => {
    const [mayAsk, setMayAsk] = useState(false);
    useMerchantQuery(true);
    const isPending = useAddressControl(mayAsk);
    if (isPending) return 'splash';
    return (
      <>
        <FirstScreen />
        <button onClick={() => setMayAsk(true)}>Later</button>
      </>
    );
  };
  const Session = () => (
    <AuthContext value={{ ...useAuthContext(), isLoggedIn }}>
      <Start />
      <Popup />
      <Toast />
    </AuthContext>
  );
  renderWithApp(<Session />);
}

const place = () => screen.queryByTestId('place')?.textContent;
const placeIs = (name: string) => waitFor(() => expect(place()).toBe(name));
const listed = () => screen.queryAllByRole('listitem').map((item) => item.textContent);

/** Time passes in steps, so that what is waited for can go on in between. */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

describe('a signed-in user', () => {
  it('orders for the saved address where the phone is', async () => {
    connectAsUser();
    standAt(KAVAKLIDERE);
    startUp(true);
    await placeIs('Kavaklıdere');
    expect(listed()[0]).toBe('Ofis *');
    expect(readPickupAddress()).toMatchObject({ city: 'Ankara', neighbourhood: 'Kavaklıdere' });
  });

  it('orders for the place itself when no address is near', async () => {
    connectAsUser();
    standAt(SINANPASA);
    startUp(true);
    await placeIs('Sinanpaşa');
    expect(listed()).toEqual(['Sinanpaşa *', 'Ev', 'Ofis', 'Parktaki bank', 'Anneannem']);
  });

  it('keeps the saved choice when the check fails', async () => {
    connectAsUser().faults.add({ path: 'mv/merchant/api/v1/user-address', status: 500 });
    standAt(SINANPASA);
    startUp(true);
    await placeIs('Kızılay');
  });

  it('has a place as soon as the list comes that had failed, checked once more', async () => {
    const backend = connectAsUser();
    backend.faults.add({ path: SAVED, status: 500 });
    backend.faults.add({ path: 'mv/merchant/api/v1/user-address', status: 500 });
    standAt(KAVAKLIDERE);
    startUp(true);
    await placeIs('Kavaklıdere');
    expect(listed()[0]).toBe('Ofis *');
  });

  it('is not moved again by a change of their own', async () => {
    const backend = connectAsUser();
    standAt(KAVAKLIDERE);
    startUp(true);
    await placeIs('Kavaklıdere');
    await act(() => queryClient.invalidateQueries({ queryKey: addressKeyFactory.getMyAddress() }));
    const checks = backend.sent.filter(({ url }) => url.endsWith('set-active-near-address'));
    expect(checks).toHaveLength(1);
  });
});

/** The back end knows a guest from before, with something in the basket. */
function comeBack(backend: ConnectedBackend) {
  const guest = backend.world.sessions.find(getItemFromStorage(StorageKeyEnum.Token) ?? '');
  if (!guest) throw new Error('No guest');
  backend.world.addresses.setDevicePosition(guest, KIZILAY);
  backend.world.carts.add(guest, CHANNEL_IDS.Delivery, 'tombul-burger-kizilay', LINE);
  return {
    position: () => backend.world.addresses.positionOf(guest),
    lines: () => backend.world.carts.find(guest, CHANNEL_IDS.Delivery)?.lines.length,
  };
}

describe('a guest', () => {
  it.each<[string, (backend: ConnectedBackend) => void]>([
    ['the position is refused', () => standAt(undefined, 'denied')],
    ['the phone finds no position', () => standAt(undefined)],
    [
      'the check fails',
      ({ faults }) => {
        standAt(SINANPASA);
        faults.add({ path: 'mv/merchant/api/v1/cart/device-address-control', status: 500 });
      },
    ],
  ])('orders for the place of the last time when %s', async (_, prepare) => {
    const backend = connectAsGuest();
    comeBack(backend);
    prepare(backend);
    startUp(false);
    await placeIs('Kızılay');
  });

  it('starts though there is no delivery', async () => {
    const backend = connectAsGuest();
    backend.world.tenant.salesChannels = backend.world.tenant.salesChannels.slice(1);
    standAt(KAVAKLIDERE);
    startUp(false);
    await placeIs('Adres Ekle');
  });

  it('is asked before a new place empties the basket, once nothing else is asked', async () => {
    const backend = connectAsGuest();
    const guest = comeBack(backend);
    standAt(SINANPASA);
    startUp(false);
    await placeIs('Kızılay');
    expect(screen.queryByRole('button', { name: 'Onayla' })).toBeNull();

    await press('Later');
    const confirm = await screen.findByRole('button', { name: 'Onayla' });
    expect(guest.lines()).toBe(1);
    expect(place()).toBe('Kızılay');

    // Whoever answers late means the place that the question was about.
    standAt(undefined);
    const path = 'mv/merchant/api/v1/cart/device-address-control';
    backend.faults.add({ path, status: 500, times: 2 });
    fireEvent.click(confirm);
    await screen.findByText('Beklenmeyen bir hata oluştu.');
    fireEvent.click(confirm);
    await placeIs('Sinanpaşa');
    expect(guest.position()).toEqual(SINANPASA);
    expect(guest.lines()).toBeUndefined();
  });
});

describe('with a service that is silent', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('the start goes on, and the address is settled behind it', async () => {
    const backend = connectAsUser();
    standAt(KAVAKLIDERE);
    backend.faults.add({ path: 'mv/merchant/api/v1/user-address', delay: 20_000 });
    startUp(true);
    await pass(4.9);
    expect(place()).toBeUndefined();
    await pass(0.2);
    expect(place()).toBe('Kızılay');
    await pass(20);
    expect(place()).toBe('Kavaklıdere');
  });

  it.each([
    ['user', true, 'mv/merchant/api/v1/user-address'],
    ['user', true, 'mv/user/api/v1/Basarsoft'],
    ['guest', false, 'mv/merchant/api/v1/cart/device-address-control'],
    ['guest', false, DEVICE],
  ])('looks again for the place of a %s who has none (%#)', async (_, isUser, path) => {
    const backend = isUser ? connectAsUser('3') : connectAsGuest();
    standAt(SINANPASA);
    backend.faults.add({ path, status: 500, times: 2 });
    startUp(isUser);
    await pass(1);
    expect([place(), isPlaceSought.read()]).toEqual(['Adres Ekle', true]);
    await pass(8);
    expect([place(), isPlaceSought.read()]).toEqual(['Sinanpaşa', false]);
    expect(readPickupAddress()).toMatchObject({ neighbourhood: 'Sinanpaşa' });
  });

  it('knows in the end that there is no place', async () => {
    connectAsUser('3');
    standAt(undefined);
    startUp(true);
    await pass(1);
    expect(isPlaceSought.read()).toBe(true);
    for (let second = 0; second < 30; second++) await pass(1);
    expect(isPlaceSought.read()).toBe(false);
  });

  it('what people choose meanwhile stays', async () => {
    const backend = connectAsUser();
    standAt(KAVAKLIDERE);
    backend.faults.add({ path: 'mv/merchant/api/v1/user-address', delay: 20_000 });
    startUp(true);
    await pass(5);
    act(() => selectAddress({ id: '104' }));
    await pass(20);
    expect(place()).toBe('Caferağa');
  });

  it('nobody who has signed in meanwhile is asked about the basket of the guest', async () => {
    const backend = connectAsGuest();
    const guest = comeBack(backend);
    standAt(SINANPASA);
    backend.faults.add({ path: 'mv/merchant/api/v1/cart/device-address-control', delay: 20_000 });
    startUp(false);
    await pass(5);
    await press('Later');
    beginSession();
    await pass(20);
    expect(screen.queryByRole('button', { name: 'Onayla' })).toBeNull();
    expect(guest.position()).toEqual(KIZILAY);
  });

  const readAsKizilay = { data: { district: { name: 'Kızılay' }, location: KIZILAY } };
  it.each([
    [
      'the older one is still being read',
      undefined,
      { path: DEVICE, status: 200, body: readAsKizilay },
    ],
    ['the phone is being looked for', SINANPASA, { path: 'mv/merchant/api/v1/cart' }],
  ])('a guest keeps the place that was picked while %s', async (_, phone, fault) => {
    const backend = connectAsGuest();
    standAt(phone, phone ? 'granted' : 'denied');
    backend.faults.add({ ...fault, delay: 20_000 });
    startUp(false);
    await pass(5);
    await press('Map');
    await pass(1);
    expect(place()).toBe('Kavaklıdere');
    await pass(20);
    expect(place()).toBe('Kavaklıdere');
  });
});
