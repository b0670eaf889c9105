import { isCancel } from 'axios';

import { beginSession } from '#/services/session/currentSession';
import { connectBackend } from '#test/connect';

import { hasNoAnswer, refusalOf, settle, untilAnswered } from './answer';
import { send } from './httpClient';

const PATH = 'mv/merchant/api/v1/server-status/getserverstatus';
const ask = () => send({ method: 'get', url: PATH });
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => 'done',
    (error: unknown) => error,
  );

it.each([
  ['a gateway’s page', { text: '<html><body>Welcome</body></html>' }],
  ['half an answer', { text: '{"data": {"moveOnNex' }],
  ['a text that is no record', { text: '"ok"' }],
  ['a gateway’s page that says 404', { status: 404, text: '<html></html>' }],
  [
    'a service that has failed',
    { status: 500, body: { message: 'An unexpected error occurred.' } },
  ],
  ['the general error', { status: 500, body: { message: 'unExpectedError' } }],
  ['silence', { hangUp: true }],
])('doesn’t know what became of a call after %s', async (_, fault) => {
  connectBackend().faults.add({ path: PATH, ...fault });
  const error = await failureOf(ask());
  expect(error).not.toBe('done');
  expect(hasNoAnswer(error)).toBe(true);
});

it.each([
  ['a reason', { status: 400, body: { message: 'UserHasMaxAddress' } }, 'UserHasMaxAddress'],
  ['no reason', { status: 403 }, undefined],
  [
    'a known reason of a service that has failed',
    { status: 500, body: { message: 'UserEmailUsed' } },
    'UserEmailUsed',
  ],
])('takes %s for a refusal', async (_, fault, message) => {
  connectBackend().faults.add({ path: PATH, ...fault });
  expect(refusalOf(await failureOf(ask()))).toMatchObject(message ? { message } : {});
});

it('takes an empty answer for one without data', async () => {
  connectBackend().faults.add({ path: PATH, text: '' });
  await expect(ask()).resolves.toEqual({ data: null });
});

it('looks what became of a call only where nobody knows', async () => {
  const look = jest.fn(async () => 'found');
  const { faults } = connectBackend();
  faults.add({ path: PATH, loseAnswer: true });
  await expect(settle(async () => (await ask()).data, look)).resolves.toBe('found');
  faults.add({ path: PATH, text: '{}' });
  await expect(settle(async () => (await ask()).data, look)).resolves.toBe('found');
  faults.add({ path: PATH, status: 400 });
  await expect(settle(async () => (await ask()).data, look)).rejects.toBeDefined();
  expect(look).toHaveBeenCalledTimes(2);
});

it.each([false, null, undefined])('takes %s from a look for "not done"', async (found) => {
  connectBackend().faults.add({ path: PATH, loseAnswer: true });
  await expect(settle<unknown>(ask, async () => found)).rejects.toMatchObject({
    isAxiosError: true,
  });
});

describe('an answer that comes to another session', () => {
  const askMeanwhile = async (change: () => void) => {
    const backend = connectBackend();
    const letGo = backend.faults.hold(PATH);
    const heard = jest.fn();
    void failureOf(untilAnswered(ask)).then(heard);
    await new Promise(process.nextTick);
    change();
    letGo();
    await new Promise((resolve) => setTimeout(resolve));
    expect(backend.sent).toHaveLength(1);
    return heard;
  };

  it('reaches nobody after a sign-out', async () => {
    expect(await askMeanwhile(() => beginSession())).not.toHaveBeenCalled();
  });

  it('counts as given up after a sign-in, since the pages still wait', async () => {
    const heard = await askMeanwhile(() => beginSession({ keepsPages: true }));
    expect(isCancel(heard.mock.lastCall?.[0])).toBe(true);
  });
});
