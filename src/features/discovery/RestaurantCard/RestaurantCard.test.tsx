import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Merchant } from '#/services/channel/merchant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { connectAsGuest } from '#test/connect';
import { openNavigator, stack } from '#test/openNavigator';
import { renderWithApp } from '#test/render';

import { BrandStoreStatus, type Store } from '../data/store';
import { RestaurantCard } from './RestaurantCard';

const restaurant: Store = {
  id: '1',
  name: 'Tombul Burger',
  status: BrandStoreStatus.ActiveForSales,
  orderOperationType: 1,
  brandInfo: { brandId: '1', brandName: 'Tombul', veskoParamEarningsValue: 10 },
  minimumBasketAmount: 150,
  averageDeliveryTime: 35,
  distanceInMeters: 1234,
  averagePoint: 4,
  totalComment: 12,
  isPopular: true,
  latitude: 1,
  longitude: 1,
};

it.each<[string, Partial<Store>, Merchant, Merchant, string[]]>([
  [
    'a take-away restaurant while no channel is chosen',
    {},
    'Split',
    'Pickup',
    ['Popüler', '%10 VP', '4.0', '(12)', '1.2 km'],
  ],
  [
    'a closed one',
    { status: BrandStoreStatus.PassiveForSales, orderOperationType: 0 },
    'Split',
    'Delivery',
    ['Kapalı', 'Min 150 TL  ·  35 dk', '4.0', '(12)'],
  ],
  [
    'one that takes orders for later, and has no rating',
    { status: BrandStoreStatus.PassiveForScheduledOrder, isPopular: false, averagePoint: 0 },
    'Delivery',
    'Delivery',
    ['%10 VP', 'İleri Tarihli Sipariş Ver', '(12)', 'Min 150 TL  ·  35 dk'],
  ],
])('shows %s, and can be pressed', (_, changes, merchant, cardMerchant, texts) => {
  const onPress = jest.fn();
  const { container } = renderWithApp(
    <RestaurantCard {...restaurant} {...changes} merchant={merchant} onPress={onPress} />,
  );
  const shown = [...container.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent);
  expect(shown.sort()).toEqual(['Tombul Burger', ...texts].sort());
  fireEvent.click(screen.getByText('Tombul Burger'));
  expect(onPress).toHaveBeenCalledWith(cardMerchant);
});

it('asks a guest who presses the heart to sign in', async () => {
  connectAsGuest();
  await openNavigator();
  const onPressFavorite = jest.fn();
  renderWithApp(
    <RestaurantCard {...restaurant} merchant="Delivery" onPressFavorite={onPressFavorite} />,
  );
  const hideSheet = jest.spyOn(CustomBottomSheet, 'hide');
  fireEvent.click(screen.getByLabelText('Tombul Burger, Favori Restoranlar'));
  await waitFor(() => expect(stack()).toBe('Split Signup'));
  expect(hideSheet).toHaveBeenCalled();
  expect(onPressFavorite).not.toHaveBeenCalled();
});
