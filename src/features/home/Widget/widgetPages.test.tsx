import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

import { WidgetCodeEnum as Widget } from '../data/widgetCodes';

const COLLECT = 'mv/merchant/api/v1/gamification/upsert-user-gamification-benefit';
const GIFTS = 'mv/merchant/api/v1/gamification/get-user-gamifications';

interface Page {
  user?: string;
  codes: number[];
}

const onSplit = ({ user, codes }: Page) =>
  openScreen('Split', undefined, {
    user,
    channel: 'Split',
    prepare: ({ world }) =>
      void world.stores.widgetPages.set(user ? 'login-split' : 'non-login-split', codes),
  });
const onDelivery = ({ user, codes }: Page) =>
  openScreen(
    'MainTab',
    { screen: 'Home' },
    {
      user,
      prepare: ({ world }) =>
        void world.stores.widgetPages.set(user ? 'login-delivery' : 'non-login-delivery', codes),
    },
  );

const pressPart = async (part: HTMLElement | undefined) => {
  if (!part) throw new Error('Nothing to press');
  await userEvent.click(part);
  await settled();
};
const arrival = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, channel: currentMerchant.read(), ...params };
};

describe('what is pressed on the start page chooses the channel', () => {
  it('of a restaurant', async () => {
    await onSplit({ codes: [Widget.popularRestaurant] });
    await pressPart((await screen.findAllByRole('button', { name: /Tombul Burger Kızılay/ }))[0]);
    expect(arrival()).toMatchObject({
      name: 'RestaurantDetail',
      channel: 'Delivery',
      storeId: 'tombul-burger-kizilay',
      slug: 'get-popular',
    });
  });

  it('of a campaign, which still learns where people come from', async () => {
    await onSplit({ codes: [Widget.campaign] });
    await pressPart(screen.getByRole('button', { name: 'Burger Günleri' }));
    expect(arrival()).toMatchObject({
      name: 'CampaignDetailCheckout',
      channel: 'Delivery',
      fromPage: 'Split',
    });
  });

  it('of an order', async () => {
    await onSplit({ user: '1', codes: [Widget.lastOrder] });
    await pressPart(screen.getAllByRole('button', { name: /Tombul Burger Kızılay/ })[1]);
    expect(arrival()).toMatchObject({ name: 'OrderDetail', channel: 'Pickup' });
  });
});

it('shows an order among the last ones once it has arrived', async () => {
  const { world } = await onSplit({ user: '1', codes: [Widget.activeOrder, Widget.lastOrder] });
  const order = world.orders.find('1', '810001');
  if (order) world.orders.move(order, 7);
  await goTo('HelpCenter');
  act(() => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: /Tombul Menü, Soğan Halkası/ })).toBeTruthy();
});

it('opens a kitchen and the map with what they need', async () => {
  await onDelivery({ codes: [Widget.kitchen, Widget.restaurantDiscover] });
  await pressPart(screen.getByRole('button', { name: 'Pizza' }));
  expect(arrival()).toMatchObject({ name: 'KitchenListRestaurants', title: 'Pizza' });
  await goTo('MainTab', { screen: 'Home' });
  await pressPart(screen.getAllByRole('button', { name: 'Haritadan Restoranları Keşfet' })[0]);
  expect(arrival()).toMatchObject({ name: 'DiscoveryRestaurants', slug: 'explore-on-map' });
});

it('asks for no orders of a guest, and ends a pull all the same', async () => {
  const { sent, faults } = await onSplit({
    codes: [Widget.activeOrder, 99, Widget.lastOrder, Widget.popularRestaurant],
  });
  faults.add({ path: 'mv/merchant/api/v1/store/get-popular', status: 500 });
  sent.length = 0;
  const list = screen.getByText('Popüler Restoranlar');
  await act(async () => void fireEvent.wheel(list, { deltaY: -120 }));
  await waitFor(() => expect(sent.some(({ url }) => url.includes('get-popular'))).toBe(true));
  await waitFor(() => expect(screen.queryByTestId('refreshing')).toBeNull());
  expect(sent.filter(({ url }) => url.includes('orders'))).toEqual([]);
  expect(screen.getByText('Popüler Restoranlar')).toBeTruthy();
});

describe('a full stamp card', () => {
  const collect = () => pressPart(screen.getAllByRole('button', { name: 'Topla' }).at(-1));

  it('is traded for its gift', async () => {
    await onDelivery({ user: '1', codes: [Widget.yummyGift] });
    expect(screen.getByText('1 Hamburger')).toBeTruthy();
    await collect();
    expect(screen.getByText('Tebrikler Hamburger')).toBeTruthy();
    expect(screen.getByText('2 Hamburger')).toBeTruthy();
  });

  test.each([
    [{ loseAnswer: true }, 1, /^Tebrikler/, '2 Hamburger'],
    [{ hangUp: true }, 1, /^Hediye toplama işlemi/, '1 Hamburger'],
    [{ status: 400 }, 0, /^Hediye toplama işlemi/, '1 Hamburger'],
  ])('is asked for anew after %j: %i time', async (fault, times, text, gifts) => {
    const { sent, faults } = await onDelivery({ user: '1', codes: [Widget.yummyGift] });
    faults.add({ path: COLLECT, ...fault });
    sent.length = 0;
    await collect();
    expect(screen.getByText(text)).toBeTruthy();
    expect(sent.filter(({ url }) => url.startsWith(GIFTS))).toHaveLength(times);
    expect(screen.getByText(gifts)).toBeTruthy();
    expect(stack()).toBe('MainTab');
  });
});
