import { courierRegion } from './courierMap';

const home = { latitude: 39.9, longitude: 32.85 };
const address = { deliveryLatitude: home.latitude, deliveryLongitude: home.longitude };
const courierAt = (carrierLatitude: number) => ({ carrierLatitude, carrierLongitude: 32.85 });

it.each([
  ['2 km away', { ...courierAt(39.918), ...address }, 39.909, 0.1],
  ['at the door', { ...courierAt(39.9), ...address }, 39.9, 0.05],
  ['that nobody has seen', address, 39.9, 0.05],
])('shows a courier %s', (_, info, latitude, latitudeDelta) => {
  const region = courierRegion(info, home);
  expect(region?.latitude).toBeCloseTo(latitude, 5);
  expect(region?.latitudeDelta).toBeCloseTo(latitudeDelta, 3);
  expect(region).toMatchObject({ longitude: 32.85, longitudeDelta: 0.001 });
});
