/*
 * Checks which fault a path picks when several fit, and that a late answer doesn't hold up the
 * work behind it. The first test asks the fault list directly, the second sends a call through the
 * back end on fake timers.
 */
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';

const ORDERS = 'mv/merchant/api/v1/orders';

afterEach(() => jest.useRealTimers());

it('hits the path that is named whole before those that only begin so', async () => {
  const { faults } = createBackend();
  faults.add({ path: 'mv/', status: 500 });
  faults.add({ path: ORDERS, status: 400 });
  faults.add({ path: `${ORDERS}/add-order`, status: 409 });
  // Each fault hits once. The third path finds only "mv/" left, and by the fourth all are spent.
  const hits = [`${ORDERS}/add-order`, ORDERS, `${ORDERS}/last`, ORDERS];
  expect(hits.map((path) => faults.take(path)?.status)).toEqual([409, 400, 500, undefined]);
});

it('delivers an answer late, after the work is done', async () => {
  jest.useFakeTimers();
  const backend = createBackend();
  const path = 'mv/merchant/api/v1/user-order-note';
  backend.faults.add({ path, answerDelay: 5000 });
  const answered = jest.fn();
  const answer = askBackend(backend, '2', 'POST', path, { note: 'Zile basma' }).then(answered);

  await jest.advanceTimersByTimeAsync(4999);
  // One millisecond before the delay ends, the note is already stored.
  expect(backend.world.orderNotes.of('2')).toHaveLength(1);
  expect(answered).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await answer;
  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ status: 200 }));
});
