import { act, fireEvent } from '@testing-library/react';

import { feed } from '#/platform/feed';
import type { EngagementSettings } from '#/platform/engagement.types';
import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';

import { connectAsUser } from '../../../test/connect';
import { openNavigator, screensLoaded, stack } from '../../../test/openNavigator';
import { renderHookWithApp, renderWithApp } from '../../../test/render';
import { useLinks } from './useLinks';

it('follows what launched the app once, and not again after a sign-out', async () => {
  connectAsUser();
  feed('launchMessageLink', 'morvanta://campaign-detail/7/Delivery');
  await openNavigator();
  const start = async () => {
    const { result, unmount } = renderHookWithApp(useLinks);
    act(() => result.current());
    await screensLoaded();
    unmount();
  };

  await start();
  expect(stack()).toBe('Split CampaignDetailCheckout');
  expect(recorded('engagement', 'start')).toEqual([]);

  act(() => navigationRef.resetRoot({ routes: [{ name: 'Split' }] }));
  await start();
  expect(stack()).toBe('Split');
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
