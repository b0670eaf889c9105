import { act, waitFor } from '@testing-library/react';

import { basketSummaryOf } from '#/features/basket/data/basketSummary';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { currentMerchant } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';
import { salesChannels } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { Popup } from '#/ui/Popup/Popup';
import { popupIsOpen } from '#/ui/Popup/popupIsOpen';
import { connectBackend } from '#test/connect';
import { goTo, openNavigator, screensLoaded, stack } from '#test/openNavigator';

import type { LinkConditions } from './linkGuards';
import { checkAllowedLink, navigateByDeeplink } from './navigateByDeeplink';

const HERE = { latitude: 41, longitude: 29 };

const guest = { isLoggedIn: false, isLocationPermissionGranted: true, location: HERE };
const user = { ...guest, isLoggedIn: true };
const people = {
  guest,
  user,
  'user without a place': { ...user, location: undefined },
  'user without the permission': { ...user, isLocationPermissionGranted: false },
};

async function follow(deeplinkUrl: string, conditions: LinkConditions = user) {
  await act(() => navigateByDeeplink({ deeplinkUrl, ...conditions }));
  await screensLoaded();
}

beforeEach(() => connectBackend());

it.each<[string, keyof typeof people, string, string]>([
  // Closed to guests, open to users
  ['profile/Split', 'guest', 'Split', 'Split'],
  ['profile/Split', 'user', 'Split Profile', 'Split'],
  ['basket/Delivery', 'guest', 'Split', 'Split'],
  ['basket/Delivery', 'user', 'Split Basket', 'Delivery'],
  ['campaigns-cupons/true/true/Delivery', 'guest', 'Split', 'Split'],
  ['wallet-top-up', 'guest', 'Split', 'Split'],
  ['campaigns-cupons/true/Delivery', 'guest', 'Split CampaignsAndCoupons', 'Delivery'],
  // The other way round
  ['login', 'guest', 'Split Signup', 'Split'],
  // The page counts, not how the link is spelt or what somebody searches for
  ['ch%65ckout/Delivery', 'guest', 'Split', 'Split'],
  ['campaigns-cupons/%74rue/true/Delivery', 'guest', 'Split', 'Split'],
  ['home/Pick%75p', 'user without the permission', 'Split', 'Split'],
  ['home/Pick%75p', 'user', 'Split MainTab', 'Pickup'],
  ['campaign-search/login/Delivery', 'user', 'Split CampaignSearch', 'Delivery'],
  // Without a place
  ['home/Delivery', 'user without a place', 'Split', 'Split'],
  ['wallet-main-tab/wallet-home', 'user without a place', 'Split', 'Split'],
  ['order-detail/42/Delivery', 'user without a place', 'Split OrderDetail', 'Delivery'],
  // Take-away needs the permission too
  ['home/Pickup', 'user without the permission', 'Split', 'Split'],
  ['home/Delivery', 'user without the permission', 'Split MainTab', 'Delivery'],
  ['orders/Pickup', 'user without the permission', 'Split MainTab', 'Pickup'],
  ['wallet-main-tab/wallet-my-cards', 'guest', 'Split', 'Split'],
  ['wallet-main-tab/wallet-campaigns', 'guest', 'Split WalletMainTab', 'Split'],
  // Lists and channels go by letter case
  ['Basket/Delivery', 'guest', 'Split', 'Delivery'],
  // The tabs always stand in one
  ['home/pickup', 'user', 'Split MainTab', 'Delivery'],
  ['wallet-qr-order-complete/QR/45', 'user', 'Split WalletQrOrderComplete', 'Delivery'],
  // A query that nobody can read
  ['campaign-search/a/Delivery?%E0%A4%A=1', 'user', 'Split CampaignSearch', 'Delivery'],
  // No code has been sent to anybody
  ['otp', 'guest', 'Split Signup', 'Split'],
  ['otp', 'user', 'Split', 'Split'],
])('%s takes a %s to %s in %s', async (path, person, routes, merchant) => {
  for (const prefix of ['morvanta://', 'https://app.morvanta.example/']) {
    await openNavigator();
    await follow(prefix + path, people[person]);
    expect(stack()).toBe(routes);
    expect(currentMerchant.read()).toBe(merchant);
    act(() => navigationRef.resetRoot({ routes: [{ name: 'Split' }] }));
  }
});

it('asks guests to sign in before a request for money', async () => {
  await openNavigator();
  await follow('morvanta://wallet-money-demand/+90555/50', people.guest);
  await waitFor(() => expect(stack()).toBe('Split Signup'));
});

it('gives the target what the link says, and nothing of the screen in front', async () => {
  await openNavigator({
    routes: [
      { name: 'Split' },
      { name: 'RestaurantDetail', params: { storeId: '5', campaignProducts: ['9'] } },
      { name: 'Profile', params: { title: 'Hesabım', storeId: '5' } },
    ],
  });
  await follow('morvanta://restaurant-detail?brandId=12');
  expect(stack()).toBe('Split RestaurantDetail');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    params: { brandId: '12', isFromTheCartScreen: false },
    path: 'restaurant-detail?brandId=12',
  });
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('storeId');
});

it('has the orders of the channel loaded again', async () => {
  await openNavigator();
  const keys = [orderKeyFactory.getActiveOrders('1'), orderKeyFactory.getActiveOrders('0')];
  keys.forEach((key) => queryClient.setQueryData(key, []));
  await follow('morvanta://orders/Pickup');
  expect(keys.map((key) => queryClient.getQueryState(key)?.isInvalidated)).toEqual([true, false]);
});

it.each(['', undefined, 'no link at all'])('goes nowhere with %j', async (deeplinkUrl) => {
  await openNavigator({ routes: [{ name: 'Profile' }] });
  await act(() => navigateByDeeplink({ deeplinkUrl, ...user }));
  expect(stack()).toBe('Profile');
});

it('follows only finished QR orders from messages that arrive while the app is in use', () => {
  expect(checkAllowedLink('morvanta://wallet-qr-order-complete/QR/45')).toBe(true);
  expect(checkAllowedLink('morvanta://home/Delivery')).toBe(false);
  expect(checkAllowedLink('morvanta://login?x=wallet-qr-order-complete')).toBe(false);
});

it('takes down what stood open above the page that is left', async () => {
  await openNavigator({ routes: [{ name: 'Split' }] });
  const onPressPrimaryButton = () => undefined;
  act(() => Popup.show({ title: 'Emin misin?', primaryButtonText: 'Evet', onPressPrimaryButton }));
  await follow('morvanta://profile/Split');
  expect(popupIsOpen.read()).toBe(false);
});

it('opens the tabs in the channel of a delivery after a courier’s page', async () => {
  await openNavigator({ routes: [{ name: 'Split' }] });
  await follow('morvanta://courier-tracking/810001');
  expect(currentMerchant.read()).toBe('Delivery');
  act(() => currentMerchant.write('Split'));
  await goTo('MainTab', { screen: 'Orders' });
  expect(currentMerchant.read()).toBe('Delivery');
});

it('leaves a restaurant in the channel of the last link, also for who comes back to it', async () => {
  await openNavigator();
  await follow('morvanta://restaurant-detail?storeId=5');
  expect(currentMerchant.read()).toBe('Delivery');
  await follow('morvanta://restaurant-detail?storeId=5&merchant=Pickup');
  await goTo('HelpCenter');
  act(() => navigationRef.goBack());
  expect(currentMerchant.read()).toBe('Pickup');
});

it('gives the pages beneath their channels back, one after the other', async () => {
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'HelpCenter' }] });
  act(() => currentMerchant.write('Delivery'));
  const back = () => act(() => navigationRef.goBack());
  await goTo('RestaurantDetail', { storeId: '4' });
  await follow('morvanta://restaurant-detail?storeId=5&merchant=Pickup');
  await follow('morvanta://campaign-search/burger/Delivery');
  expect(currentMerchant.read()).toBe('Delivery');
  back();
  expect(currentMerchant.read()).toBe('Pickup');
  // The page that is open may take the next link, too.
  await follow('morvanta://restaurant-detail?storeId=6&merchant=Delivery');
  await follow('morvanta://restaurant-detail?storeId=7&merchant=Pickup');
  back();
  expect(currentMerchant.read()).toBe('Delivery');
});

it.each([
  ['stay in its channel with their only basket', 0, 'Pickup'],
  ['come back to the basket that they had before', 2, 'Delivery'],
])('lets people who order on a link’s page %s', async (_, before, channel) => {
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'HelpCenter' }] });
  const ids: SalesChannel[] = [
    { salesChannelId: '10', salesChannelCode: 'Delivery' },
    { salesChannelId: '20', salesChannelCode: 'Pickup' },
  ];
  act(() => void queryClient.setQueryData(salesChannels.queryKey, { data: ids }));
  const putIn = (channel: string, itemCount: number) =>
    act(() => {
      queryClient.setQueryData(basketSummaryOf({ channel }).queryKey, { data: { itemCount } });
    });
  act(() => currentMerchant.write('Delivery'));
  putIn('10', before);
  await follow('morvanta://campaign-search/burger/Pickup');
  putIn('20', 1);
  act(() => navigationRef.goBack());
  expect(currentMerchant.read()).toBe(channel);
});
