import type { Meta, StoryObj } from '@storybook/react-native';

import { BrandStoreStatus, type Store } from '#/features/discovery/data/store';

import { CustomMarker } from './CustomMarker';
import { Map } from './Map';

const KIZILAY = { latitude: 39.9208, longitude: 32.8541 };

const store = (status: BrandStoreStatus, north: number, rest: Partial<Store> = {}): Store => ({
  id: String(north),
  name: `Durum ${status}`,
  status,
  orderOperationType: 0,
  latitude: KIZILAY.latitude + north / 1000,
  longitude: KIZILAY.longitude,
  ...rest,
});

const meta = {
  title: 'Map',
  component: Map,
  args: {
    region: { ...KIZILAY, latitudeDelta: 0.01, longitudeDelta: 0.01 },
    useLocationDisabled: false,
  },
} satisfies Meta<typeof Map>;

export default meta;
type Story = StoryObj<typeof meta>;

export const defaultChips: Story = {};

export const LongPlace: StoryObj = {
  render: () => (
    <CustomMarker tooltipText="Yukarı Bahçelievler, Yenimahalle Şehitler Caddesi 128/A" />
  ),
};

export const Restaurants: Story = {
  args: {
    region: { ...KIZILAY, latitudeDelta: 0.015, longitudeDelta: 0.008 },
    isShowLocationMarker: false,
    isShowsUserLocation: true,
    selectedStoreIndex: 1,
    onChangeSelectedStore: () => undefined,
    markerData: [
      store(BrandStoreStatus.ActiveForSales, -3),
      store(BrandStoreStatus.ActiveForSales, -2),
      store(BrandStoreStatus.PassiveForSales, -1),
      store(BrandStoreStatus.PassiveForScheduledOrder, 0),
      store(BrandStoreStatus.ComingSoon, 1),
      store(BrandStoreStatus.ActiveForSales, 2, { isSpecialToRestaurant: true }),
    ],
  },
};

export const Courier: Story = {
  args: {
    region: { ...KIZILAY, latitudeDelta: 0.01, longitudeDelta: 0.008 },
    isShowLocationMarker: false,
    courierMarkerData: [
      {
        carrierLatitude: KIZILAY.latitude,
        carrierLongitude: KIZILAY.longitude,
        deliveryLatitude: KIZILAY.latitude + 0.002,
        deliveryLongitude: KIZILAY.longitude + 0.002,
        storeLatitude: KIZILAY.latitude - 0.002,
        storeLongitude: KIZILAY.longitude - 0.001,
      },
    ],
  },
};

export const Still: Story = { args: { enabled: false, isShowMarkerInfo: false } };
