import { sentEvents } from '#test/sentEvents';

import type { Store } from './data/store';
import { restaurantSelectedEvent, restaurantViewEvent } from './events';

test('a malformed restaurant is not reported, and stops nobody', async () => {
  const malformed = { id: '1', commerceAreas: 'Burger' } as unknown as Store;
  const { analytics } = await sentEvents(() => {
    restaurantSelectedEvent('Delivery', malformed, true, 0, 'get-popular', 'Home');
    restaurantViewEvent('Delivery', [{ id: '2' } as Store, malformed]);
  });
  expect(analytics).toMatchObject([['restaurant_view', { restaurant_id: '2' }]]);
});
