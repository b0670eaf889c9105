import { format } from 'node:util';

// The plain entry would tidy up by itself, before the page was looked at.
import { cleanup, configure } from '@testing-library/react/pure';

import { forgetRecorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { loadParts } from '#/ui/Screen/lazyPart';

import { pageFaults } from './pageFaults';

// The first screen of a file compiles all that it needs. On a busy machine that takes its time.
jest.setTimeout(900_000);
configure({ asyncUtilTimeout: 30_000 });
// What fails on a busy machine alone may try again; the first failure is still printed.
if (process.env.CI) jest.retryTimes(2, { logErrorsBeforeRetry: true });

const printError = console.error;
let errors: string[] = [];
/** What the libraries complain about is a fault of the app's. A test that expects it puts its own in place. */
console.error = (...values: unknown[]) => {
  errors.push(format(...values));
  printError(...values);
};

const printWarning = console.warn;
/** The navigator's library warns of functions among a route's parameters. Some pages live by them. */
console.warn = (...values: unknown[]) => {
  if (!String(values[0]).startsWith('Non-serializable values')) printWarning(...values);
};

// As on a phone that has been on for a while.
beforeAll(loadParts);

beforeEach(() => {
  errors = [];
});

afterEach(() => {
  // Whatever follows would wait for ever in a time that stands still. No test has to do it.
  jest.useRealTimers();
  const faults = navigationRef.isReady() ? pageFaults() : [];
  cleanup();
  beginSession();
  queryClient.clear();
  localStorage.clear();
  sessionStorage.clear();
  forgetRecorded();
  expect([...faults, ...errors]).toEqual([]);
});
