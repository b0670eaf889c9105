import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { useGetRestaurantWithPagination } from '#/features/discovery/data/restaurantLists';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { queryClient } from '#/services/query/queryClient';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { AuthContext } from '#/services/session/auth.context';
import { connectAsUser } from '#test/connect';

import type { DeviceAddress } from './data/deviceAddress';
import { preparedAddress, useUserSelectAddressMutation } from './data/myAddresses';
import type { PickupAddress } from './data/pickupAddress';
import type { UserAddress } from './data/userAddress';
import { useAddress } from './useAddress';

const at = (latitude: number) => ({ latitude, longitude: 32 });
const home: UserAddress = {
  id: '1',
  name: 'Ev',
  selected: true,
  neighbourhood: 'Kızılay',
  ...at(1),
};
const here = { fc: 'f', countyName: 'Çankaya' };
const pickup: PickupAddress = { location: at(3), district: 'Kadıköy' };
const device: DeviceAddress = {
  district: { name: '' },
  county: { name: 'Beşiktaş' },
  location: at(4),
};

interface Known {
  merchant?: Merchant;
  addresses?: UserAddress[];
  /** The phone is at none of the addresses. */
  isElsewhere?: boolean;
  pickup?: PickupAddress;
  device?: DeviceAddress;
}

const SAVED = ['ADDRESS', 'ADDRESS_MY_GET'];

function placeOf({ merchant = 'Delivery', addresses, isElsewhere, pickup, device }: Known) {
  connectAsUser();
  currentMerchant.write(merchant);
  queryClient.setQueryData(SAVED, addresses && { data: addresses });
  if (isElsewhere) preparedAddress({ locationInfo: here, location: at(2) });
  queryClient.setQueryData(['pickup-address'], pickup);
  queryClient.setQueryData(['LOCATION', 'DEVICE_ADDRESS'], device && { data: device });
  const wrapper = addresses ? SignedIn : QueryClientProvider;
  const { result } = renderHook(useAddress, { wrapper });
  const { addressHeader, addressTitle, location, deliveryLocation } = result.current;
  return [addressHeader, addressTitle, location?.latitude, deliveryLocation?.latitude];
}

const nothing = () => undefined;
const session = {
  setTokens: nothing,
  setPhoneNumber: nothing,
  logout: async () => undefined,
  deleteUser: async () => undefined,
  doubtAccount: nothing,
  resetApp: nothing,
};

const SignedIn = ({ children }: PropsWithChildren) => (
  <QueryClientProvider>
    <AuthContext value={{ ...session, isLoggedIn: true }}>{children}</AuthContext>
  </QueryClientProvider>
);

it.each<[string, Known, unknown[]]>([
  ['a saved address', { addresses: [home], pickup }, ['Ev', 'Kızılay', 1, 1]],
  ['the place of the phone', { addresses: [home], isElsewhere: true }, ['Adres', 'Çankaya', 2, 2]],
  ['no selected address', { addresses: [] }, ['Adres', 'Adres Ekle', undefined, undefined]],
  ['a guest’s position', { device }, ['Adres', 'Beşiktaş', 4, 4]],
  ['take-away', { merchant: 'Pickup', addresses: [home], pickup }, ['Adres', 'Kadıköy', 3, 1]],
  [
    'take-away without a place',
    { merchant: 'Pickup', device },
    ['Adres', 'Adres Ekle', undefined, 4],
  ],
  ['no channel yet', { merchant: 'Split', addresses: [home], pickup }, ['Ev', 'Kızılay', 1, 1]],
])('orders for %s', (_, known, place) => {
  expect(placeOf(known)).toEqual(place);
});

it('has an open list ask for the restaurants of the new place', async () => {
  const backend = connectAsUser();
  const office: UserAddress = { id: '102', ...at(5) };
  queryClient.setQueryData(SAVED, { data: [home, office] });
  const { result } = renderHook(
    () => {
      const { location } = useAddress();
      return {
        list: useGetRestaurantWithPagination({ params: { ...location } }),
        select: useUserSelectAddressMutation(),
      };
    },
    { wrapper: SignedIn },
  );
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  await act(async () => void (await result.current.select.mutateAsync({ addressId: '102' })));
  await waitFor(() => expect(backend.sent.at(-1)?.url).toContain('stores/?latitude=5&'));
});
