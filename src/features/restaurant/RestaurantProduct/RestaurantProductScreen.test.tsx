import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import type { Fault } from '#backend/core/faults';
import type { Shop } from '#backend/stores/shops';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const DELIVERY = '10';
const PICKUP = '20';
const KIZILAY = { storeId: 'tombul-burger-kizilay', salesChannelId: DELIVERY };
const PRODUCT = 'mv/merchant/api/v1/product/get-product-detail';
const ITEM = 'mv/merchant/api/v1/cart/cart-item';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

const tick = async (name: string) => await press(RegExp(`^${name}`), 'checkbox');
const pick = async (group: string, row: string) => {
  await press(RegExp(`^${group}(,|$)`));
  await userEvent.click(await screen.findByText(RegExp(`^${row}`)));
  await press('Seç');
  await waitFor(() => expect(screen.queryByText('Seç')).toBeNull());
};
const lines = ({ world }: ConnectedBackend) => world.carts.find(session, DELIVERY)?.lines ?? [];

async function openProduct(dish: string, basket?: string) {
  const backend = await openScreen('MainTab', undefined, {
    user: '1',
    basket: basket ? { products: [basket] } : false,
  });
  const basketItemId = lines(backend)[0]?.itemId;
  await goTo('RestaurantProduct', { ...KIZILAY, slug: `tombul-burger-${dish}`, basketItemId });
  await settled();
  return backend;
}

const choices = (backend: ConnectedBackend) =>
  lines(backend)[0]?.itemOptions.flatMap(({ choiceItemName, isSelected, subItemOptions = [] }) =>
    [{ choiceItemName, isSelected }, ...subItemOptions]
      .filter((option) => option.isSelected)
      .map((option) => option.choiceItemName),
  );

it('puts a product together with what belongs to it, at its price', async () => {
  const backend = await openProduct('menu');
  await pick('Yan Ürün', 'Soslu Patates');
  await pick('Patatesin Sosu', 'Trüflü Mayonez');
  await press('Çıkarılacak Malzemeler');
  await tick('Turşu');
  await press('Artır');
  // (295 + 20 + 15) × 2
  await press(/^Sepete Ekle +660,00 TL$/);
  await waitFor(() => expect(stack()).toBe('MainTab'));
  expect(lines(backend)).toMatchObject([{ quantity: 2 }]);
  expect(choices(backend)).toEqual([
    '120 gr',
    'Soslu Patates',
    'Trüflü Mayonez',
    'Kola',
    'Soğan',
    'Domates',
    'Marul',
  ]);
});

it('tells the services what the product costs in its channel', async () => {
  await openScreen('HelpCenter', undefined, { user: '1', channel: 'Pickup' });
  const slug = 'tombul-burger-onion-rings';
  await goTo('RestaurantProduct', { ...KIZILAY, salesChannelId: '20', slug });
  await press(/^Sepete Ekle +86,00 TL$/);
  await waitFor(() => expect(stack()).toBe('HelpCenter'));
  const told = recorded('appEvents', 'logStandardEvent').map(({ values }) => values.slice(0, 2));
  expect(told).toEqual([
    ['ViewedContent', 86],
    ['AddedToCart', 86],
  ]);
});

it('keeps a product out of the basket while a part of it lacks its choices', async () => {
  const backend = await openProduct('odd-plate');
  const spices = ['Kekik', 'Sumak', 'Pul Biber'];
  await pick('Yanında', 'Sos Tabağı');
  await press(/^Sepete Ekle/);
  await screen.findByText('En az 2 seçim yapmalısın');
  await tick('Ketçap');
  await tick('Mayonez');
  expect(screen.queryByText('En az 2 seçim yapmalısın')).toBeNull();
  // A third one would be one too many, but the group without a limit takes all.
  await press(/^Barbekü/, 'checkbox');
  for (const name of spices) await tick(name);
  await press(/^Sepete Ekle/);
  await waitFor(() => expect(stack()).toBe('MainTab'));
  const sauces = ['Ketçap', 'Mayonez'];
  const garnish = ['Maydanoz', 'Susam', 'Nane'];
  expect(choices(backend)).toEqual(['Sos Tabağı', ...sauces, ...spices, ...garnish]);
});

it('says which choice only a newer app can make, where it has to be made', async () => {
  const backend = await openProduct('water');
  const { world, faults } = backend;
  const shop = world.stores.find(KIZILAY.storeId) as Shop;
  const { choiceGroups = [], ...plate } =
    world.stores.product(shop, 'tombul-burger-odd-plate', DELIVERY) ?? {};
  const asked = choiceGroups.map((group) =>
    group.name === 'Tabak Rengi' ? { ...group, isRequired: true, min: 1 } : { ...group, min: 0 },
  );
  const body = { data: { ...plate, choiceGroups: asked } };
  faults.add({ path: PRODUCT, status: 200, body });
  await goTo('RestaurantProduct', { ...KIZILAY, slug: 'tombul-burger-odd-plate' });
  await screen.findByText('Bu seçimi yapabilmek için uygulamanı güncellemelisin.');
  await press(/^Sepete Ekle/);
  expect(lines(backend)).toEqual([]);
});

it('gives an item only the product that it stands for, however late that comes', async () => {
  const backend = await openProduct('menu');
  const letGo = backend.faults.hold(PRODUCT);
  await pick('Yan Ürün', 'Soslu Patates');
  await pick('Yan Ürün', 'Soğan Halkası');
  letGo();
  await settled();
  expect(screen.queryByText('Patatesin Sosu')).toBeNull();
  await pick('Yan Ürün', 'Soslu Patates');
  await screen.findByText('Patatesin Sosu');
});

describe('a line of the basket', () => {
  it('keeps what was changed while its answers are asked for again, also in vain', async () => {
    const backend = await openProduct('menu', 'tombul-burger-menu');
    await pick('Köfte Seçimi', 'Çift 120 gr');
    await press('Artır');
    backend.faults.add({ path: ITEM, status: 500 });
    await act(() => queryClient.invalidateQueries({ queryKey: basketKeyFactory.basket }));
    await settled();
    await press(/^Güncelle +780,00 TL$/);
    await waitFor(() => expect(stack()).toBe('MainTab'));
    expect(lines(backend)).toMatchObject([{ quantity: 2 }]);
    expect(choices(backend)).toContain('Çift 120 gr');
  });

  it('gives way to the product that a link opens', async () => {
    await openProduct('menu', 'tombul-burger-menu');
    await press('Artır');
    await goTo('RestaurantProduct', { ...KIZILAY, slug: 'tombul-burger-water' });
    await press(/^Sepete Ekle +15,00 TL$/);
  });

  it('cannot be changed unless it is known, and says so once its page is in front', async () => {
    const { faults } = await openProduct('menu');
    const letGo = faults.hold(ITEM);
    const prepare = { ...KIZILAY, slug: 'tombul-burger-menu', basketItemId: '99' };
    await goTo('RestaurantProduct', prepare);
    await goTo('Settings');
    letGo();
    await settled();
    expect(stack()).toBe('MainTab RestaurantProduct Settings');
    act(() => navigationRef.goBack());
    await screen.findByText('Beklenmeyen bir hata oluştu.');
    await waitFor(() => expect(stack()).toBe('MainTab'));
  });

  it('goes when the last one of it is taken out, once', async () => {
    const backend = await openProduct('menu', 'tombul-burger-menu');
    const remove = screen.getByRole('button', { name: 'Sil' });
    act(() => [1, 2].forEach(() => fireEvent.click(remove)));
    await waitFor(() => expect(stack()).toBe('MainTab'));
    expect(lines(backend)).toEqual([]);
    expect(backend.sent.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
  });
});

it('opens again as it was while it can’t be read, and not at all once it has gone', async () => {
  const { faults } = await openProduct('water', 'tombul-burger-water');
  const again = async (fault: Partial<Fault>) => {
    const { params } = navigationRef.getCurrentRoute() ?? {};
    act(() => navigationRef.goBack());
    faults.add({ path: PRODUCT, ...fault });
    faults.add({ path: ITEM, ...fault });
    await goTo('RestaurantProduct', params);
    await settled();
  };
  await again({ status: 500 });
  expect(screen.getByRole('button', { name: /^Güncelle/ })).toBeTruthy();
  await again({ status: 404 });
  expect(screen.queryByRole('button', { name: /^Güncelle/ })).toBeNull();
  await waitFor(() => expect(stack()).toBe('MainTab'));
});

it('leads back from a line of which nothing comes', async () => {
  const { faults } = await openProduct('menu');
  faults.add({ path: ITEM, text: '{"data":null}' });
  await goTo('RestaurantProduct', { ...KIZILAY, slug: 'tombul-burger-menu', basketItemId: '99' });
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  await waitFor(() => expect(stack()).toBe('MainTab'));
});

it('says that there is no such product, and leaves', async () => {
  await openProduct('nothing');
  await screen.findByText('Uygun Ürün Bulunamadı!');
  await waitFor(() => expect(stack()).toBe('MainTab'));
});

it('says that a product could not be read, not that there is none', async () => {
  const { faults } = await openScreen('MainTab', undefined, { user: '1' });
  faults.add({ path: PRODUCT, hangUp: true });
  await goTo('RestaurantProduct', { ...KIZILAY, slug: 'tombul-burger-menu' });
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(screen.queryByText('Uygun Ürün Bulunamadı!')).toBeNull();
  await waitFor(() => expect(stack()).toBe('MainTab'));
});

it('keeps what was chosen while another address is chosen', async () => {
  await openProduct('menu');
  await pick('Yan Ürün', 'Soslu Patates');
  await press('Artır');
  act(() => showAddressChooser({ isProductScreen: true }));
  await userEvent.click(await screen.findByText('Ofis'));
  await settled();
  expect(stack()).toBe('MainTab RestaurantProduct');
  // (295 + 20) × 2
  expect(await screen.findByRole('button', { name: /^Sepete Ekle +630,00 TL$/ })).toBeTruthy();
});

it.each([PICKUP, undefined])(
  'gives the channel back when a link to another product came meanwhile, in channel %p',
  async (salesChannelId) => {
    await openScreen('MainTab', undefined, { user: '1' });
    const { storeId } = KIZILAY;
    await goTo('RestaurantProduct', {
      storeId,
      salesChannelId: PICKUP,
      slug: 'tombul-burger-menu',
    });
    await goTo('RestaurantProduct', { storeId, salesChannelId, slug: 'tombul-burger-ayran' });
    await settled();
    expect(currentMerchant.read()).toBe('Pickup');

    act(() => navigationRef.goBack());
    await settled();
    expect(currentMerchant.read()).toBe('Delivery');
  },
);

it('takes nothing from a line that has more than can be chosen here', async () => {
  const backend = await openScreen('Basket', undefined, {
    user: '1',
    basket: { products: ['tombul-burger-ayran'] },
    prepare: (opened) => Object.assign(lines(opened)[0] ?? {}, { quantity: 12 }),
  });
  const { itemId: basketItemId } = lines(backend)[0] ?? {};
  await goTo('RestaurantProduct', { ...KIZILAY, slug: 'tombul-burger-ayran', basketItemId });
  await screen.findByText(/^Güncelle/);
  await press('Artır');
  await press(/^Güncelle/);
  await waitFor(() => expect(stack()).toBe('Basket'));
  expect(lines(backend)).toMatchObject([{ quantity: 12 }]);
});
