import { act } from '@testing-library/react';

import { feed } from '#/platform/feed';
import { navigationRef } from '#/services/navigation/navigationRef';

import { connectAsUser } from '../../../test/connect';
import { openNavigator, screensLoaded, stack } from '../../../test/openNavigator';
import { renderHookWithApp } from '../../../test/render';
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

  act(() => navigationRef.resetRoot({ routes: [{ name: 'Split' }] }));
  await start();
  expect(stack()).toBe('Split');
});
