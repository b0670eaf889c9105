/*
 * Tests the request list through what a reader sees and presses. Each test writes its entries to
 * the shared diagnosticLog before rendering, since the list copies the log into its state on
 * mount. They cover search and status chips, rows that stay open while the log grows, and the
 * texts that are shown and shared.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { diagnosticLog } from '#/services/http/diagnosticLog';

import { press } from '#test/press';
import { LogDiagnosticBottomModalContent } from './LogDiagnosticBottomModalContent';
import { logEntry } from './sampleLog';

/**
 * The entries have the statuses 200, 404 and 0, and the last one gets no chip.
 */
const log = [
  logEntry({ url: 'cart/Summary' }),
  logEntry({ url: 'stores', status: 404 }),
  logEntry({ url: 'cart/items', status: 0, isError: true, errorCode: 'ERR_NETWORK', response: {} }),
];

function open(entries = log) {
  diagnosticLog.write(entries);
  render(<LogDiagnosticBottomModalContent />);
}

/**
 * This goes through the fixed log, so the result has the log's order and leaves out paths that
 * only a test itself added.
 */
const paths = () => log.map(({ url }) => url).filter((url) => screen.queryByText(url));
const chips = () =>
  [...document.querySelectorAll('[aria-pressed]')].map((chip) => chip.textContent);
const search = (text: string) => userEvent.type(screen.getByPlaceholderText('Search'), text);

it('searches paths from three letters on, and offers the statuses of what it found', async () => {
  open();
  expect(chips()).toEqual(['200', '404']);
  await search('SU');
  // Two letters are too few to filter. The next letter is added to the same field and makes it
  // "SUM", which finds "Summary" whatever the case.
  expect(paths()).toEqual(['cart/Summary', 'stores', 'cart/items']);
  await search('M');
  expect(paths()).toEqual(['cart/Summary']);
  // Only a 200 is left, and a single status offers no choice.
  expect(chips()).toEqual([]);
});

it('shows one status until its chip is pressed again, also when a search finds nothing', async () => {
  open();
  await press('404');
  expect(paths()).toEqual(['stores']);
  expect(chips()).toEqual(['200', '404']);
  await search('cart');
  // The chosen 404 still holds during the search, and the only 404 has no "cart" in its path.
  expect(paths()).toEqual([]);
  expect(chips()).toEqual([]);
  await userEvent.clear(screen.getByPlaceholderText('Search'));
  await press('404');
  expect(paths()).toHaveLength(3);
});

it('keeps the open request open while new ones arrive', async () => {
  open();
  await press(/stores/);
  diagnosticLog.write([logEntry({ url: 'new' }), ...log]);
  // The list shows what it read on mount. Typing makes it read again, and one letter is too short
  // to hide anything.
  expect(screen.queryByText('new')).toBeNull();
  await search('s');
  expect(screen.getByText('new')).toBeTruthy();
  // The row for "stores" had key 3 - 1 = 2 and now has 4 - 2 = 2, so React keeps it and its open
  // state.
  expect(screen.getByRole('button', { expanded: true, name: /stores/ })).toBeTruthy();
});

it('tells all about a request, and shares any part of it whole', async () => {
  // Laid out one member a line, this makes 302 lines with the brackets, more than the 200 a
  // section displays.
  const lines = Array.from({ length: 300 }, (_, line) => line);
  open([logEntry({ response: { body: lines } })]);
  await press(/get-user-cart-summary/);
  expect(screen.getByText('02/03/2027 - 03:05:07.009')).toBeTruthy();
  expect(screen.queryByText('Error Code')).toBeNull();
  expect(screen.queryByText(/299/)).toBeNull();

  await press('Response Body');
  expect(screen.getByText(/299/)).toBeTruthy();
  await press('Share Response Body');
  await press('cURL Share');
  // The shares are recorded in the order of the presses. In the pattern, the part after "https:"
  // also runs across the language header.
  expect(recorded('phone', 'shareText').map(({ values }) => values)).toEqual([
    [JSON.stringify(lines, null, 1)],
    [expect.stringMatching(/^curl -X POST "https:.*" -d '{"channel":1}'$/)],
  ]);
});

it('says why a request got no answer', async () => {
  open([logEntry({ url: 'lost', status: 0, isError: true, errorCode: 'ERR', screen: '' })]);
  await press(/lost/);
  expect(screen.getByText('ERR')).toBeTruthy();
  expect(screen.queryByText('Screen')).toBeNull();
});
