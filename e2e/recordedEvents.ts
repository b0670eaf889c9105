import { expect, type Page } from '@playwright/test';

import { adjustEventTokens } from '../src/analytics/adjustEventTokens';

/** To whom, which event, and what is in it. */
export type Event = [service: string, name: string, properties?: Record<string, unknown>];

const SERVICES = ['sessionRecording', 'eventAnalytics', 'engagement', 'attribution', 'appEvents'];

/** What the engagement service has calls of its own for. */
const VISITS = ['visitHomePage', 'visitProductPage', 'addedToCart', 'visitCartPage', 'purchase'];

interface RecordedCall {
  service: string;
  operation: string;
  values: unknown[];
}

/** All that the outside services were told: the page keeps it in their stand-ins. */
export const recordedCalls = async (page: Page): Promise<RecordedCall[]> =>
  JSON.parse(await page.evaluate(() => JSON.stringify(Reflect.get(window, 'recordedCalls'))));

/** No service learns the session's tokens, nor this. */
export async function expectUntold(page: Page, secret: RegExp): Promise<void> {
  const told = JSON.stringify(await recordedCalls(page));
  const tokens = await page.evaluate(() => [sessionStorage.Token, sessionStorage.RefreshToken]);
  expect(tokens).toEqual([expect.any(String), expect.any(String)]);
  for (const token of tokens) expect(told).not.toContain(token);
  expect(told).not.toMatch(secret);
}

export const eventsOf = (calls: RecordedCall[]): Event[] =>
  calls.map(eventOf).filter((event) => event !== undefined);

function eventOf({ service, operation, values }: RecordedCall): Event | undefined {
  const properties = Object(values.at(-1));
  if (operation === 'trackEvent') {
    const { token, parameters, revenue } = properties;
    const [name = token] = Object.entries(adjustEventTokens).find(([, own]) => own === token) ?? [];
    return [service, name, { ...Object.fromEntries(parameters), revenue: revenue?.amount }];
  }
  if (VISITS.includes(operation)) return [service, operation, properties];
  return /event$/i.test(operation) ? [service, String(values[0]), properties] : undefined;
}

/**
 * A line for each event, with the properties that the table names for it: the others would bury a difference.
 * Each service has its own order.
 */
export function linesOf(events: Event[], table: Event[]): string[][] {
  const lineOf = ([service, name, properties = {}]: Event) => {
    const rows = table.filter((row) => row[0] === service && row[1] === name);
    const named = new Set(rows.flatMap(([, , wanted = {}]) => Object.keys(wanted)));
    const fields = [...named].map((key) => `${key}=${JSON.stringify(properties[key])}`);
    return [name, ...fields].join(' ');
  };
  return SERVICES.map((service) => [
    service,
    ...events.filter(([own]) => own === service).map(lineOf),
  ]);
}
