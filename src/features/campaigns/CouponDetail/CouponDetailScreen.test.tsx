import { act, waitFor } from '@testing-library/react';

import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

it('takes those without a channel to where the coupon counts, and back', async () => {
  const { world } = await openScreen('SearchRestaurant', {}, { user: '1' });
  world.coupons.give('1', 'KAHVEGEL');
  world.stores.shops.forEach((shop) => {
    shop.isActive = shop.id === 'fincan-sokagi-kavaklidere';
  });
  act(() => currentMerchant.write('Split'));
  await goTo('CouponDetail', { couponId: '306', fromPage: 'Split' });
  await press('Kuponu Uygula');

  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('RestaurantDetail'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    storeId: 'fincan-sokagi-kavaklidere',
    salesChannelId: '20',
  });
  expect(currentMerchant.read()).toBe('Pickup');
  act(() => navigationRef.goBack());
  expect(currentMerchant.read()).toBe('Split');
});
