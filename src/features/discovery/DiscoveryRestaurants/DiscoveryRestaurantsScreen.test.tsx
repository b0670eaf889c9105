import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

const EXPLORE = 'mv/merchant/api/v1/store/explore-on-map';

beforeEach(() => {
  jest.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(390);
  jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(600);
});
afterEach(() => jest.restoreAllMocks());

/** Two quick taps in a corner: the map comes nearer there. */
function moveByHand() {
  const map = document.querySelector('.leaflet-container')!;
  act(() => {
    fireEvent(map, new MouseEvent('pointerdown'));
    fireEvent.doubleClick(map, { clientX: 0, clientY: 0 });
  });
}

it('searches where a hand has moved the map, and says once that nothing is there', async () => {
  const { world, sent } = await openScreen('DiscoveryRestaurants', {}, { user: '1' });
  const searches = () => sent.filter(({ url }) => url.startsWith(EXPLORE));
  expect(screen.getByText('Tombul Burger Kızılay')).toBeTruthy();
  expect(screen.queryByText('Bu Alanda Ara')).toBeNull();

  moveByHand();
  expect(searches()).toHaveLength(1);
  world.stores.shops.forEach((shop) => (shop.isActive = false));
  await userEvent.click(screen.getByText('Bu Alanda Ara'));
  expect(await screen.findByText('Bu alanda restoran bulunamadı')).toBeTruthy();
  expect(searches()).toHaveLength(2);
  expect(screen.queryByText('Bu Alanda Ara')).toBeNull();
  await waitFor(() => expect(screen.queryByText('Tombul Burger Kızılay')).toBeNull());
});

it.each([
  ['a failure', { status: 500 }, 'Beklenmeyen bir hata oluştu.'],
  ['an empty answer', { status: 200, body: { data: null } }, 'Bu alanda restoran bulunamadı'],
])('says of %s what it is', async (_, fault, text) => {
  await openScreen(
    'DiscoveryRestaurants',
    {},
    { user: '1', prepare: ({ faults }) => faults.add({ path: EXPLORE, times: 9, ...fault }) },
  );
  expect(await screen.findByText(text)).toBeTruthy();
});

it('shows only the brands of a campaign, and hands over the chosen restaurant', async () => {
  const onSelectRestaurant = jest.fn();
  await openScreen(
    'DiscoveryRestaurants',
    { brandIds: ['luferi'], onSelectRestaurant },
    { user: '1' },
  );
  expect(screen.queryByText('Tombul Burger Kızılay')).toBeNull();
  await userEvent.click(screen.getByText('Lüferi Kızılay'));
  expect(onSelectRestaurant).toHaveBeenCalledWith(
    expect.objectContaining({ id: 'luferi-kizilay' }),
  );
});
