import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { followLink, goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { standAt } from '#test/phone';
import { press } from '#test/press';
import { settled } from '#test/render';

it('has a take-away customer choose a restaurant', async () => {
  await openScreen(
    'CampaignDetailCheckout',
    { campaignId: '101' },
    { user: '1', channel: 'Pickup' },
  );
  await press('Kampanyayı Uygula');
  expect(stack()).toBe('CampaignDetailCheckout');
  expect(screen.getByText(/yakınındaki restoranlardan birini seçmelisin/)).toBeTruthy();
  await userEvent.click(screen.getByText('Tombul Burger Kızılay'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantDetail',
    params: { storeId: 'tombul-burger-kizilay', fromPage: 'Campaign', salesChannelId: '20' },
  });
});

it('says that the restaurants can’t be had, and leads on once they can', async () => {
  const { faults } = await openScreen('SearchRestaurant', {}, { user: '1' });
  faults.add({ path: 'mv/merchant/api/v1/stores/filter', status: 500, times: 2 });
  await goTo('CampaignDetailCheckout', { campaignId: '101' });
  await settled();
  await press('Kampanyayı Uygula');
  expect(await screen.findByText(/Beklenmeyen bir hata/)).toBeTruthy();
  await press('Kampanyayı Uygula');
  await waitFor(() => expect(stack()).toMatch(/ Restaurant/));
});

it('looks for take-away restaurants at the address of whoever keeps the position private', async () => {
  await openScreen('SearchRestaurant', {}, { user: '1' });
  standAt(undefined, 'denied');
  act(() => currentMerchant.write('Pickup'));
  await goTo('CampaignDetailCheckout', { campaignId: '103', fromPage: 'Split' });
  await press('Kampanyayı Uygula');
  await waitFor(() => expect(stack()).toBe('SearchRestaurant CampaignDetailCheckout'));
  expect(await screen.findByText('Tombul Burger Kızılay')).toBeTruthy();
});

it('reports the answer to the question for the position that came unbidden', async () => {
  fullStoryEnabled.write(true);
  await openScreen('SearchRestaurant', {}, { channel: 'Pickup', phone: [undefined, 'denied'] });
  await goTo('CampaignDetailCheckout', { campaignId: '101' });
  const answers = () =>
    recorded('sessionRecording', 'event').filter(
      ({ values: [name] }) => name === 'location_bottomsheet_view',
    ).length;
  await press('Kapat');
  await waitFor(() => expect(answers()).toBe(1));

  await press('Kampanyayı Uygula');
  await press('Kapat');
  await waitFor(() => expect(screen.queryByTestId('bottom-sheet')).toBeNull());
  expect(answers()).toBe(1);
});

/** A campaign with one product that has no options. */
async function openDumplings(basket = false) {
  const brands = [{ brandId: 'wokino', productIds: ['wokino-dumplings'] }];
  const backend = await openScreen(
    'SearchRestaurant',
    {},
    { user: '1', channel: 'Pickup', basket },
  );
  const { campaigns } = backend.world;
  campaigns.add({ ...campaigns.openTo('1')[0]!, id: '1', code: '1', brands });
  await goTo('CampaignDetailCheckout', { campaignId: '1' });
  await screen.findByText('Buharda Mantı');
  return backend;
}

it('adds a product once, to the basket of the current channel', async () => {
  const { sent } = await openDumplings();
  const plus = screen.getByRole('button', { name: /^Artır/ });
  fireEvent.click(plus);
  fireEvent.click(plus);

  expect(await screen.findByText('Ürün sepetine eklendi.')).toBeTruthy();
  const added = sent.filter(({ body }) => Object(body).cartItem);
  expect(added.map(({ body }) => Object(body).channel)).toEqual(['20']);
});

it('asks anew about another restaurant’s basket when its question went without an answer', async () => {
  await openDumplings(true);
  await press('Artır, Buharda Mantı');
  await screen.findByRole('button', { name: 'Vazgeç' });
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await goTo('HelpCenter');
  later.mockRestore();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Vazgeç' })).toBeNull());
  act(() => navigationRef.goBack());
  await press('Artır, Buharda Mantı');
  expect(await screen.findByRole('button', { name: 'Vazgeç' })).toBeTruthy();
});

it('chooses its channel for those who come without one, as from the wallet', async () => {
  await openScreen('CampaignsAndCoupons', { fromPage: 'WalletAccount' }, { channel: 'Split' });
  await userEvent.click(await screen.findByText('Gel Al, %10 Az Öde'));
  await waitFor(() => expect(currentMerchant.read()).toBe('Pickup'));
  expect(await screen.findByRole('button', { name: 'Kampanyayı Uygula' })).toBeTruthy();
  await act(async () => navigationRef.goBack());
  expect([stack(), currentMerchant.read()]).toEqual(['CampaignsAndCoupons', 'Split']);
});

it('looks at the campaign of a second link in that link’s channel', async () => {
  const { sent } = await openScreen(
    'CampaignDetailCheckout',
    { campaignId: '103' },
    { channel: 'Split' },
  );
  expect(currentMerchant.read()).toBe('Pickup');
  await followLink('campaign-detail/101/Delivery');
  await settled();
  expect(currentMerchant.read()).toBe('Delivery');
  const asked = sent.filter(({ url }) => url.includes('customer-campaigns/filter')).at(-1);
  expect(asked?.body).toMatchObject({ ids: ['101'], salesChannelId: '10' });
});
