import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react';

import { fetchBasket } from '#/features/basket/data/basket';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import type { Cart } from '#/features/basket/data/cart';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { salesChannels } from '#/services/channel/salesChannelQuery';
import { fetchAnswer } from '#/services/http/answerQuery';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { Button } from '#/ui/Button/Button';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsUser, type ConnectedBackend } from '#test/connect';
import { standAt } from '#test/phone';
import { press, pressTwice } from '#test/press';
import { renderWithApp } from '#test/render';

import type { Order } from './data/order';
import { isRepeatOrder } from './data/isRepeatOrder';
import { useRepeatOrder } from './useRepeatOrder';

const DELIVERY = '10';
const REPEAT = 'mv/merchant/api/v1/orders/repeat-order';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;
const Stack = createNativeStackNavigator();

/** The list of orders, with a button that repeats one, and perhaps one for another. */
function offer(order: Order, merchant: Merchant, other?: Order) {
  const outcome = jest.fn();
  function Orders() {
    const { repeatOrder } = useRepeatOrder();
    return (
      <>
        <Button text="Tekrarla" onPress={() => void repeatOrder(order).then(outcome)} />
        {other && <Button text="Bunu tekrarla" onPress={() => void repeatOrder(other)} />}
      </>
    );
  }
  standAt();
  currentMerchant.write(merchant);
  renderWithApp(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Orders" component={Orders} />
          <Stack.Screen name="Basket">{() => null}</Stack.Screen>
          <Stack.Screen name="MyAddresses">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <Toast />
      <Popup />
    </>,
  );
  return outcome;
}

/** Deniz has had this delivered before. */
function burgerOf({ world }: ConnectedBackend, from = 'tombul-burger-kizilay'): Order {
  const placed = world.orders
    .of('1')
    .find(({ shop, channel }) => shop.id === from && channel === 'Delivery');
  if (!placed) throw new Error('No such order');
  const { orderId, shop, items } = placed;
  const storeInfo = { id: shop.id, name: shop.name };
  return {
    orderId,
    salesChannelId: DELIVERY,
    salesChannelCode: 'Delivery',
    storeInfo,
    basketInfo: { items },
  };
}

const shownBasket = (channel: string) =>
  queryClient.getQueryData<{ data?: Cart }>(basketKeyFactory.getBasket(channel))?.data?.cart;
const requests = ({ sent }: ConnectedBackend) =>
  sent.filter(({ url }) => url.endsWith('repeat-order')).map(({ body }) => body);

test.each(['Pickup', 'Split'] as const)(
  'from the %s page, the filled basket opens',
  async (page) => {
    const backend = connectAsUser();
    offer(burgerOf(backend), page);
    await pressTwice('Tekrarla');
    await waitFor(() => expect(currentRouteName()).toBe('Basket'));
    expect(requests(backend)).toHaveLength(1);
    expect([currentMerchant.read(), isRepeatOrder.read()]).toEqual(['Delivery', true]);
    await waitFor(() => expect(shownBasket(DELIVERY)?.items).not.toHaveLength(0));
  },
);

test('what was eaten at the restaurant is ordered home', async () => {
  const backend = connectAsUser();
  await fetchAnswer(salesChannels);
  const eaten = { salesChannelCode: 'QR', salesChannelId: '30' } as const;
  offer({ ...burgerOf(backend), ...eaten }, 'Split');
  await press('Tekrarla');
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  expect(currentMerchant.read()).toBe('Delivery');
  await waitFor(() => expect(shownBasket(DELIVERY)?.items).toHaveLength(2));
});

test('another restaurant’s basket goes once the user agrees, and only once', async () => {
  const backend = connectAsUser();
  const water = { productId: 'luferi-water', quantity: 1, itemOptions: [] };
  backend.world.carts.add(session, DELIVERY, 'luferi-kizilay', water);
  offer(burgerOf(backend), 'Delivery');
  await press('Tekrarla');
  await screen.findByText(/Sepetinde Farklı Bir Restoranın/);
  await pressTwice('Tamam');
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  expect(requests(backend)).toMatchObject([
    { isDeleteCartApprove: false },
    { isDeleteCartApprove: true },
  ]);
});

test('what the user has agreed to stays agreed to', async () => {
  const backend = connectAsUser();
  offer(burgerOf(backend), 'Delivery');
  await act(() => fetchBasket(DELIVERY));
  backend.world.carts.orderResult({ infoCode: 19 });
  await press('Tekrarla');
  await screen.findByText(/Sepetinde Farklı Bir Restoranın/);
  backend.world.carts.orderResult({ infoCode: 25 });
  await press('Tamam');
  await screen.findByText('İleri Tarihli Sipariş');
  await press('Tamam');
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  expect(requests(backend).at(-1)).toMatchObject({
    isDeleteCartApprove: true,
    isScheduledOrderApprove: true,
  });
});

test('a restaurant that is too far leads to the addresses, a lost request to an apology', async () => {
  const backend = connectAsUser();
  const outcome = offer(burgerOf(backend), 'Delivery');
  backend.faults.add({ path: REPEAT, hangUp: true });
  await press('Tekrarla');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(outcome).toHaveBeenCalledWith(undefined);

  backend.world.carts.orderResult({ infoCode: 7 });
  await press('Tekrarla');
  await screen.findByText('Restoran Konumda Hizmet Dışı');
  await press("Adreslerim'e Git");
  expect(currentRouteName()).toBe('MyAddresses');
  expect(requests(backend)).toHaveLength(2);
});

test('whoever has gone elsewhere meanwhile stays there', async () => {
  const backend = connectAsUser();
  const outcome = offer(burgerOf(backend), 'Delivery');
  const letGo = backend.faults.hold(REPEAT);
  await press('Tekrarla');
  act(() => navigationRef.navigate('MyAddresses'));
  letGo();
  await waitFor(() => expect(outcome).toHaveBeenCalled());
  await waitFor(() => expect(shownBasket(DELIVERY)?.items).not.toHaveLength(0));
  expect(currentRouteName()).toBe('MyAddresses');
});

test('the basket opens although the answer got lost, if it has been filled', async () => {
  const backend = connectAsUser();
  offer(burgerOf(backend), 'Delivery');
  backend.faults.add({ path: REPEAT, loseAnswer: true });
  await press('Tekrarla');
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();

  act(() => navigationRef.goBack());
  backend.faults.add({ path: REPEAT, hangUp: true });
  await press('Tekrarla');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(currentRouteName()).not.toBe('Basket');
});

test('a lost answer to an order without lines is no success', async () => {
  const backend = connectAsUser();
  offer({ ...burgerOf(backend), basketInfo: {} }, 'Delivery');
  backend.faults.add({ path: REPEAT, hangUp: true });
  await press('Tekrarla');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(currentRouteName()).not.toBe('Basket');
});

test('the last order that people wanted again is in the basket, and nothing of the one before', async () => {
  const backend = connectAsUser();
  const wanted = burgerOf(backend, 'kozbasi-kofte-kizilay');
  offer(burgerOf(backend), 'Delivery', wanted);
  const letGo = backend.faults.hold(REPEAT);
  await press('Tekrarla');
  await waitFor(() => expect(requests(backend)).toHaveLength(1));
  await press('Bunu tekrarla');
  letGo();
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  await waitFor(() =>
    expect(shownBasket(DELIVERY)?.items?.map(({ productId }) => productId)).toEqual(
      wanted.basketInfo?.items?.map(({ productId }) => productId),
    ),
  );
});

test('a reason that the app does not know is told as a failure', async () => {
  const backend = connectAsUser();
  offer(burgerOf(backend), 'Delivery');
  await act(() => fetchBasket(DELIVERY));
  backend.world.carts.orderResult({ infoCode: 99 });
  await press('Tekrarla');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
});
