/*
 * Checks what the phones' crash reports hand to Sentry. The library is replaced by a mock that
 * keeps the options of init, and the tests then call the hooks among them as the library would.
 */
import type * as CrashReports from './crashReports';

/**
 * Jest lifts the mock below above this line, and lets its factory use an outer variable only if
 * the name begins with "mock".
 */
const mockInit = jest.fn();
jest.mock('@sentry/react-native', () => ({
  init: (options: unknown) => mockInit(options),
  screenshotIntegration: () => 'pictures',
}));

// Tests get the browser's stand-in unless they name the phones' file.
const { startCrashReports } = jest.requireActual<typeof CrashReports>('./crashReports.ts');

const withoutSecrets = (text: string) => text.replace('secret', '');

function start(mayShowScreen = true) {
  startCrashReports({
    enabled: true,
    dsn: '',
    ignoreErrors: [],
    mayShowScreen: () => mayShowScreen,
    withoutSecrets,
  });
  // The calls pile up over the tests, so the newest one is read.
  return mockInit.mock.calls.at(-1)[0];
}

it('lets no picture be taken without asking', () => {
  expect(start()).toMatchObject({ attachScreenshot: false, integrations: ['pictures'] });
  expect(start(true).beforeScreenshot()).toBe(true);
  expect(start(false).beforeScreenshot()).toBe(false);
});

it('cleans every text of a report: steps, requests and errors', () => {
  const { beforeBreadcrumb, beforeSend } = start();
  const step = {
    message: 'secret',
    data: { url: 'a?secret', arguments: ['secret'], method: 'GET' },
  };
  // The console's arguments are gone altogether, the address is cleaned, and the method stays as
  // it was.
  expect(beforeBreadcrumb(step)).toEqual({ message: '', data: { url: 'a?', method: 'GET' } });

  const event = {
    message: 'secret',
    breadcrumbs: [step],
    exception: { values: [{ value: 'secret' }] },
  };
  const sent = beforeSend({ ...event, event_id: '1' });
  // What holds no text to clean has to pass through unchanged.
  expect(sent.event_id).toBe('1');
  expect(JSON.stringify(sent)).not.toContain('secret');
});
