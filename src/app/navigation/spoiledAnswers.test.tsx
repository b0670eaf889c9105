import { screen, waitFor } from '@testing-library/react';

import type { RouteName } from '#/app/navigation/routeParameters';
import { queryClient } from '#/services/query/queryClient';
import type { Fault } from '#backend/core/faults';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { parameters } from '#test/phones/parameters';
import { settled } from '#test/render';

import { routeTable } from './routeTable';

/** What comes back in place of a good answer, where something on the way or the service itself has damaged it. */
const SPOILED: Record<string, Partial<Fault>> = {
  'a gateway’s page': { status: 200, text: '<html><body>Welcome</body></html>' },
  'half an answer': { status: 200, text: '{"data": [{"id": "1", "na' },
  'an empty record': { status: 200, text: '{}' },
  nothing: { status: 204, text: '' },
  'lists with a null among their records': { nullEntries: true },
  'a refused token, once': { status: 401, times: 1 },
};

/** What people see and can read aloud: pages beneath are hidden. */
const visibleText = () =>
  screen
    .queryAllByText(/\S/, { ignore: 'style, script' })
    .filter((part) => !part.closest('[aria-hidden=true], [style*="display: none"]'))
    .map(({ textContent }) => textContent)
    .join(' · ');

/** Searches begin with an empty page, and the bank's own stands in a frame. */
const isForTyping = () =>
  screen.queryAllByRole('textbox').length > 0 || document.querySelector('iframe') !== null;

const hasWayOn = () =>
  screen.queryAllByRole('button').length + screen.queryAllByRole('tab').length > 0;

async function faultsOf(name: RouteName, spoiled: Partial<Fault>): Promise<string[]> {
  const backend = await openScreen('Split', undefined, { user: '1', basket: true });
  // What the start has asked for would stand in for the answers of the page.
  queryClient.removeQueries({
    type: 'inactive',
    predicate: ({ options }) => Boolean(options.queryFn),
  });
  for (const path of ['mv/', 'pay/']) backend.faults.add({ times: 999, ...spoiled, path });
  await goTo(name, parameters[name as keyof typeof parameters]);
  await settled();

  const text = visibleText();
  // Some say what is wrong, and lead back by themselves.
  const isStuck = await waitFor(() => expect(hasWayOn()).toBe(true), { timeout: 2000 }).then(
    () => false,
    () => true,
  );
  return [
    !text && !isForTyping() && 'is blank',
    isStuck && 'leads nowhere',
    /\b(null|undefined|NaN|Invalid Date)\b|\[object/.test(text) && `reads: ${text}`,
  ].filter((fault) => typeof fault === 'string');
}

it.each(
  (Object.keys(routeTable) as RouteName[]).flatMap((name) =>
    Object.entries(SPOILED).map(([kind, spoiled]) => ({ name, kind, spoiled })),
  ),
)('$name leaves people a way on after $kind', async ({ name, spoiled }) => {
  expect(await faultsOf(name, spoiled)).toEqual([]);
});
