import type { Store } from '#/features/discovery/data/store';

import type { LocationInfo } from '../data/place';
import { placeUnderPin } from './placeUnderPin';
import { adjustMarkerPosition, getIcon } from './storeMarkers';

it.each<[LocationInfo, string | undefined, string | undefined]>([
  [
    { neighbourhoodName: 'Kızılay', doorNo: '7', countyName: 'Çankaya', cityName: 'Ankara' },
    'Kızılay, 7',
    'Çankaya, Ankara',
  ],
  [{ neighbourhoodName: 'Kızılay', countyName: 'Çankaya' }, 'Kızılay, Çankaya', undefined],
  [{ countyName: 'Çankaya' }, 'Çankaya, ', undefined],
  [{ neighbourhoodName: 'Kızılay', cityName: 'Ankara' }, undefined, 'Ankara'],
])('names the place %p for a delivery and for others', (info, forDelivery, forOthers) => {
  expect(placeUnderPin(info, true)).toBe(forDelivery);
  expect(placeUnderPin(info)).toBe(forOthers);
});

it.each([
  [4, true, 'selected_futures_restaurant', 'futures_restaurants'],
  [3, true, 'selected_promotional_restaurant', 'promotional_restaurant'],
  [3, false, 'selected_restaurant', 'restaurant_closed'],
  [2, false, 'selected_restaurant', 'restaurant_is_open'],
  [5, false, 'selected_restaurant', 'map_pin'],
])('draws status %p, special: %p', (status, isSpecialToRestaurant, selected, usual) => {
  const store = { status, isSpecialToRestaurant };
  expect([getIcon(store, true), getIcon(store, false)]).toEqual([selected, usual]);
});

it('pulls apart what stands in one place next to each other, by the places as they came', () => {
  const at = (latitude: number, longitude: number) => ({ latitude, longitude }) as Store;
  const stores = [at(1, 2), at(1, 2), at(1, 2), at(3, 2), at(1, 2)];
  expect(adjustMarkerPosition(stores).map(({ longitude }) => longitude)).toEqual([
    2, 2.0003, 2.0003, 2, 2,
  ]);
});
