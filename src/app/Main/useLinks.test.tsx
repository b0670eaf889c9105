import { act, fireEvent } from '@testing-library/react';

import { locationPermission } from '#/features/address/data/locationPermission';
import { locationKeyFactory } from '#/features/address/data/locationKeyFactory';
import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { feed } from '#/platform/feed';
import type { EngagementSettings } from '#/platform/engagement.types';
import { recorded } from '#/platform/recorder';
import { followLink } from '#/services/navigation/followLink';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { connectAsUser } from '#test/connect';
import { goTo, openNavigator, screensLoaded, stack } from '#test/openNavigator';
import { renderHookWithApp, renderWithApp, settled } from '#test/render';

import { useLinks } from './useLinks';

it('follows what launched the app once, and not again after a sign-out', async () => {
  const { sent } = connectAsUser();
  const link = 'morvanta://email-verification?verifiedKey=first';
  feed('launchMessageLink', link);
  await openNavigator({ isLoggedIn: true });
  const start = async () => {
    const { result, unmount } = renderHookWithApp(useLinks);
    act(() => result.current());
    await settled();
    unmount();
  };
  const confirmations = () => sent.filter(({ url }) => url.includes('confirm-email'));

  // As iPhones tell of it a second time
  followLink(link);
  await start();
  expect(confirmations()).toHaveLength(1);
  expect(recorded('engagement', 'start')).toEqual([]);

  await start();
  expect(confirmations()).toHaveLength(1);
});

it('judges a link of the engagement service by who uses the app when it arrives', async () => {
  connectAsUser();
  await openNavigator();
  const Links = () => <button onClick={useLinks()}>start</button>;
  const App = ({ isLoggedIn }: { isLoggedIn: boolean }) => (
    <AuthContext value={{ ...useAuthContext(), isLoggedIn }}>
      <Links />
    </AuthContext>
  );
  const { getByText, rerender } = renderWithApp(<App isLoggedIn={false} />);
  fireEvent.click(getByText('start'));
  await screensLoaded();
  const [settings] = recorded('engagement', 'start')[0]?.values as [EngagementSettings];
  const open = async (link: string) => {
    act(() => settings.onCallback(0, { data: { insidermorvanta: link } }));
    await screensLoaded();
  };

  await open('morvanta://settings/Delivery');
  expect(stack()).toBe('Split');
  rerender(<App isLoggedIn />);
  await open('morvanta://settings/Delivery');
  expect(stack()).toBe('Split Settings');
});

it('opens a restaurant once the place is known, if people are still there', async () => {
  const position = { latitude: 39.9, longitude: 32.8 };
  connectAsUser();
  await openNavigator();
  renderHookWithApp(useLinks);
  const follow = async (link: string) => {
    act(() => followLink(link));
    await screensLoaded();
  };
  const findPlace = () =>
    act(async () => {
      queryClient.setQueryData(locationKeyFactory.getDeviceAddress, {
        data: { location: position },
      });
    });

  await follow('morvanta://restaurant-detail?storeId=7&merchant=Delivery');
  expect(stack()).toBe('Split');
  await findPlace();
  await screensLoaded();
  expect(stack()).toBe('Split RestaurantDetail');

  act(() => navigationRef.resetRoot({ routes: [{ name: 'Split' }] }));
  await follow('morvanta://home/Pickup');
  expect(stack()).toBe('Split');
  await goTo('Signup');
  await act(async () => writePickupAddress({ location: position }));
  await screensLoaded();
  expect(stack()).toBe('Split Signup');
});

it('asks of a take-away link only where the order is collected, and follows the last of two', async () => {
  connectAsUser();
  await openNavigator();
  renderHookWithApp(useLinks);
  act(() => locationPermission.write(true));
  act(() => followLink('morvanta://restaurants/popular/Pickup'));
  act(() => followLink('morvanta://home/Pickup'));
  await screensLoaded();
  expect(stack()).toBe('Split');
  await act(async () => writePickupAddress({ location: { latitude: 39.9, longitude: 32.8 } }));
  await screensLoaded();
  expect(stack()).toBe('Split MainTab');
});

it('keeps a link that comes before there are pages', async () => {
  connectAsUser();
  // As behind the splash of a sign-out
  followLink('morvanta://campaign-detail/7/Delivery');
  const { result } = renderHookWithApp(useLinks);
  await openNavigator();
  expect(stack()).toBe('Split');
  act(() => result.current());
  await screensLoaded();
  expect(stack()).toBe('Split CampaignDetailCheckout');
});
