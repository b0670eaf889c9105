import { directionsLink } from '#/features/restaurant/RestaurantDetail/directionsLink';

it.each([
  [
    'the place of a restaurant',
    { latitude: 39.9, longitude: 32.8 },
    'maps://?q=Pide&sll=39.9,32.8',
  ],
  ['its name, where the place is missing', {}, 'maps://?q=Pide'],
])('asks the map of an iPhone for %s', (_title, place, link) => {
  expect(directionsLink({ id: '7', name: 'Pide', ...place })).toBe(link);
});
