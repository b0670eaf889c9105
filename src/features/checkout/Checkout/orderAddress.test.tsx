import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { UserAddress } from '#/features/address/data/userAddress';
import { currentRouteName } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import type { ConnectedBackend } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { paymentChoice } from '../data/paymentChoice';
import { chooseAtDoor } from '../rules/paymentChoice';

const fill = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  act(() => void fireEvent.change(field, { target: { value: text } }));
};

async function saveNewAddress() {
  await screen.findByDisplayValue('Karanfil Sokak');
  await fill('Adres Başlığı', 'Yuva');
  await fill('Bina No', '5/A');
  await fill('Daire No', '3');
  await press('Adresi Kaydet');
}

test('people without an address get one on their way to the order', async () => {
  paymentChoice.change((now) => chooseAtDoor(now, 'Cash'));
  const { world } = await openScreen('Checkout', {}, { user: '3', basket: true });
  await press('Adresimi Tamamla');
  await saveNewAddress();
  await screen.findByText('Yuva');
  await press('Siparişi Oluştur');
  await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
  expect(world.orders.of('3')).toMatchObject([{ address: { name: 'Yuva' } }]);
});

test('an address that is added for the order counts at once', async () => {
  await openScreen('Checkout', {}, { user: '1', basket: true });
  await press('Ev');
  await press('Yeni Adres Ekle');
  await press('Konumu Onayla');
  await saveNewAddress();
  await screen.findByRole('button', { name: 'Yuva' });
  await settled();
  expect(currentRouteName()).toBe('Checkout');
});

/** Deniz comes from the basket; one of the saved addresses is not as usual. */
async function openWith(id: string, fields: Partial<UserAddress>) {
  const prepare = ({ world }: ConnectedBackend) => {
    const address = world.addresses.find({ kind: 'user', userId: '1', deviceId: '' }, id);
    Object.assign(address ?? {}, fields);
  };
  const backend = await openScreen('Basket', {}, { user: '1', basket: true, prepare });
  await goTo('Checkout');
  return backend;
}

test.each<[string, Partial<Fault>]>([
  ['is slow', {}],
  ['gets lost at first', { loseAnswer: true }],
])(
  'no order goes to an address that was changed on another phone before people have read it, also when the answer %s',
  async (_, fault) => {
    const { faults, world } = await openScreen('Basket', {}, { user: '1', basket: true });
    const before = world.orders.of('1').length;
    const home = world.addresses.find({ kind: 'user', userId: '1', deviceId: '' }, '101');
    if (home) world.addresses.update(home, { buildingNumber: '99' });
    const letGo = faults.hold('mv/user/api/v1/user-address/get-all-user-address', fault);
    jest.useFakeTimers({ advanceTimers: true });
    await goTo('Checkout');
    if (fault.loseAnswer) letGo();
    // Nobody waits for ever for the addresses.
    await act(() => jest.advanceTimersByTimeAsync(5000));
    jest.useRealTimers();
    await screen.findByText(/Karanfil Sokak, No: 14/);
    await press('Siparişi Oluştur');
    letGo();
    await screen.findByText(/Karanfil Sokak, No: 99/);
    await settled();
    expect(world.orders.of('1')).toHaveLength(before);
    await press('Siparişi Oluştur');
    await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
    expect(world.orders.of('1')[0]).toMatchObject({ address: { buildingNumber: '99' } });
  },
);

test('an address that was deleted on another phone is told of, and people choose where the order goes', async () => {
  const { world } = await openWith('101', {});
  const before = world.orders.of('1').length;
  world.addresses.remove('1', '101');
  await press('Siparişi Oluştur');
  await screen.findByText('Adres bulunamadı!');
  await press('Ödemeye Geri Dön');
  // It is active now, but stands in the list alone: the page behind waits for a choice.
  await userEvent.click(await screen.findByText('Ofis'));
  await screen.findByRole('button', { name: 'Ofis' });
  await press('Siparişi Oluştur');
  await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
  expect(world.orders.of('1')).toHaveLength(before + 1);
  expect(world.orders.of('1')[0]).toMatchObject({ address: { name: 'Ofis' } });
});

test('an address without the restaurant costs the basket, after a question', async () => {
  // Nobody has to verify it for an order that can't be any more.
  await openWith('102', { latitude: 40.99, longitude: 29.03, forceAddressUpdate: true });
  await press('Ev');
  await userEvent.click(await screen.findByText('Ofis'));
  await press('Onayla');
  await waitFor(() => expect(currentRouteName()).toBe('Split'));
  await settled();
  expect(screen.queryByText('Adresini Doğrula')).toBeNull();
});

test('a basket that is given up for an address does not pass for an order without an answer', async () => {
  const { world, faults } = await openWith('102', { latitude: 40.99, longitude: 29.03 });
  const before = world.orders.of('1').length;
  faults.add({ path: 'mv/merchant', hangUp: true, times: 2 });
  await press('Siparişi Oluştur');
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await settled();
  await press('Ev');
  await userEvent.click(await screen.findByText('Ofis'));
  await press('Onayla');
  await waitFor(() => expect(currentRouteName()).not.toBe('Checkout'));
  expect([currentRouteName(), world.orders.of('1').length]).toEqual(['Split', before]);
});

test.each([
  ['verified', { forceAddressUpdate: true }, 'Adresini Doğrula', 0],
  ['completed', { isValidAddress: false }, 'Adresini Tamamla', 1],
])('an address that has to be %s first gets no order', async (_, fields, title, pencils) => {
  const { world } = await openWith('101', fields);
  const before = world.orders.of('1').length;
  await screen.findByText(title);
  await press('Vazgeç');
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  // The pencil stands at what the address itself lacks.
  expect(screen.queryAllByLabelText('Adres Düzenle')).toHaveLength(pencils);
  await press(/^(Siparişi Oluştur|Adresimi Tamamla)$/);
  await screen.findByText(title);
  expect(world.orders.of('1')).toHaveLength(before);
});
