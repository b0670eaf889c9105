import { renderHook } from '@testing-library/react';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { queryClient } from '#/services/query/queryClient';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { AuthContext } from '#/services/session/auth.context';

import type { DeviceAddress, MyAddress, PickupAddress } from './data/address';
import { useAddress } from './useAddress';

const at = (latitude: number) => ({ latitude, longitude: 32 });
const home: MyAddress = { id: '1', name: 'Ev', selected: true, neighbourhood: 'Kızılay', ...at(1) };
const here: MyAddress = { fc: 'f', selected: true, countyName: 'Çankaya', ...at(2) };
const pickup: PickupAddress = { location: at(3), district: 'Kadıköy' };
const device: DeviceAddress = {
  district: { name: '' },
  county: { name: 'Beşiktaş' },
  location: at(4),
};

interface Known {
  merchant?: Merchant;
  addresses?: MyAddress[];
  pickup?: PickupAddress;
  device?: DeviceAddress;
}

function placeOf({ merchant = 'Delivery', addresses, pickup, device }: Known) {
  currentMerchant.write(merchant);
  queryClient.setQueryData(['my-addresses'], addresses);
  queryClient.setQueryData(['pickup-address'], pickup);
  queryClient.setQueryData(['LOCATION', 'DEVICE_ADDRESS'], device && { data: device });
  const { result } = renderHook(useAddress, {
    wrapper: ({ children }) => (
      <QueryClientProvider>
        <AuthContext value={{ ...session, isLoggedIn: addresses !== undefined }}>
          {children}
        </AuthContext>
      </QueryClientProvider>
    ),
  });
  const { addressHeader, addressTitle, location, deliveryLocation } = result.current;
  return [addressHeader, addressTitle, location?.latitude, deliveryLocation?.latitude];
}

const nothing = () => undefined;
const session = {
  setTokens: nothing,
  setPhoneNumber: nothing,
  logout: async () => undefined,
  deleteUser: async () => undefined,
  resetApp: nothing,
};

it.each<[string, Known, unknown[]]>([
  ['a saved address', { addresses: [home], pickup }, ['Ev', 'Kızılay', 1, 1]],
  ['the place of the phone', { addresses: [here] }, ['Adres', 'Çankaya', 2, 2]],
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
