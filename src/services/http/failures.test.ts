import { RequestMethodEnum } from '#/services/endpoints/endpoints';
import { type Backend, createBackend } from '#backend/createBackend';
import { type RunningServer, serve } from '#backend/server';

import { diagnosticLog } from './diagnosticLog';
import { httpClient, send } from './httpClient';

const PATH = 'mv/merchant/api/v1/server-status/getserverstatus';

let backend: Backend;
let server: RunningServer;

beforeEach(async () => {
  backend = createBackend();
  server = await serve(backend);
  httpClient.defaults.baseURL = server.origin;
});
afterEach(() => {
  jest.restoreAllMocks();
  return server.close();
});

async function failureOf(path = PATH) {
  const call = send({ method: RequestMethodEnum.GET, url: path });
  await expect(call).rejects.toBeDefined();
  return call.catch((error) => error);
}

it('gives a request up when its time has run out', async () => {
  httpClient.defaults.timeout = 50;
  const letGo = backend.faults.hold(PATH);
  const error = await failureOf();
  letGo();
  httpClient.defaults.timeout = 30000;

  expect(error.code).toBe('ECONNABORTED');
  expect(error.response).toBeUndefined();
  expect(diagnosticLog.read()).toMatchObject([
    { isError: true, errorCode: 'ECONNABORTED', status: 504, response: {} },
  ]);
});

it('tells a request without any answer from one that ran out of time', async () => {
  // The test browser writes broken connections to its console.
  jest.spyOn(console, 'error').mockImplementation();
  await server.close();
  expect((await failureOf()).response).toBeUndefined();
  expect(diagnosticLog.read()).toMatchObject([{ isError: true, status: 0, response: {} }]);
});

it('rejects with the answer of a failed call', async () => {
  const error = await failureOf('mv/merchant/api/v1/nothing-here');
  expect(error.response).toMatchObject({ status: 404, data: { message: 'NotFound' } });
  expect(diagnosticLog.read()).toMatchObject([
    { isError: true, status: 404, method: 'GET', response: { body: { message: 'NotFound' } } },
  ]);
});

it('says what kind a body is also where there is none', async () => {
  const url = 'pay/api/v1/wallet/get-wallet-list';
  const call = send({ method: RequestMethodEnum.POST, url });
  // Refused for its missing token, and not with 415.
  await expect(call).rejects.toMatchObject({ response: { status: 401 } });
});

it('keeps the latest 200 exchanges', async () => {
  await failureOf('first');
  diagnosticLog.change(([first]) => Array(200).fill(first));
  await failureOf('last');
  expect(diagnosticLog.read()).toHaveLength(200);
  expect(diagnosticLog.read()[0]?.url).toBe('last');
});
