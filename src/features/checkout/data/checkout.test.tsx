import { act, waitFor } from '@testing-library/react';

import { MerchantChannelEnum } from '#/services/channel/merchant';
import { fetchBasket, useBasketQuery } from '#/features/basket/data/basket';
import { useActiveOrderQuery } from '#/features/orders/data/orderLists';
import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { queryClient } from '#/services/query/queryClient';
import type { Fault } from '#backend/core/faults';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { KIZILAY } from '#test/places';
import { answerOf, renderHookWithApp } from '#test/render';

import type { AddOrderRequest } from './addOrder';
import { type OrderOutcome, placeOrder } from '../placeOrder';
import {
  useAddOrderNoteMutation,
  useDeleteOrderNoteMutation,
  useGetOrderNoteQuery,
} from './orderNote';
import {
  useCheckoutAddressControlMutation,
  useDeviceAddressControlMutation,
} from './addressControl';
import { useDeleteMealCard, useGetSavedMealCardListQuery } from './mealCard';
import { useGetAgreement } from './agreement';
import {
  clearAllPaymentState,
  setPaymentBody,
  setPaymentConfig,
  setSelectCreditCard,
  usePaymentBody,
  usePaymentConfig,
  useSelectCreditCard,
} from './paymentChoice';
import { setSelectTempCreditCard, useSelectTempCreditCard } from './card';

const DELIVERY = '10';
const FRIES = { productId: 'tombul-burger-onion-rings', quantity: 1, itemOptions: [] };
const STORE = 'tombul-burger-kizilay';
const ISTANBUL = { latitude: 40.99, longitude: 29.03 };

describe('placing an order', () => {
  const PATH = 'mv/merchant/api/v1/orders/add-order';
  const request: AddOrderRequest = {
    order: {
      contactlessDelivery: false,
      orderNote: '',
      dontPressDoorbell: false,
      orderMode: null,
      location: { lat: '', lng: '' },
      preOrderId: '1',
    },
    payment: {},
  };
  const order = (sent = request) => act(() => placeOrder(sent, 'Delivery'));

  test('the balances are asked for again, also while the bank’s page is due and after a refusal', async () => {
    const backend = connectAsUser();
    renderHookWithApp(useGetWalletListQuery);
    const asked = () => backend.sent.filter(({ url }) => url.endsWith('get-wallet-list')).length;
    await waitFor(() => expect(asked()).toBe(1));

    const result = { status: { code: 2 }, payment: { data: [{ base64: 'PGgxPg==' }] } };
    backend.faults.add({ path: PATH, status: 200, body: { data: result } });
    expect(await order()).toEqual({ state: 'done', data: result });
    await waitFor(() => expect(asked()).toBe(2));

    backend.faults.add({ path: PATH, status: 400, body: { message: 'NOT_SUFFICIENT_FUNDS' } });
    await order();
    await waitFor(() => expect(asked()).toBe(3));
  });

  test.each<[string, Partial<Fault>, OrderOutcome]>([
    [
      'a refusal',
      { status: 400, body: { message: [{ message: 'DO_NOT_HONOUR' }, { message: 'DECLINED' }] } },
      { state: 'refused', failure: ['DO_NOT_HONOUR', 'DECLINED'] },
    ],
    ['a refusal without a reason', { status: 400, body: { message: null } }, { state: 'unknown' }],
    ['a lost connection', { hangUp: true }, { state: 'unknown' }],
    [
      'a gateway that has waited in vain',
      { status: 504, body: { message: 'Endpoint request timed out' } },
      { state: 'unknown' },
    ],
    [
      'a failure inside',
      { status: 500, body: { message: 'An unexpected error occurred.' } },
      { state: 'unknown' },
    ],
    [
      'a failure whose reason the app knows',
      { status: 500, body: { message: 'CreatedOrderError' } },
      { state: 'refused', failure: ['CreatedOrderError'] },
    ],
    [
      'a status that nobody knows',
      { status: 200, body: { data: { status: { code: 3 } } } },
      { state: 'unknown' },
    ],
    [
      'a bank’s question without a page',
      { status: 200, body: { data: { status: { code: 2 } } } },
      { state: 'unknown' },
    ],
  ])('after %s people know what there is to know', async (_, fault, outcome) => {
    connectAsUser().faults.add({ path: PATH, ...fault });
    expect(await order()).toEqual(outcome);
  });

  test('an order whose answer got lost shows up, and is not placed again', async () => {
    const { world, faults } = connectAsUser('2');
    const store = 'tombul-burger-bahcelievler';
    const session = { kind: 'user', userId: '2', deviceId: '' } as const;
    world.carts.add(session, DELIVERY, store, { ...FRIES, quantity: 4 });
    const ways = world.stores.find(store)?.paymentMethods.filter(({ code }) => code === 'Cash');
    const paidInCash: AddOrderRequest = {
      ...request,
      order: {
        ...request.order,
        addressId: '201',
        salesChannelId: DELIVERY,
        paymentTypeIdList: ways?.map(({ id }) => id),
      },
    };
    const params = {
      channel: MerchantChannelEnum.Delivery,
      orderParameterType: 0,
      pageNo: 1,
      pageSize: 10,
      enabled: true,
    };
    const { result } = renderHookWithApp(() => ({
      basket: useBasketQuery({ channel: DELIVERY }, false).data,
      orders: useActiveOrderQuery({ params }).data,
    }));
    await act(async () => void (await fetchBasket(DELIVERY)));
    await waitFor(() => expect(result.current.basket?.cart?.items).toHaveLength(1));

    faults.add({ path: PATH, loseAnswer: true });
    expect(await order(paidInCash)).toEqual({ state: 'unknown' });
    await waitFor(() => expect(result.current.basket?.cart).toBeUndefined());
    await waitFor(() => expect(result.current.orders).toHaveLength(1));

    expect(await order(paidInCash)).toEqual({ state: 'unknown' });
    expect(world.orders.of('2')).toHaveLength(1);
  });
});

describe('a change of place', () => {
  test('asks before it empties the basket of a user', async () => {
    const { world } = connectAsUser();
    const session = { kind: 'user', userId: '1', deviceId: '' } as const;
    const { result } = renderHookWithApp(useCheckoutAddressControlMutation);
    const control = async (addressId: string, isApproved = false) => {
      const variables = { addressId, channel: DELIVERY, isApproved };
      const { data } = await act(() => result.current.mutateAsync(variables));
      return data.responseResult;
    };

    expect((await control('104'))?.infoCode).toBe(Code.CartAddressNotFound);
    world.carts.add(session, DELIVERY, STORE, FRIES);
    expect((await control('102', true))?.infoData).toEqual([]);
    expect((await control('201'))?.infoCode).toBe(Code.AddressChangeError);
    expect((await control('104'))?.infoCode).toBe(Code.AddressChangeInfo);
    expect(world.carts.find(session, DELIVERY)).toBeDefined();
    expect(await control('104', true)).toEqual({ infoCode: 0, infoData: ['SuccessCartDelete'] });
    expect(world.carts.find(session, DELIVERY)).toBeUndefined();
  });

  test('asks a guest as well', async () => {
    const { world, sent } = connectAsGuest();
    const { result } = renderHookWithApp(useDeviceAddressControlMutation);
    const control = async (place: typeof KIZILAY, isApproved = false) => {
      const answer = await act(() =>
        result.current.mutateAsync({ channel: DELIVERY, ...place, isApproved }),
      );
      return answer.data.responseResult?.infoCode;
    };

    expect(await control({ latitude: 0, longitude: 0 })).toBe(Code.DeviceAddressdNotFound);
    expect(await control(KIZILAY)).toBe(Code.CartNotFound);
    const token = sent[0]?.headers.authorization?.replace('Bearer ', '') ?? '';
    const session = world.sessions.find(token);
    if (session) world.carts.add(session, DELIVERY, STORE, FRIES);
    expect(await control(KIZILAY)).toBe(Code.Success);
    expect(await control(ISTANBUL)).toBe(Code.AddressChangeInfo);
    expect(await control(ISTANBUL, true)).toBe(Code.Success);
    expect(await control(ISTANBUL)).toBe(Code.CartNotFound);
  });
});

test('notes and meal cards are kept until the user deletes them', async () => {
  const backend = connectAsUser();
  const onSuccess = jest.fn();
  const { result } = renderHookWithApp(() => ({
    addNote: useAddOrderNoteMutation().mutateAsync,
    deleteNote: useDeleteOrderNoteMutation({ onSuccess }).mutateAsync,
    deleteCard: useDeleteMealCard().mutateAsync,
  }));
  const notes = () => {
    queryClient.clear();
    return answerOf(useGetOrderNoteQuery);
  };
  await act(async () => void (await result.current.addNote({ note: 'Ketçap koymayın' })));
  const added = (await notes()).find(({ note }) => note === 'Ketçap koymayın');
  await act(async () => void (await result.current.deleteNote({ id: added?.id ?? '' })));
  expect(await notes()).not.toContainEqual(added);
  await act(async () => void (await result.current.deleteNote({ id: 'gone' })));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  const deletions = backend.sent.filter(({ method }) => method === 'DELETE');
  expect(deletions.at(-1)).toMatchObject({ body: { id: 'gone' } });

  const cardTypes = ['TicketCardOnline'];
  const cards = () => {
    queryClient.clear();
    return answerOf(() => useGetSavedMealCardListQuery({ cardTypes }));
  };
  expect(await cards()).toMatchObject([{ cardProvider: 'TicketCardOnline' }]);
  await act(async () => void (await result.current.deleteCard({ apmTypes: cardTypes })));
  expect(await cards()).toEqual([]);
});

test('the contracts name the order, and a name cannot become markup', async () => {
  connectAsUser();
  const { contracts = [] } = await answerOf(() =>
    useGetAgreement({
      storeId: STORE,
      totalPrice: 95,
      userFullNameToBeDelivered: 'Deniz <b>Yılmaz</b>',
      paymentNames: ['VeskoPay'],
    }),
  );
  expect(contracts.map(({ title }) => title)).toEqual(['mv-information-form', 'mv-sales-contract']);
  expect(contracts[0]?.description).toContain('Deniz &#60;b&#62;Yılmaz');
});

test('after an order the choices begin anew, but a typed card stays on offer', () => {
  const { result } = renderHookWithApp(() => ({
    config: usePaymentConfig(),
    body: usePaymentBody(),
    card: useSelectCreditCard(),
    typedCard: useSelectTempCreditCard(),
  }));
  const first = result.current;
  expect(first).toMatchObject({
    config: { paymentType: 'empty', threeDSecure: true, orderMode: '0' },
    body: {},
    card: null,
  });
  const typed = { ccHolderName: '', ccNo: '1', expiryMonth: '', expiryYear: '', cvv: '' };
  act(() => {
    setPaymentConfig({ ...first.config, isSelectTempCard: true, paymentType: 'single' });
    setPaymentBody({ payByCc: { ...typed, is3D: true } });
    setSelectTempCreditCard(typed);
    setSelectCreditCard({});
  });
  // The empty record says that something else than a saved card was chosen.
  expect(result.current.card).toEqual({});
  act(clearAllPaymentState);
  expect(result.current).toEqual({ ...first, typedCard: typed });
});
