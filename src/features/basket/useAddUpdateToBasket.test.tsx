import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react';

import { areAddressesKnown, savedAddresses } from '#/features/address/data/userAddress';
import { recorded } from '#/platform/recorder';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { fetchAnswer } from '#/services/http/answerQuery';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { Button } from '#/ui/Button/Button';
import { Loading } from '#/ui/Loading/Loading';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsGuest, connectAsUser, type ConnectedBackend } from '#test/connect';
import { press, pressTwice } from '#test/press';
import { renderWithApp } from '#test/render';

import { fetchBasket } from './data/basket';
import { basketKeyFactory } from './data/basketKeyFactory';
import type { Cart } from './data/cart';
import { type AddRequest, useAddUpdateToBasket } from './useAddUpdateToBasket';

const DELIVERY = '10';
const PICKUP = '20';
const CREATE = 'mv/merchant/api/v1/cart/create';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

const fries = {
  salesChannelId: PICKUP,
  storeId: 'tombul-burger-kizilay',
  productId: 'tombul-burger-onion-rings',
  quantity: 2,
  productData: { productId: 'tombul-burger-onion-rings', name: 'Soğan Halkası' },
  itemOptions: [],
};

const water = {
  ...fries,
  productId: 'tombul-burger-water',
  quantity: 1,
  productData: { productId: 'tombul-burger-water', name: 'Su' },
};

const Stack = createNativeStackNavigator();

/** A product's page above its menu, or another page, with a button that adds the product. */
function openProduct(
  merchant: Merchant,
  request: AddRequest,
  isLoggedIn = true,
  beneath = 'RestaurantDetail',
) {
  const outcome = jest.fn();
  function Product() {
    const { addUpdateToBasket } = useAddUpdateToBasket();
    const add = (wish: AddRequest) => void addUpdateToBasket(wish).then(outcome);
    return (
      <>
        <Button text="Ekle" onPress={() => add(request)} />
        <Button text="Su ekle" onPress={() => add(water)} />
      </>
    );
  }
  const Session = () => (
    <AuthContext value={{ ...useAuthContext(), isLoggedIn }}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: beneath }, { name: 'RestaurantProduct' }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name={beneath}>{() => null}</Stack.Screen>
          <Stack.Screen name="RestaurantProduct" component={Product} />
        </Stack.Navigator>
      </NavigationContainer>
      <Toast />
      <Popup />
      <Loading />
    </AuthContext>
  );
  currentMerchant.write(merchant);
  renderWithApp(<Session />);
  return outcome;
}

const shownBasket = (channel = PICKUP) =>
  queryClient.getQueryData<{ data?: Cart }>(basketKeyFactory.getBasket(channel))?.data?.cart;
const creations = ({ sent }: ConnectedBackend) =>
  sent.filter(({ url }) => url.endsWith('cart/create'));

test('two presses add a product once, and its page closes', async () => {
  const backend = connectAsUser();
  const outcome = openProduct('Pickup', fries);
  await pressTwice('Ekle');
  await waitFor(() => expect(currentRouteName()).toBe('RestaurantDetail'));
  expect(outcome.mock.calls.map(([answer]) => answer?.responseResult.infoCode)).toEqual([
    undefined,
    0,
  ]);
  expect(creations(backend)).toHaveLength(1);
  expect(shownBasket()?.items).toMatchObject([{ quantity: 2 }]);
  expect(recorded('eventAnalytics', 'logEvent')).toMatchObject([{ values: ['add_to_cart', {}] }]);
});

const CLOSED = 'Restoran çalışma saatleri dışında';
const GONE = 'Siparişindeki bazı ürünler servis edilememektedir.';

test.each([
  ['says nothing that the app knows', 26, 'RestaurantDetail', []],
  ['warns of a closed restaurant, which people read', 6, 'RestaurantDetail', [CLOSED]],
  ['warns of it above the basket, which says so itself', 6, 'Basket', []],
  ['speaks of products that have gone from the basket beneath', 2, 'Basket', [GONE]],
  ['speaks of an address, which nobody needs here', 7, 'RestaurantDetail', []],
  ['calls it a failure', 1, 'RestaurantDetail', []],
])(
  'a product that is in the basket was added, also where the result %s',
  async (_, infoCode, beneath, told) => {
    const { world } = connectAsUser();
    await act(() => fetchBasket(PICKUP));
    openProduct('Pickup', fries, true, beneath);
    const { storeId, productId, quantity, itemOptions } = fries;
    world.carts.add(session, PICKUP, storeId, { productId, quantity, itemOptions });
    world.carts.orderResult({ infoCode });
    await press('Ekle');
    await waitFor(() => expect(currentRouteName()).toBe(beneath));
    expect(shownBasket()?.items).toMatchObject([{ quantity: 2 }]);
    const texts = screen.queryAllByText(/^(Restoran çalışma|Siparişindeki|İşlem|Beklenmeyen)/);
    expect(texts.map(({ textContent }) => textContent)).toEqual(told);
  },
);

test('another product has its turn while the first is on its way', async () => {
  const backend = connectAsUser();
  const letGo = backend.faults.hold(CREATE);
  const outcome = openProduct('Pickup', fries);
  await press('Ekle');
  await press('Su ekle');
  letGo();
  await waitFor(() => expect(outcome).toHaveBeenCalledTimes(2));
  expect(shownBasket()?.items).toMatchObject([{ quantity: 2 }, { productName: 'Su' }]);
});

describe('another restaurant’s basket', () => {
  const fill = ({ world }: ConnectedBackend) =>
    world.carts.add(session, PICKUP, 'luferi-kizilay', {
      productId: 'luferi-water',
      quantity: 1,
      itemOptions: [],
    });

  test.each([
    ['says so', () => press('Vazgeç')],
    [
      'leaves without an answer',
      async () => {
        const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
        await act(async () => navigationRef.goBack());
        clock.mockRestore();
      },
    ],
  ])('stays when the user %s', async (_, answer) => {
    const backend = connectAsUser();
    fill(backend);
    const outcome = openProduct('Pickup', fries);
    await press('Ekle');
    await screen.findByText('Sepetinde Farklı Bir Restoranın Ürünleri Bulunuyor!');
    await answer();
    await waitFor(() => expect(outcome).toHaveBeenCalled());
    expect(outcome.mock.lastCall?.[0].responseResult.infoCode).toBe(17);
    expect(currentRouteName()).toBe('RestaurantDetail');
    expect(backend.world.carts.find(session, PICKUP)?.storeId).toBe('luferi-kizilay');
  });

  test.each([
    ['is answered', {}],
    ['loses its answer', { loseAnswer: true }],
  ])('is replaced once, however often the user agrees, when the call %s', async (_, fault) => {
    const backend = connectAsUser();
    fill(backend);
    backend.faults.add({ path: 'mv/merchant/api/v1/cart/empty-user-cart', ...fault });
    openProduct('Pickup', fries);
    await press('Ekle');
    await screen.findByText('Sepetinde Farklı Bir Restoranın Ürünleri Bulunuyor!');
    await pressTwice('Onayla');
    await waitFor(() => expect(currentRouteName()).toBe('RestaurantDetail'));
    expect(creations(backend)).toHaveLength(2);
    expect(shownBasket()?.items).toMatchObject([{ productName: 'Soğan Halkası', quantity: 2 }]);
  });
});

test('a refusal and a lost answer both leave the basket that the back end has', async () => {
  const backend = connectAsUser();
  backend.world.carts.add(session, PICKUP, fries.storeId, fries);
  const outcome = openProduct('Pickup', { ...fries, productId: 'unknown' });
  await press('Ekle');
  await screen.findByText('Siparişindeki bazı ürünler servis edilememektedir.');
  await waitFor(() => expect(shownBasket()?.items).toMatchObject([{ quantity: 2 }]));

  backend.faults.add({ path: CREATE, loseAnswer: true });
  await press('Ekle');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(outcome).toHaveBeenLastCalledWith(undefined);
  expect(currentRouteName()).toBe('RestaurantProduct');
});

test.each([
  ['the first of all', 0, 2, { loseAnswer: true }],
  ['more of the same', 2, 4, { loseAnswer: true }],
  ['an answer that says nothing', 2, 4, { text: '{}' }],
])('what has arrived is not offered again: %s', async (_, had, has, fault) => {
  const backend = connectAsUser();
  if (had) backend.world.carts.add(session, PICKUP, fries.storeId, { ...fries, quantity: had });
  openProduct('Pickup', fries);
  backend.faults.add({ path: CREATE, ...fault });
  await press('Ekle');
  await waitFor(() => expect(currentRouteName()).toBe('RestaurantDetail'));
  expect(shownBasket()?.items).toMatchObject([{ quantity: has }]);
});

const FAILED = 'Beklenmeyen bir hata oluştu.';

test.each([
  ['Delivery', 7, 'İşlem Gerçekleşmedi'],
  ['Pickup', 7, FAILED],
  ['Pickup', 21, FAILED],
  ['Delivery', 22, FAILED],
  ['Pickup', 23, FAILED],
  ['Pickup', 77, FAILED],
] as const)('a refusal is told: %s, %i', async (merchant, infoCode, text) => {
  const { faults } = connectAsUser();
  await fetchAnswer(savedAddresses);
  faults.add({ path: CREATE, status: 200, body: { data: { responseResult: { infoCode } } } });
  const outcome = openProduct(merchant, fries);
  await press('Ekle');
  await waitFor(() => expect(outcome).toHaveBeenCalled());
  const told = screen.getAllByText(/^(İşlem|Beklenmeyen)/);
  expect(told.map(({ textContent }) => textContent)).toEqual([text]);
  expect(currentRouteName()).toBe('RestaurantProduct');
});

test('a delivery needs a place: an address of the user, a position of the guest', async () => {
  const backend = connectAsUser('3');
  const letGo = backend.faults.hold('mv/user/api/v1/user-address');
  openProduct('Delivery', { ...fries, salesChannelId: DELIVERY });
  await press('Ekle');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(screen.queryByText('Adres Eklemelisin')).toBeNull();
  letGo();
  await waitFor(() => expect(areAddressesKnown()).toBe(true));
  await press('Ekle');
  await screen.findByText('Adres Eklemelisin');
  expect(creations(backend)).toEqual([]);
});

test('a guest without a position is asked for it', async () => {
  connectAsGuest();
  openProduct('Delivery', { ...fries, salesChannelId: DELIVERY }, false);
  await press('Ekle');
  await screen.findByText('Adres Bilgin Bulunmuyor');
  await press('Vazgeç');
  await waitFor(() => expect(currentRouteName()).toBe('RestaurantDetail'));
});
