import { act, waitFor } from '@testing-library/react';
import { CanceledError } from 'axios';

import { RequestMethodEnum } from '#/services/endpoints/endpoints';
import { queryClient } from '#/services/query/queryClient';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { connectAsGuest, connectBackend } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { diagnosticLog } from './diagnosticLog';
import { httpClient } from './httpClient';
import { useFetchByInfinityQuery } from './useFetchByInfinityQuery';
import { useFetchByMutation } from './useFetchByMutation';
import { useFetchByQuery } from './useFetchByQuery';

const PATH = 'mv/merchant/api/v1/server-status/getserverstatus';

it('sends the fixed headers, a new correlation id each time, and the token of the moment', async () => {
  const backend = connectBackend();
  await answerOf(() => useFetchByQuery({ queryKey: ['first'], path: PATH }));
  setItemToStorage(StorageKeyEnum.Token, 'abc');
  await answerOf(() => useFetchByQuery({ queryKey: ['second'], path: PATH }));

  const [first, second] = backend.sent.map(({ headers }) => headers);
  expect(first).toMatchObject({ 'device-type': '2', language: 'tr-TR', 'app-version': '1.0.0' });
  expect(first).not.toHaveProperty('authorization');
  expect(second?.authorization).toBe('Bearer abc');
  expect(second?.['session-id']).toBe(first?.['session-id']);
  expect(second?.['correlation-id']).not.toBe(first?.['correlation-id']);
});

it('keeps the whole body in the cache and gives the data', async () => {
  connectBackend();
  const data = await answerOf(() => useFetchByQuery({ queryKey: ['status'], path: PATH }));
  expect(data).toEqual({ moveOnNextStep: true });
  expect(queryClient.getQueryData(['status'])).toEqual({ data });
});

it.each([
  [
    { data: { name: 'Deniz', email: null, places: [{ id: 1, note: null }, null] }, message: null },
    { name: 'Deniz', places: [{ id: 1 }] },
  ],
  [{ data: null }, null],
  [{}, null],
])('takes a field that is null for a missing one: %j', async (body, expected) => {
  connectBackend().faults.add({ path: PATH, status: 200, body });
  await answerOf(() => useFetchByQuery({ queryKey: ['gaps'], path: PATH }));
  expect(queryClient.getQueryData(['gaps'])).toStrictEqual({ data: expected });
});

it.each([
  [[{ id: 1, name: 'Kiraz' }, { id: 2 }, { id: 3, name: null }, null], [{ id: 1, name: 'Kiraz' }]],
  [null, []],
])('leaves out of a list what it could not show: %j', async (data, expected) => {
  connectBackend().faults.add({ path: PATH, status: 200, body: { data } });
  const useFruits = () =>
    useFetchByQuery<{ id: number; name: string }[]>({
      queryKey: ['fruits'],
      path: PATH,
      needs: ['id', 'name'],
    });
  expect(await answerOf(useFruits)).toEqual(expected);
});

it('fails after one attempt, whatever the caller asks for', async () => {
  const backend = connectBackend();
  backend.faults.add({ path: PATH, times: 9, status: 500 });
  const options = { queryKey: ['failing'], path: PATH, retry: 3, retryDelay: 1 };
  const { result } = renderHookWithApp(() => useFetchByQuery(options));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(backend.sent).toHaveLength(1);
});

it('calls only the first look of a page loading, and keeps its failure until there is an answer', async () => {
  const { faults } = connectBackend();
  const useStatus = () => useFetchByQuery({ queryKey: ['status'], path: PATH });
  const { result } = renderHookWithApp(useStatus);
  faults.add({ path: PATH, status: 500 });
  expect(result.current).toMatchObject({ isLoading: true, isError: false });
  await waitFor(() => expect(result.current.isError).toBe(true));
  const { error } = result.current;

  const letGo = faults.hold(PATH, { status: 500 });
  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isFetching).toBe(true));
  expect(result.current).toMatchObject({
    isLoading: false,
    isPending: false,
    isError: true,
    error,
  });
  // It is the first look of a page that opens by now.
  expect(renderHookWithApp(useStatus).result.current).toMatchObject({
    isLoading: true,
    isError: false,
  });
  letGo();

  await waitFor(() => expect(result.current.errorUpdateCount).toBe(2));
  act(() => void result.current.refetch());
  await waitFor(() =>
    expect(result.current).toMatchObject({ isError: false, data: { moveOnNextStep: true } }),
  );
});

it('gives a request up, and calls it no failure, when nobody waits for its answer any more', async () => {
  const givenUp = new Promise<void>((resolve) => {
    httpClient.defaults.adapter = (request) =>
      new Promise((_, reject) => {
        request.signal?.addEventListener?.('abort', () => {
          reject(new CanceledError());
          resolve();
        });
      });
  });
  const hook = renderHookWithApp(() => useFetchByQuery({ queryKey: ['left'], path: PATH }));
  await waitFor(() => expect(hook.result.current.isFetching).toBe(true));
  hook.unmount();
  await givenUp;
  await act(async () => undefined);
  expect(queryClient.getQueryState(['left'])).toMatchObject({ fetchStatus: 'idle', error: null });
  expect(diagnosticLog.read()).toEqual([]);
});

it('joins the pages of a list and asks for no page after the last', async () => {
  const backend = connectAsGuest();
  const answer = (pageNo: number, data: number[]) =>
    backend.faults.add({
      path: 'any/list',
      status: 200,
      body: { data, pagination: { pageNo, pageSize: 2, totalPageCount: 2 } },
    });
  answer(1, [1, 2]);
  answer(2, [3]);
  const { result } = renderHookWithApp(() =>
    useFetchByInfinityQuery<number>({ queryKey: ['list'], path: 'any/list?pageSize=2' }),
  );

  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current.data?.pages).toEqual([1, 2, 3]));
  expect(result.current.hasNextPage).toBe(false);
  expect(backend.sent.map(({ url }) => url)).toEqual([
    'any/list?pageSize=2&pageNo=1',
    'any/list?pageSize=2&pageNo=2',
  ]);
});

it.each([
  { method: RequestMethodEnum.GET, url: 'any/call?a=2&b=3', body: undefined },
  { method: RequestMethodEnum.POST, url: 'any/call', body: { a: 2, b: 3 } },
])(
  'lays a call’s variables over the fixed parameters with $method',
  async ({ method, ...sent }) => {
    const backend = connectAsGuest();
    backend.faults.add({ path: 'any/call', status: 200, body: { data: 'done' } });
    const { result } = renderHookWithApp(() =>
      useFetchByMutation<string, { a: number; b: number }>({
        method,
        path: 'any/call',
        params: { a: 1 },
      }),
    );
    await act(async () => {
      await expect(result.current.mutateAsync({ a: 2, b: 3 })).resolves.toEqual({ data: 'done' });
    });
    expect(backend.sent[0]).toMatchObject(sent);
  },
);

it('never sends a path that climbs to another endpoint', async () => {
  const backend = connectBackend();
  const path = 'mv/merchant/api/v1/orders/%2e%2e/tenant';
  const { result } = renderHookWithApp(() => useFetchByQuery({ queryKey: ['climbing'], path }));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(backend.sent).toHaveLength(0);
});
