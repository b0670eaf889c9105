import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { Keyboard, type KeyboardEvent } from 'react-native';

import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { goTo, screensLoaded, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { setOnline } from '#test/phone';
import { press } from '#test/press';
import { settled } from '#test/render';

const KIZILAY = { storeId: 'tombul-burger-kizilay' };
const DETAIL = 'mv/merchant/api/v1/store/store-detail';
const CATALOG = 'mv/merchant/api/v1/product/get-store-catalog';
const CLOSED = 'Bu restoran şu anda kapalı.';
const GONE = 'Restoran Hizmet Dışı';

const isDisabled = (name: string | RegExp) =>
  screen.getAllByRole('button', { name })[0]?.getAttribute('aria-disabled') === 'true';
const isVeiled = () => screen.queryByTestId('loading') !== null;
const comeOnline = async () => {
  [false, true].forEach(setOnline);
  await screensLoaded();
};
const tabs = () => screen.queryAllByRole('tab').map(({ textContent }) => textContent);
const selectedTab = () => screen.getByRole('tab', { selected: true }).textContent;
const currentParameters = () => navigationRef.getCurrentRoute()?.params;
/** As after a new address. */
const askAgain = async () => {
  await act(() => queryClient.invalidateQueries({ queryKey: ['RESTAURANT'] }));
  await settled();
};

it('shows a menu, finds dishes in it and opens them', async () => {
  await openScreen('RestaurantDetail', KIZILAY, { user: '1', basket: true });
  expect(tabs()).toEqual(['Menüler', 'Burgerler', 'Yanında', 'İçecekler']);
  await press('Yanında', 'tab');
  expect(selectedTab()).toBe('Yanında');

  await press('Restoranda Ara');
  expect(selectedTab()).toBe('Menüler');
  await userEvent.type(screen.getByPlaceholderText('Restoranda Ara'), 'SOĞAN');
  await waitFor(() => expect(tabs()).toEqual(['Yanında']));
  await press(/^Soğan Halkası/);
  expect(currentParameters()).toMatchObject({
    title: 'Soğan Halkası',
    slug: 'tombul-burger-onion-rings',
    storeId: KIZILAY.storeId,
    salesChannelId: '10',
    search: 'SOĞAN',
  });

  // The first way back ends the search.
  await act(async () => navigationRef.goBack());
  await press('Geri');
  await waitFor(() => expect(tabs()).toHaveLength(4));
});

it.each([
  ['closed', 'citirhan-kavaklidere', 'Bu restoran şu an hizmet vermemektedir.', CLOSED, false],
  ['open for later', 'donduren-kavaklidere', /ileri tarihli sipariş verebilirsin/, CLOSED, true],
  ['coming soon', 'luferi-kavaklidere', 'Bu restoran şu an hizmet vermemektedir.', null, false],
  ['out of reach', 'serbetli-bahcelievler', /bulunduğun konuma hizmet vermemektedir/, null, false],
  ['out of service', 'wokino-bahcelievler', 'Wokino Bahçelievler', GONE, true],
])('says that a restaurant is %s', async (_, storeId, notice, message, canOrder) => {
  await openScreen('RestaurantDetail', { storeId }, { user: '1' });
  expect(screen.getAllByText(notice)).not.toHaveLength(0);
  if (message) expect(await screen.findByText(message)).toBeTruthy();
  else expect([screen.queryByText(CLOSED), screen.queryByText(GONE)]).toEqual([null, null]);
  expect(isDisabled(/,\d\d TL/)).toBe(!canOrder);
});

it('speaks only while it is in front, and only when something has changed', async () => {
  const backend = await openScreen(
    'RestaurantDetail',
    { ...KIZILAY, campaignProducts: ['tombul-burger-menu'] },
    { user: '1' },
  );
  expect(stack()).toBe('RestaurantDetail RestaurantProduct');

  Object.assign(backend.world.stores.find(KIZILAY.storeId) ?? {}, { status: 3 });
  backend.faults.add({ path: CATALOG, status: 500 });
  await askAgain();
  expect(screen.queryByText(CLOSED)).toBeNull();

  await act(async () => navigationRef.goBack());
  expect(await screen.findByText(CLOSED)).toBeTruthy();
  await press('Devam Et');
  await waitFor(() => expect(screen.queryByText(CLOSED)).toBeNull());

  // A menu that is there stays, whatever becomes of the next request.
  backend.faults.add({ path: DETAIL, status: 500 });
  await askAgain();
  expect(tabs()).toHaveLength(4);
  expect(screen.queryByText(CLOSED)).toBeNull();
  expect(stack()).toBe('RestaurantDetail');
});

it('leads back where nothing is known of the restaurant, once', async () => {
  const backend = await openScreen('Settings', undefined, { user: '1' });
  await goTo('RestaurantDetailComments');
  backend.faults.add({ path: DETAIL, status: 500 });
  await goTo('RestaurantDetail', KIZILAY);
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  await waitFor(() => expect(stack()).toBe('Settings RestaurantDetailComments'));

  // Neither a refusal nor an answer that holds nothing.
  for (const text of [undefined, '{"data":null}']) {
    if (text) backend.faults.add({ path: DETAIL, text });
    await goTo('RestaurantDetail', { storeId: 'nowhere' });
    expect(await screen.findByText(GONE)).toBeTruthy();
    await press('Tamam');
    await waitFor(() => expect(stack()).toBe('Settings RestaurantDetailComments'));
  }
});

it('shows its menu before long, also while its campaigns are late', async () => {
  const { faults } = await openScreen('Settings');
  const letGo = faults.hold('mv/merchant/api/v1/customer-campaigns/filter');
  // What moves on the page would never come to an end.
  jest.useFakeTimers({ doNotFake: ['requestAnimationFrame', 'Date', 'performance'] });
  act(() => navigationRef.navigate('RestaurantDetail', KIZILAY));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(tabs()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(tabs()).toHaveLength(4);
  jest.useRealTimers();
  letGo();
  await settled();
});

it('lets the results scroll once the phone has put the keyboard away', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  await openScreen('RestaurantDetail', KIZILAY);
  const hide = () =>
    act(() => listen.mock.calls.forEach(([, listener]) => listener({} as KeyboardEvent)));
  await press('Restoranda Ara');
  expect(screen.getByPlaceholderText('Restoranda Ara')).toBeTruthy();
  hide();
  expect(screen.queryByPlaceholderText('Restoranda Ara')).toBeNull();
});

it('asks again for a menu that could not be had, beneath the page unless people press', async () => {
  const { faults } = await openScreen('RestaurantDetail', KIZILAY, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path: CATALOG, status: 500, times: 99 }),
  });
  expect(tabs()).toEqual([]);
  faults.clear();
  const letGo = faults.hold(CATALOG);
  await comeOnline();
  expect(isVeiled()).toBe(false);
  await press('Tekrar Dene');
  expect(isVeiled()).toBe(true);
  letGo();
  await waitFor(() => expect(tabs()).toHaveLength(4));
  expect(isVeiled()).toBe(false);
});

it('shows that it is asked for again where nothing is known yet', async () => {
  const { faults } = await openScreen('Settings', undefined, { user: '1' });
  faults.add({ path: DETAIL, status: 500 });
  await goTo('RestaurantDetail', KIZILAY);
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  const letGo = faults.hold(DETAIL);
  await comeOnline();
  expect(isVeiled()).toBe(true);
  letGo();
  await waitFor(() => expect(tabs()).toHaveLength(4));
});

it('begins anew with another restaurant', async () => {
  await openScreen('RestaurantDetail', KIZILAY, { user: '1' });
  await press('Restoranda Ara');
  await userEvent.type(screen.getByPlaceholderText('Restoranda Ara'), 'kola');
  await goTo('RestaurantDetail', { storeId: 'fincan-sokagi-kizilay' });
  expect(stack()).toBe('RestaurantDetail');
  await waitFor(() => expect(tabs().length).toBeGreaterThan(1));
});

it('shows the basket and its lines, and leads to it', async () => {
  const backend = await openScreen('RestaurantDetail', KIZILAY, {
    user: '1',
    basket: { products: ['tombul-burger-water'] },
  });
  expect(screen.getByText(/^Minimum Sepet Tutarı için 65,00 TL/)).toBeTruthy();
  expect(isDisabled('Sepete Git')).toBe(true);

  await press('Sepet Tutarı');
  await settled();
  expect(backend.sent.at(-1)).toMatchObject({ body: { channel: '10', isElServiceRequest: true } });
  await press(/^Su\s*15,00/);
  expect(currentParameters()).toMatchObject({ title: 'Su', slug: 'tombul-burger-water' });

  // Left with open lines, the page doesn't ask for the basket until they are opened again.
  const asked = () =>
    backend.sent.filter(({ url }) => url === 'mv/merchant/api/v1/cart/get').length;
  const before = asked();
  await act(() => queryClient.invalidateQueries({ queryKey: ['BASKET_KEY'] }));
  await settled();
  expect(asked()).toBe(before);
});

it('leads to the full basket also where no channel was chosen, and back without one', async () => {
  const backend = await openScreen('Settings', undefined, { user: '1', channel: 'Split' });
  await turn(backend, 'basket', { userId: '1' });
  await goTo('RestaurantDetail', KIZILAY);
  await press('Sepete Git');
  await settled();
  expect(screen.getByRole('button', { name: 'Devam Et' })).toBeTruthy();
  expect(currentMerchant.read()).toBe('Delivery');
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  expect([stack(), currentMerchant.read()]).toEqual(['Settings', 'Split']);
});

it('shares a link that opens the restaurant, and shows the way there', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await openScreen('RestaurantDetail', KIZILAY, { channel: 'Pickup' });
  await press('Diğer Seçenekler');
  await press('Paylaş');
  expect(recorded('phone', 'shareText')[0]?.values).toEqual([
    expect.stringMatching(
      /restaurant-detail\?storeId=tombul-burger-kizilay&merchant=Pickup&isExternalLink=true$/,
    ),
  ]);
  await press('Restoran Bilgileri');
  await press('Yol Tarifi Al');
  await waitFor(() =>
    expect(recorded('appLinks', 'open')[0]?.values).toEqual([
      expect.stringMatching(/destination=39\.\d+%?2?C?,?32\.\d+&travelmode=driving$/),
    ]),
  );
});
