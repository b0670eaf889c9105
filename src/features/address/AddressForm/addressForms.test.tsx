import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { readMyAddresses, selectAddress } from '../data/myAddresses';
import { goTo, screensLoaded, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { KIZILAY } from '#test/places';
import { press } from '#test/press';

const SAVED = 'mv/user/api/v1/user-address';
const PLACES = 'mv/user/api/v1/device-address';
const DELIVERY = '10';
const who = (userId: string) => ({ kind: 'user', userId, deviceId: '' }) as const;

const fill = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  act(() => void fireEvent.change(field, { target: { value: text } }));
};
const pick = async (list: string, row?: string) => {
  await press(RegExp(`^${list}(,|$)`));
  if (row) await userEvent.click(await screen.findByText(row));
  await press('Seç');
  await waitFor(() => expect(screen.queryByText('Seç')).toBeNull());
};
const fillIn = async () => {
  await fill('Adres Başlığı', 'Yuva');
  await fill('Bina No', '5/A');
  await fill('Daire No', '3');
};

describe('a new address', () => {
  const open = async (user = '3') => {
    const backend = await openScreen('Split', {}, { user });
    await goTo('CreateAddress', { ...KIZILAY, fromScreen: 'Split' });
    await screen.findByDisplayValue('Karanfil Sokak');
    return backend;
  };

  it.each([
    ['all goes well', `${SAVED}/none`, {}],
    ['the answer gets lost', `${SAVED}/add-user-address`, { loseAnswer: true }],
    ['the distance to its pin gets lost', `${SAVED}/distance-calculation`, { loseAnswer: true }],
    ['nobody knows whether the phone is near', `${SAVED}/is-user-near-address`, { status: 500 }],
  ])('is saved once when %s', async (_, path, fault) => {
    const { world, faults } = await open();
    faults.add({ path, ...fault });
    await fillIn();
    const save = screen.getByRole('button', { name: 'Adresi Kaydet' });
    act(() => [1, 2].forEach(() => fireEvent.click(save)));
    await screen.findByText('Adresin başarıyla kaydedildi.');
    expect(stack()).toBe('Split');
    expect(world.addresses.listOf(who('3'))).toMatchObject([
      { name: 'Yuva', telephone: '+905557778899', selected: true },
    ]);
  });

  it('is saved once, though neither the answer nor the list came back at first', async () => {
    const { world, faults } = await open();
    faults.add({ path: `${SAVED}/add-user-address`, loseAnswer: true });
    faults.add({ path: `${SAVED}/get-all-user-address`, hangUp: true });
    await fillIn();
    await press('Adresi Kaydet');
    await screen.findByText('Beklenmeyen bir hata oluştu.');
    await press('Adresi Kaydet');
    await screen.findByText('Adresin başarıyla kaydedildi.');
    expect(world.addresses.listOf(who('3'))).toHaveLength(1);
  });

  it('is listed at once, while the back end still thinks about whether the phone is near', async () => {
    const { faults } = await open();
    const letGo = faults.hold(`${SAVED}/is-user-near-address`);
    await fillIn();
    await press('Adresi Kaydet');
    await waitFor(() => expect(stack()).toBe('Split'));
    expect(readMyAddresses()).toContainEqual(expect.objectContaining({ name: 'Yuva' }));
    letGo();
  });

  it('goes with the number’s own country', async () => {
    const { world } = await open('4');
    await fillIn();
    await press('Adresi Kaydet');
    await screen.findByText('Adresin başarıyla kaydedildi.');
    expect(world.addresses.listOf(who('4')).at(-1)?.telephone).toBe('+4915123456789');
  });

  it('is asked about when it lies more than 300 metres from its pin', async () => {
    const { world } = await open();
    await fillIn();
    await fill('Cadde/Sokak', '301. Sokak');
    await press('Adresi Kaydet');
    await screen.findByText(/^Seçtiğin konumla girilen adres bilgileri 301 metre/);
    await press('Düzenle');
    expect(world.addresses.listOf(who('3'))).toEqual([]);

    await fill('Cadde/Sokak', '300. Sokak');
    await press('Adresi Kaydet');
    await screen.findByText('Adresin başarıyla kaydedildi.');
  });

  it('is neither saved nor asked about once its form has been left', async () => {
    const { world, faults } = await open();
    const letGo = faults.hold(`${SAVED}/distance-calculation`);
    await fillIn();
    await press('Adresi Kaydet');
    act(() => navigationRef.goBack());
    letGo();
    await screensLoaded();
    expect(stack()).toBe('Split');
    expect(world.addresses.listOf(who('3'))).toEqual([]);
  });

  it('lies in the county of its pin', async () => {
    const { world } = await open();
    await fillIn();
    await pick('İl', 'İstanbul');
    await press('Adresi Kaydet');
    await pick('İlçe', 'Kadıköy');
    await pick('Mahalle', 'Caferağa');
    await press('Adresi Kaydet');
    await screen.findByText('Adres Kaydedilemedi');
    expect(world.addresses.listOf(who('3'))).toEqual([]);
  });

  it('may have its place chosen anew from lists that write their codes as texts', async () => {
    const { world, faults } = await openScreen('Split', {}, { user: '3' });
    const list = (path: string, place: object) =>
      faults.add({ path: `${PLACES}/${path}`, status: 200, body: { data: [{ id: 1, ...place }] } });
    list('cities', { uavt: '6', name: 'Ankara' });
    list('counties', { uavt: '1231', name: 'Çankaya' });
    list('neighbourhoods', { externalNeighbourhoodId: '7', name: 'Kızılay' });
    await goTo('CreateAddress', { ...KIZILAY, fromScreen: 'Split' });
    await fillIn();
    for (const field of ['İl', 'İlçe', 'Mahalle']) await pick(field);
    await press('Adresi Kaydet');
    await screen.findByText('Adresin başarıyla kaydedildi.');
    expect(world.addresses.listOf(who('3'))).toMatchObject([
      { cityId: 6, districtId: 1231, neighbourhoodId: 7 },
    ]);
  });

  it('outside needs no door, but a description that can be printed', async () => {
    const { world } = await open();
    await fill('Adres Başlığı', 'Park');
    await press('Sefrano', 'tab');
    await fill('Adres Tarifi', 'Bank #5');
    await press('Adresi Kaydet');
    await screen.findByText('Özel karakter girmemelisin.');
    await fill('Adres Tarifi', 'Havuzun yanı');
    await press('Adresi Kaydet');
    await waitFor(() =>
      expect(world.addresses.listOf(who('3'))).toMatchObject([{ isComeOut: true }]),
    );
  });
});

describe('a saved address', () => {
  const edit = async (addressId: string, basket = false) => {
    const backend = await openScreen('MyAddresses', {}, { user: '1', basket });
    await goTo('EditAddress', { addressId });
    return backend;
  };

  it('keeps its number however often it is saved', async () => {
    const { world } = await edit('102');
    const number = world.addresses.find(who('1'), '102')?.telephone;
    for (const name of ['Büro', 'İş']) {
      await fill('Adres Başlığı', name);
      await press('Adresi Güncelle');
      await waitFor(() => expect(stack()).toBe('MyAddresses'));
      expect(world.addresses.find(who('1'), '102')).toMatchObject({ name, telephone: number });
      await goTo('EditAddress', { addressId: '102' });
    }
  });

  it('keeps what was changed on another phone, and shows it', async () => {
    const { world } = await openScreen('MyAddresses', {}, { user: '1' });
    const saved = world.addresses.find(who('1'), '101')!;
    world.addresses.update(saved, { buildingNumber: '99' });
    await goTo('EditAddress', { addressId: '101' });
    await screen.findByDisplayValue('99');

    world.addresses.update(saved, { flatNumber: '20' });
    await fill('Adres Başlığı', 'Yuva');
    await press('Adresi Güncelle');
    await waitFor(() => expect(stack()).toBe('MyAddresses'));
    expect(saved).toMatchObject({ name: 'Yuva', buildingNumber: '99', flatNumber: '20' });
  });

  it('keeps what was changed on another phone also when its form could not read it', async () => {
    const { faults, world } = await openScreen('MyAddresses', {}, { user: '1' });
    const saved = world.addresses.find(who('1'), '101')!;
    world.addresses.update(saved, { buildingNumber: '99' });
    faults.add({ path: `${SAVED}/get-all-user-address`, loseAnswer: true });
    await goTo('EditAddress', { addressId: '101' });
    await screen.findByDisplayValue('14');
    await fill('Adres Başlığı', 'Yuva');
    await press('Adresi Güncelle');
    await waitFor(() => expect(stack()).toBe('MyAddresses'));
    expect(saved).toMatchObject({ name: 'Yuva', buildingNumber: '99' });
  });

  it('that is gone says so', async () => {
    const { world } = await openScreen('MyAddresses', {}, { user: '1' });
    world.addresses.remove('1', '102');
    await goTo('EditAddress', { addressId: '102' });
    await screen.findByText('Adres bulunamadı!');
  });

  it('is sent without the app’s own marks, and reported with what was changed alone', async () => {
    const { sent } = await edit('101');
    fullStoryEnabled.write(true);
    await fill('Adres Başlığı', 'Yuva');
    await press('Adresi Güncelle');
    await waitFor(() => expect(stack()).toBe('MyAddresses'));
    const { body } = sent.findLast(({ method }) => method === 'PUT') ?? {};
    expect(body).toMatchObject({ id: '101', name: 'Yuva', selected: true });
    expect(body).not.toHaveProperty('isStandIn');
    const [, event] =
      recorded('sessionRecording', 'event')
        .map(({ values }) => values)
        .findLast(([name]) => name === 'address_updated') ?? [];
    expect(event).toMatchObject({ updated_section: ['name'] });
  });

  it.each([
    ['saved', ['Adresi Güncelle'], `${SAVED}/update-user-address`, /başarıyla değiştirildi/],
    ['deleted', ['Sil', 'Sil'], `${SAVED}/102`, /başarıyla silindi/],
  ])('says whether it was %s, also when the answer got lost', async (_, buttons, path, done) => {
    const { faults } = await edit('102');
    faults.add({ path, status: 400 });
    for (const button of buttons) await press(button);
    await screen.findByText('Beklenmeyen bir hata oluştu.');
    expect(stack()).toBe('MyAddresses EditAddress');

    await waitFor(() => expect(screen.queryByText('Adres Sil')).toBeNull());
    faults.add({ path, loseAnswer: true });
    for (const button of buttons) await press(button);
    await screen.findByText(done);
    expect(stack()).toBe('MyAddresses');
  });

  it('is verified at its pin, and both pages close', async () => {
    const { world } = await openScreen('MyAddresses', {}, { user: '1' });
    await press('Düzenle: Anneannem');
    await screen.findByText('Caferağa, 1');
    await press('Konumu Onayla');
    await press('Adresi Güncelle');
    await waitFor(() => expect(stack()).toBe('MyAddresses'));
    expect(world.addresses.find(who('1'), '104')?.forceAddressUpdate).toBe(false);
  });

  it('takes the basket of checkout along only where the restaurant delivers', async () => {
    await openScreen('Basket', {}, { user: '1', basket: true });
    await goTo('EditAddress', { addressId: '104', fromPage: 'Checkout' });
    await press('Adresi Güncelle');
    await screen.findByText('Restoran Hizmet Dışı');
    expect(stack()).toBe('Basket');
    await press('Onayla');
    await waitFor(() => expect(stack()).toBe('Split'));
  });

  it.each([
    ['', {}],
    [', also when the answer got lost', { loseAnswer: true }],
  ])('gives way to another, and the basket stays where it can%s', async (_, fault) => {
    const { faults, world, sent } = await edit('101', true);
    act(() => selectAddress({ id: '101' }));
    faults.add({ path: `${SAVED}/101`, ...fault });
    await press('Sil');
    await press('Sil');
    await screen.findByText('Adres başarıyla silindi.');
    expect(stack()).toBe('MyAddresses');
    expect(screen.getByRole('radio', { checked: true }).textContent).toMatch(/^Ofis/);
    await waitFor(() => {
      const sinceThen = sent.slice(sent.findIndex(({ method }) => method === 'DELETE'));
      expect(sinceThen.map(({ url }) => url)).toContain('mv/merchant/api/v1/cart/get');
    });
    expect(world.carts.find(who('1'), DELIVERY)).toBeDefined();
  });
});
