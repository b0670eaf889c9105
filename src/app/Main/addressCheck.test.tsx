import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { addressKeyFactory } from '#/features/address/data/addressKeyFactory';
import { readPickupAddress } from '#/features/address/data/pickupAddress';
import { useGetMyAddresses } from '#/features/address/data/myAddresses';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { queryClient } from '#/services/query/queryClient';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Popup } from '#/ui/Popup/Popup';

import { CHANNEL_IDS } from '../../../backend/tenant/tenant';
import { connectAsGuest, connectAsUser } from '../../../test/connect';
import { standAt } from '../../../test/phone';
import { renderWithApp } from '../../../test/render';

import { useAddressControl } from './useAddressControl';

const KAVAKLIDERE = { latitude: 39.9075, longitude: 32.8607 };
const SINANPASA = { latitude: 41.0428, longitude: 29.0075 };
const LINE = { productId: 'tombul-burger-cheeseburger', quantity: 1, itemOptions: [] };

/** Runs the check as the start-up does, and shows what came of it. */
function startUp(isLoggedIn: boolean) {
  const Start = () => {
    useMerchantQuery(true);
    const isPending = useAddressControl();
    const addresses = useGetMyAddresses();
    return (
      <>
        <p>{isPending ? 'pending' : 'settled'}</p>
        <ol>
          {addresses.map(({ id, name, neighbourhoodName, selected }) => (
            <li key={id ?? 'here'}>{`${name ?? neighbourhoodName}${selected ? ' *' : ''}`}</li>
          ))}
        </ol>
      </>
    );
  };
  const Session = () => {
    const session = useAuthContext();
    return (
      <AuthContext value={{ ...session, isLoggedIn }}>
        <Start />
        <Popup />
      </AuthContext>
    );
  };
  renderWithApp(<Session />);
}

const settled = () => screen.findByText('settled');
const listed = () => screen.queryAllByRole('listitem').map((item) => item.textContent);

describe('a signed-in user', () => {
  it('orders for the saved address where the phone is', async () => {
    connectAsUser();
    standAt(KAVAKLIDERE);
    startUp(true);
    await settled();
    expect(listed()[0]).toBe('Ofis *');
    expect(readPickupAddress()).toMatchObject({ city: 'Ankara', neighbourhood: 'Kavaklıdere' });
  });

  it('orders for the place itself when no address is near', async () => {
    connectAsUser();
    standAt(SINANPASA);
    startUp(true);
    await settled();
    expect(listed()).toEqual(['Sinanpaşa *', 'Ev', 'Ofis', 'Parktaki bank', 'Anneannem']);
  });

  it('keeps the saved choice without a position, and when the check fails', async () => {
    connectAsUser().faults.add({ path: 'mv/merchant/api/v1/user-address', status: 500 });
    standAt(SINANPASA);
    startUp(true);
    await settled();
    expect(listed()[0]).toBe('Ev *');
  });

  it('is not moved again by a change of their own', async () => {
    const backend = connectAsUser();
    standAt(KAVAKLIDERE);
    startUp(true);
    await settled();
    await act(() => queryClient.invalidateQueries({ queryKey: addressKeyFactory.getMyAddress() }));
    const checks = backend.sent.filter(({ url }) => url.endsWith('set-active-near-address'));
    expect(checks).toHaveLength(1);
  });
});

describe('a guest', () => {
  it('starts without any call about addresses when the position is refused', async () => {
    const backend = connectAsGuest();
    standAt(undefined, 'denied');
    startUp(false);
    await settled();
    expect(backend.sent.some(({ url }) => url.includes('address-control'))).toBe(false);
  });

  it('starts though there is no delivery, or no channel at all', async () => {
    const backend = connectAsGuest();
    backend.world.tenant.salesChannels = backend.world.tenant.salesChannels.slice(1);
    standAt(KAVAKLIDERE);
    startUp(false);
    await settled();
  });

  it('is asked before a new place empties the basket', async () => {
    const backend = connectAsGuest();
    const guest = backend.world.sessions.find(getItemFromStorage(StorageKeyEnum.Token) ?? '');
    if (!guest) throw new Error('No guest');
    backend.world.addresses.setDevicePosition(guest, KAVAKLIDERE);
    backend.world.carts.add(guest, CHANNEL_IDS.Delivery, 'tombul-burger-kizilay', LINE);
    const lines = () => backend.world.carts.find(guest, CHANNEL_IDS.Delivery)?.lines.length;

    standAt(SINANPASA);
    startUp(false);
    await settled();
    const confirm = await screen.findByRole('button', { name: 'Onayla' });
    expect(lines()).toBe(1);

    // Whoever answers late means the place that the question was about.
    standAt(undefined);
    fireEvent.click(confirm);
    await waitFor(() => expect(backend.world.addresses.positionOf(guest)).toEqual(SINANPASA));
    expect(lines()).toBeUndefined();
  });
});
