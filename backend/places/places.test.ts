import { moved } from './distance';
import {
  citiesOf,
  countiesOf,
  distanceToStreet,
  neighbourhoodsOf,
  placeAt,
  searchPlaces,
} from './places';

it('names every place of the lists as the reverse geocode does', () => {
  for (const city of citiesOf()) {
    expect(placeAt(city)?.cityId).toBe(city.uavt);
    for (const county of countiesOf(city.uavt)) {
      expect(placeAt(county)?.cityId).toBe(city.uavt);
      for (const neighbourhood of neighbourhoodsOf(county.uavt)) {
        expect(placeAt(neighbourhood)).toMatchObject({
          countyId: county.uavt,
          neighbourhoodId: neighbourhood.externalNeighbourhoodId,
          neighbourhoodName: neighbourhood.name,
        });
      }
    }
  }
});

it('knows a place again when the phone has hardly moved, and nothing outside the service area', () => {
  const kizilay = { latitude: 39.9208, longitude: 32.8541 };
  expect(placeAt(moved(kizilay, 15, -20))?.fc).toBe(placeAt(kizilay)?.fc);
  expect(placeAt(moved(kizilay, 220, 160))?.fc).not.toBe(placeAt(kizilay)?.fc);
  expect(placeAt(moved(kizilay, -9000, 0))).toBeUndefined();
});

it.each([
  ['300. Sokak', 300],
  [' 301. Sokak', 301],
  ['karanfil sokak', 0],
  ['Bir Sokak', 0],
  ['Konur Sokak', 272],
])('measures how far %p is from the pin', (street, distance) => {
  expect(distanceToStreet(street, { latitude: 39.9208, longitude: 32.8541 })).toBe(distance);
});

it('finds places by the beginnings of their words, without Turkish marks', () => {
  expect(searchPlaces('istanbul BAGDAT')).toMatchObject([{ neighbourhood: 'Caddebostan' }]);
  expect(searchPlaces('  ')).toEqual([]);
});
