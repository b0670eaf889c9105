import type * as LaunchLink from './launchLink';

/** The app's code, started anew. */
function start(): typeof LaunchLink {
  let code: typeof LaunchLink | undefined;
  jest.isolateModules(() => {
    code = require('./launchLink');
  });
  return code!;
}

it('gives what launched the app one turn, also when new code starts', () => {
  const { takeTurn, noteRestart } = start();
  expect([takeTurn(), takeTurn()]).toEqual([true, false]);
  noteRestart();
  expect(start().takeTurn()).toBe(false);
  expect(start().takeTurn()).toBe(true);
});
