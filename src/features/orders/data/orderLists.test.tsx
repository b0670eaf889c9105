import { act, screen, waitFor } from '@testing-library/react';

import { type ChannelNumbers, MerchantChannelEnum } from '#/services/channel/merchant';
import { OrderParameterType, OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { queryClient } from '#/services/query/queryClient';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsUser } from '#test/connect';
import { answerOf, renderHookWithApp, renderWithApp } from '#test/render';

import { orderKeyFactory } from './orderKeyFactory';
import { useCancelOrderMutation } from './order';
import {
  useActiveOrderQuery,
  useLastOrderQuery,
  usePreviousOrdersInfiniteScrollQuery,
  usePreviousOrdersQuery,
} from './orderLists';
import { useGetCourierTracking } from './courierTracking';
import { useOrderDetailQuery } from './order';
import { hideCourierButton, useGetCourierTrackingButtonStatus } from './courierTracking';

const ORDERS = 'mv/merchant/api/v1/orders';

const activeOrders = (channel: ChannelNumbers = MerchantChannelEnum.Delivery) =>
  answerOf(() =>
    useActiveOrderQuery({
      params: {
        channel,
        orderParameterType: OrderParameterType.Active,
        pageNo: 1,
        pageSize: 150,
        enabled: true,
      },
    }),
  );

it('asks for one page of both channels, with a plain comma', async () => {
  const backend = connectAsUser();
  const orders = await answerOf(() =>
    usePreviousOrdersQuery({
      params: {
        channel: '0,1',
        orderParameterType: OrderParameterType.Widget,
        pageNo: 1,
        pageSize: 3,
        enabled: true,
      },
    }),
  );
  expect(backend.sent[0]?.url).toBe(
    `${ORDERS}?channel=0,1&orderParameterType=4&pageNo=1&pageSize=3`,
  );
  expect(orders).toHaveLength(3);
  expect(new Set(orders?.map(({ salesChannelCode }) => salesChannelCode))).toEqual(
    new Set(['Delivery', 'Pickup']),
  );
});

it('loads finished orders as the user scrolls', async () => {
  const backend = connectAsUser();
  const params = {
    channel: MerchantChannelEnum.Delivery,
    orderParameterType: OrderParameterType.Last,
    pageSize: 10,
    enabled: true,
  };
  const { result } = renderHookWithApp(() => usePreviousOrdersInfiniteScrollQuery({ params }));
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.pages.length).toBeGreaterThan(10));
  expect(result.current.hasNextPage).toBe(false);
  expect(backend.sent.at(-1)?.url).toBe(
    `${ORDERS}?channel=0&orderParameterType=1&pageSize=10&pageNo=2`,
  );
});

it('goes on after an answer that does not say which page it is, until one is empty', async () => {
  const backend = connectAsUser();
  backend.faults.add({ path: ORDERS, status: 200, body: { data: [{ orderId: '1' }] } });
  backend.faults.add({ path: ORDERS, status: 200, body: { data: [] } });
  const params = {
    channel: MerchantChannelEnum.Delivery,
    orderParameterType: OrderParameterType.Last,
    pageSize: 1,
    enabled: true,
  };
  const { result } = renderHookWithApp(() => usePreviousOrdersInfiniteScrollQuery({ params }));
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(result.current.data?.pages).toHaveLength(1);
});

it('tells a user without orders from an empty page', async () => {
  connectAsUser('3');
  expect(await activeOrders()).toBeNull();
});

it('shows an order only to whoever placed it', async () => {
  const backend = connectAsUser();
  const [order] = (await activeOrders()) ?? [];
  const id = order?.orderId ?? '';
  const detail = await answerOf(() => useOrderDetailQuery({ id, merchant: 'DELIVERY' }));
  expect(detail).toEqual(order);
  expect(backend.sent.at(-1)?.url).toBe(`${ORDERS}/DELIVERY/${id}?Latitude=&Longitude=`);
  expect(
    queryClient.getQueryData(['RESTAURANT', 'ORDER', 'ORDER_DETAIL', 'DELIVERY', id]),
  ).toBeDefined();

  queryClient.clear();
  connectAsUser('2');
  const { result } = renderHookWithApp(() => useOrderDetailQuery({ id, merchant: 'delivery' }));
  await waitFor(() => expect(result.current.error?.response?.status).toBe(404));
});

it.each([
  { id: '..', merchant: 'delivery' },
  { id: '1', merchant: '..' },
])('sends nothing for a link that would lead elsewhere: $merchant/$id', async (link) => {
  const backend = connectAsUser();
  const { result } = renderHookWithApp(() => useOrderDetailQuery(link));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(backend.sent).toEqual([]);
});

it('finds the last order at a restaurant, also with a channel of 0', async () => {
  const backend = connectAsUser();
  const filters = {
    sortAscending: true,
    totalPageCount: 1,
    pageSize: 1,
    channel: 0,
    searchText: '',
    orderParameterType: OrderParameterType.Last,
  };
  const last = await answerOf(() => useLastOrderQuery('tombul-burger-kizilay', filters));
  expect(last?.storeInfo?.id).toBe('tombul-burger-kizilay');
  expect(backend.sent[0]?.url).toBe(
    `${ORDERS}/last-order/tombul-burger-kizilay` +
      '?sortAscending=true&totalPageCount=1&pageSize=1&channel=0&orderParameterType=1',
  );
  expect(await answerOf(() => useLastOrderQuery('luferi-sinanpasa', filters))).toBeNull();
});

it('follows the courier until the order is there', async () => {
  jest.useFakeTimers();
  connectAsUser();
  const order = (await activeOrders())?.find(
    ({ courierInfo, statusInfo }) =>
      courierInfo?.courierType === 'Morvanta' &&
      statusInfo?.status === OrderStatusCodeEnum.OrderOnTheWay,
  );
  const { result } = renderHookWithApp(() => useGetCourierTracking(order?.orderId ?? '', true));
  const seenAt = new Set<number | undefined>();
  for (let looks = 0; looks < 20 && !result.current.data?.isDelivered; looks += 1) {
    await act(() => jest.advanceTimersByTimeAsync(5000));
    seenAt.add(result.current.data?.carrierLatitude);
  }
  expect(seenAt.size).toBeGreaterThan(4);
  expect(result.current.data).toMatchObject({ isAtAddress: true, isDelivered: true });

  await queryClient.invalidateQueries({ queryKey: orderKeyFactory.all });
  const left = await activeOrders();
  expect(left?.map(({ orderId }) => orderId)).not.toContain(order?.orderId);
});

it('hides the courier button of the delivered order alone', () => {
  const { result } = renderHookWithApp(() => [
    useGetCourierTrackingButtonStatus('1'),
    useGetCourierTrackingButtonStatus('2'),
    useGetCourierTrackingButtonStatus(undefined),
  ]);
  expect(result.current).toEqual([false, false, false]);
  act(() => hideCourierButton('1'));
  expect(result.current).toEqual([true, false, false]);
  expect(queryClient.getQueryData(['courierButtonstatus'])).toBe(true);
});

it('cancels only what the restaurant has not begun with', async () => {
  connectAsUser();
  const orders = (await activeOrders()) ?? [];
  const scheduled = orders.find(({ isCancelable }) => isCancelable);
  const onTheWay = orders.find(({ statusInfo }) => statusInfo?.status === 4);
  const onComplete = jest.fn();
  const { result } = renderHookWithApp(() => useCancelOrderMutation(onComplete));

  await act(() => result.current({ orderId: onTheWay?.orderId }));
  expect(onComplete).toHaveBeenLastCalledWith({ isSuccess: false });
  await act(() => result.current({ orderId: scheduled?.orderId, channel: '10' }));
  expect(onComplete).toHaveBeenLastCalledWith({ isSuccess: true });

  const id = scheduled?.orderId ?? '';
  const detail = await answerOf(() => useOrderDetailQuery({ id, merchant: 'Delivery' }));
  expect(detail.statusInfo?.status).toBe(OrderStatusCodeEnum.OrderCancelled);
});

it.each([
  ['the answer got lost', { loseAnswer: true }, true, undefined],
  ['the answer is empty', { text: '{}' }, true, undefined],
  ['the request got lost', { hangUp: true }, false, undefined],
  ['the back end refuses', { status: 400, body: {} }, false, 'Sipariş iptal edilemedi.'],
  ['nobody tells', { path: ORDERS, hangUp: true, times: 2 }, false, 'Beklenmeyen bir hata oluştu.'],
])('says what has become of an order when %s', async (_, fault, isCancelled, text) => {
  const backend = connectAsUser();
  const id = (await activeOrders())?.find(({ isCancelable }) => isCancelable)?.orderId ?? '';
  renderWithApp(<Toast />);
  const onComplete = jest.fn();
  const { result } = renderHookWithApp(() => ({
    order: useOrderDetailQuery({ id, merchant: 'Delivery' }).data,
    cancel: useCancelOrderMutation(onComplete),
  }));
  await waitFor(() => expect(result.current.order?.isCancelable).toBe(true));
  backend.faults.add({ path: `${ORDERS}/cancel-order`, ...fault });
  await act(() => result.current.cancel({ orderId: id }));
  if (text) expect(await screen.findByText(text)).toBeTruthy();
  else expect(onComplete.mock.calls).toEqual([[{ isSuccess: isCancelled }]]);
  expect(result.current.order?.isCancelable).toBe(!isCancelled);
});
