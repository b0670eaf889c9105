import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { mustVerifyAddress, showAddressChooser } from './AddressChooser/showAddressChooser';
import { fetchSavedAddresses, readMyAddresses } from './data/myAddresses';

const CONTROL = 'mv/merchant/api/v1/cart/address-control';
const DELIVERY = '10';
const FAILED = 'Beklenmeyen bir hata oluştu.';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

const choose = async (name: string) => await press(RegExp(name), 'radio');
const chosen = () => screen.getByRole('radio', { checked: true }).textContent;
const openChooser = async (props = {}) => {
  act(() => showAddressChooser(props));
  await screen.findByText('Yeni Adres Ekle');
};

describe('the list of addresses', () => {
  it.each([
    [1, FAILED, /^Ev/],
    [18, FAILED, /^Ev/],
    [99, FAILED, /^Ev/],
    [8, FAILED, /^Ofis/],
    [10, undefined, /^Ofis/],
    [0, undefined, /^Ofis/],
  ])('after the result %i says %s, and delivers to %s', async (infoCode, toast, name) => {
    const backend = await openScreen('MyAddresses', {}, { user: '1' });
    await turn(backend, 'cart-result', { infoCode });
    await choose('Ofis');
    if (toast) expect(await screen.findByText(toast)).toBeTruthy();
    await waitFor(() => expect(chosen()).toMatch(name));
    if (!toast) expect(screen.queryByText(FAILED)).toBeNull();
  });

  it('says so when an address cannot be chosen, and can be asked again', async () => {
    const backend = await openScreen('MyAddresses', {}, { user: '1', basket: true });
    backend.faults.add({ path: CONTROL, status: 500, times: 2 });
    await choose('Ofis');
    expect(await screen.findByText(FAILED)).toBeTruthy();
    expect(chosen()).toMatch(/^Ev/);

    await choose('Ofis');
    await waitFor(() => expect(chosen()).toMatch(/^Ofis/));
  });

  it('chooses nothing in place of an address that was deleted on another phone', async () => {
    const { world } = await openScreen('MyAddresses', {}, { user: '1' });
    await choose('Ofis');
    await waitFor(() => expect(chosen()).toMatch(/^Ofis/));
    world.addresses.remove('1', '102');
    await act(() => fetchSavedAddresses());
    await waitFor(() => expect(screen.queryByRole('radio', { checked: true })).toBeNull());
    await choose('Ev');
    await waitFor(() => expect(chosen()).toMatch(/^Ev/));
  });

  it('goes by the last choice, however slow the first one is', async () => {
    const backend = await openScreen('MyAddresses', {}, { user: '1', basket: true });
    const letGo = backend.faults.hold(CONTROL);
    await choose('Ofis');
    await choose('Ev');
    letGo();
    await settled();
    expect(chosen()).toMatch(/^Ev/);
    expect(backend.world.addresses.activeAddressOf(session)?.name).toBe('Ev');
  });

  it.each([
    ['the check', CONTROL],
    ['the choice', 'mv/user/api/v1/user-address/set-user-active-address'],
  ])(
    'ends a change that has cost the basket, though the answer to %s got lost',
    async (_, path) => {
      const backend = await openScreen(
        'MyAddresses',
        { isCheckoutScreen: true },
        { user: '1', basket: true },
      );
      await choose('Anneannem');
      await screen.findByRole('button', { name: 'Onayla' });
      backend.faults.add({ path, loseAnswer: true });
      await press('Onayla');
      await waitFor(() => expect(stack()).toBe('Split'));
      expect(readMyAddresses().find(({ selected }) => selected)).toMatchObject({
        name: 'Anneannem',
      });
      expect(screen.queryByText(FAILED)).toBeNull();
    },
  );

  it('stays in the list of the checkout when the basket could not be given up', async () => {
    const backend = await openScreen(
      'MyAddresses',
      { isCheckoutScreen: true },
      { user: '1', basket: true },
    );
    await choose('Anneannem');
    await screen.findByRole('button', { name: 'Onayla' });
    backend.faults.add({ path: CONTROL, status: 500, times: 2 });
    await press('Onayla');
    expect(await screen.findByText(FAILED)).toBeTruthy();
    expect(stack()).toBe('MyAddresses');
  });

  it('leaves people where a link has led them while their basket is given up', async () => {
    const { faults } = await openScreen(
      'MyAddresses',
      { isCheckoutScreen: true },
      { user: '1', basket: true },
    );
    await choose('Anneannem');
    await screen.findByText('Sepetinde Ürünler Var');
    const letGo = faults.hold(CONTROL);
    await press('Onayla');
    await goTo('HelpCenter');
    letGo();
    await waitFor(() => expect(stack()).toBe('HelpCenter'));
  });

  it('keeps the basket that cannot come along until its owner gives it up', async () => {
    const { world } = await openScreen('MyAddresses', {}, { user: '1', basket: true });
    const baskets = () => world.carts.find(session, DELIVERY);
    await choose('Anneannem');
    await press('Vazgeç');
    expect(chosen()).toMatch(/^Ev/);
    expect(baskets()).toBeDefined();

    await choose('Anneannem');
    await press('Onayla');
    await waitFor(() => expect(chosen()).toMatch(/^Anneannem/));
    expect(baskets()).toBeUndefined();
  });

  it('shows what a link asks for, also when it is open', async () => {
    await openScreen('MyAddresses', { isComeOut: 'true' }, { user: '1' });
    const names = () => screen.getAllByRole('radio').map(({ textContent }) => textContent);
    expect(names()).toEqual([expect.stringMatching(/^Parktaki bank/)]);
    await press('Kormila', 'tab');
    expect(names()).toHaveLength(3);
    await goTo('MyAddresses', { isComeOut: 'true' });
    expect(names()).toHaveLength(1);
    expect(screen.getByRole('tab', { name: 'Kormila' })).toBeTruthy();
  });
});

it('can be asked for again when it could not be loaded', async () => {
  const path = 'mv/user/api/v1/user-address/get-all-user-address';
  const prepare = ({ faults }: ConnectedBackend) => faults.add({ path, status: 500, times: 2 });
  await openScreen('MyAddresses', {}, { user: '1', prepare });
  await press('Tekrar Dene');
  expect(await screen.findByText('Ofis')).toBeTruthy();
});

describe('the sheet', () => {
  it('offers another try, and no new address, while the list cannot be read', async () => {
    const path = 'mv/user/api/v1/user-address/get-all-user-address';
    const { faults } = await openScreen('Settings', undefined, {
      user: '1',
      prepare: ({ faults }) => faults.add({ path, status: 500, times: 99 }),
    });
    act(() => showAddressChooser());
    const retry = await screen.findByRole('button', { name: 'Tekrar Dene' });
    expect(screen.queryByText('Yeni Adres Ekle')).toBeNull();
    faults.clear();
    act(() => void fireEvent.click(retry));
    await screen.findByText('Yeni Adres Ekle');
    expect(await screen.findByText('Ofis')).toBeTruthy();
  });

  it('shows the place where the phone is while orders go there, basket or not, but not in checkout', async () => {
    await openScreen('MyAddresses', {}, { user: '3', basket: true });
    await openChooser();
    expect(await screen.findByText('Mevcut Konum')).toBeTruthy();
    await openChooser({ isCheckoutScreen: true });
    await waitFor(() => expect(screen.queryByText('Mevcut Konum')).toBeNull());
  });

  it('leaves the product open that wanted an address', async () => {
    await openScreen('Split', {}, { user: '1' });
    await goTo('RestaurantProduct', {
      slug: 'tombul-burger-menu',
      storeId: 'tombul-burger-kizilay',
      salesChannelId: DELIVERY,
    });
    await openChooser({ isProductScreen: true });
    await choose('Ofis');
    await settled();
    expect(stack()).toBe('Split RestaurantProduct');
  });

  it('asks once to verify the address, and leads to its pin', async () => {
    await openScreen('Split', {}, { user: '1' });
    expect(mustVerifyAddress()).toBe(false);
    await openChooser();
    await choose('Anneannem');
    await waitFor(() => expect(mustVerifyAddress()).toBe(true));
    await press('Seçili Adresi Doğrula');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'SelectAddressFromMap',
      params: { addressId: '104', latitude: expect.any(Number) },
    });
    await waitFor(() => expect(screen.queryByText('Yeni Adres Ekle')).toBeNull());
    expect(mustVerifyAddress()).toBe(false);
  });
});
