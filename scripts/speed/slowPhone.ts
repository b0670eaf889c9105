import type { Browser, BrowserContext, CDPSession, Locator, Page } from '@playwright/test';

import type { Backend } from '../../backend/createBackend';
import { openScreen, phone, prepare } from '../../e2e/phone';

const DEVICE = 'slow-phone';
/** Kızılay, where most of the town's restaurants are. */
const PLACE = { latitude: 39.9208, longitude: 32.8541 };

/** A page on a phone that is four times slower than this machine. */
export interface SlowPhone {
  page: Page;
  /** Opens a screen of the app, as a press on the way there would. */
  open: (name: string, parameters?: object) => Promise<void>;
  /** Milliseconds from a press, or a key, until a condition holds and people see it. */
  timeFrom: <Value>(
    press: () => Promise<void>,
    isThere: (sight: Sight, value: Value) => boolean,
    value?: Value,
  ) => Promise<number>;
  /** The longest time without a new picture, in milliseconds, while something goes on. */
  longestPause: (work: () => Promise<void>) => Promise<number>;
  /** Scrolls to the end of the page in front, as quickly as a thumb does. */
  scrollToEnd: () => Promise<void>;
  /** What the app's objects take, in bytes, once all rubbish is gone. */
  memory: () => Promise<number>;
}

/** What a condition can ask about the page. */
interface Sight {
  /** What scrolls in the middle of the window. A veil above it hides it. */
  scroller: () => Element | undefined;
  /** The same, before the press. */
  scrollerBefore: Element | undefined;
}

interface Start {
  browser: Browser;
  backend: Backend;
  origin: string;
  /** Runs before anything is loaded. */
  watch?: (page: Page) => void;
}

/** Starts the app for a user who has everything, and waits for its start page. */
export async function withSlowPhone<Result>(
  { browser, backend, origin, watch }: Start,
  measure: (slowPhone: SlowPhone) => Promise<Result>,
): Promise<Result> {
  const context = await browser.newContext({ ...phone, geolocation: PLACE });
  try {
    const page = await context.newPage();
    watch?.(page);
    const tools = await slowDown(context, page);
    await prepare(page, { tokens: backend.world.sessions.openUser('1', DEVICE), device: DEVICE });
    await page.goto(origin);
    await channelCard(page).waitFor({ timeout: 60_000 });
    await page.getByTestId('splash').waitFor({ state: 'detached', timeout: 60_000 });
    await rest(page);
    return await measure(slowPhone(page, tools));
  } finally {
    await context.close();
  }
}

export const channelCard = (page: Page): Locator => page.getByRole('button', { name: /^Dorvel/ });

/** Until the page has caught its breath: a whole second of pictures without a pause, or ten with some. */
export const rest = (page: Page): Promise<void> => page.evaluate(`(${calm})()`);

async function slowDown(context: BrowserContext, page: Page): Promise<CDPSession> {
  // The script runner marks functions with their names, also those that are sent into the page.
  await page.addInitScript('globalThis.__name = (value) => value');
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return tools;
}

const slowPhone = (page: Page, tools: CDPSession): SlowPhone => ({
  page,

  open: async (name, parameters) => {
    await openScreen(page, name, parameters);
    await rest(page);
  },

  timeFrom: async (press, isThere, value) => {
    const code = `(${timeUntilSeen})(${scrollerInFront}, ${isThere}, ${JSON.stringify(value)})`;
    const [time] = await Promise.all([page.evaluate<number>(code), press()]);
    return time;
  },

  longestPause: async (work) => {
    await page.evaluate(`(${watchPictures})()`);
    await work();
    return page.evaluate('globalThis.longestPause()');
  },

  scrollToEnd: async () => {
    await page.mouse.move(195, 500);
    // To look for it anew with each step would be a pause of its own.
    await page.evaluate(`globalThis.scroller = (${scrollerInFront})()`);
    for (let last = -1, still = 0; still < 5;) {
      await page.mouse.wheel(0, 800);
      await page.waitForTimeout(60);
      const now = await page.evaluate<number>('globalThis.scroller?.scrollTop ?? 0');
      still = now === last ? still + 1 : 0;
      last = now;
    }
  },

  memory: async () => {
    // What the stand-ins of outside services keep for tests is none of the app's.
    await page.evaluate('recordedCalls.length = 0');
    await tools.send('HeapProfiler.collectGarbage');
    return sizeOfObjects(await heapSnapshot(tools));
  },
});

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  /** As many numbers for each node as there are fields. */
  nodes: number[];
}

async function heapSnapshot(tools: CDPSession): Promise<HeapSnapshot> {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  tools.on('HeapProfiler.addHeapSnapshotChunk', take);
  await tools.send('HeapProfiler.takeHeapSnapshot');
  tools.off('HeapProfiler.addHeapSnapshotChunk', take);
  return JSON.parse(chunks.join('')) as HeapSnapshot;
}

/** The browser's own, which grows with what it compiles anew because it runs often. */
const NOT_THE_APPS = ['code', 'native'];

function sizeOfObjects({ snapshot, nodes }: HeapSnapshot): number {
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let sum = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    const isApps = !NOT_THE_APPS.includes(types[0][nodes[node + type]!]!);
    if (isApps) sum += nodes[node + size]!;
  }
  return sum;
}

// What follows runs in the page.

function scrollerInFront(): Element | undefined {
  let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  while (element) {
    const isHigher = element.scrollHeight > element.clientHeight + 1;
    if (isHigher && /auto|scroll/.test(getComputedStyle(element).overflowY)) return element;
    element = element.parentElement;
  }
  return undefined;
}

function calm(): Promise<void> {
  const start = performance.now();
  let last = start;
  let since = start;
  return new Promise((resolve) => {
    const look = (now: number) => {
      if (now - last > 50) since = now;
      last = now;
      if (now - since > 1000 || now - start > 10_000) resolve();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
}

function timeUntilSeen(
  scroller: Sight['scroller'],
  isThere: (sight: Sight, value: unknown) => boolean,
  value: unknown,
): Promise<number> {
  const sight = { scroller, scrollerBefore: scroller() };
  let start: number | undefined;
  for (const press of ['pointerdown', 'keydown']) {
    addEventListener(press, (event) => (start ??= event.timeStamp), { capture: true, once: true });
  }
  return new Promise((resolve) => {
    const look = () => {
      if (start === undefined || !isThere(sight, value)) return requestAnimationFrame(look);
      // People see it before the next picture is begun.
      const from = start;
      return requestAnimationFrame((next) => resolve(next - from));
    };
    requestAnimationFrame(look);
  });
}

function watchPictures() {
  let last = performance.now();
  let longest = 0;
  let isWatching = true;
  const look = (now: number) => {
    longest = Math.max(longest, now - last);
    last = now;
    if (isWatching) requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(globalThis, {
    longestPause: () => {
      isWatching = false;
      return longest;
    },
  });
}
