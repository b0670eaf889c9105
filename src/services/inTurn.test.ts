import { inTurn } from './inTurn';
import { beginSession } from './session/currentSession';

const moment = () => new Promise((resolve) => setTimeout(resolve));

it.each([
  ['goes on after a sign-in', { keepsPages: true }, 1],
  ['is never done after a sign-out', {}, 0],
])('what waits for its turn %s', async (_, session, times) => {
  const oneByOne = inTurn();
  let end = () => {};
  void oneByOne(() => new Promise<void>((resolve) => (end = resolve)));
  const next = jest.fn().mockResolvedValue(undefined);
  void oneByOne(next);
  await moment();
  beginSession(session);
  end();
  await moment();
  expect(next).toHaveBeenCalledTimes(times);
});
