// Takes a picture of a screen: `npm run look -- OrderDetail '{"orderId":"810001","merchant":"Delivery"}' --user 1`.
import { chromium, type Page } from '@playwright/test';
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { createBackend } from '../backend/createBackend';
import { serve } from '../backend/server';
import { drawBars, openScreen, phone, prepare } from '../e2e/phone';
import { APP_FOLDER, buildBrowserApp } from './browserApp';
import { findChromium } from './chromium';

const HELP = `npm run look -- ROUTE ['PARAMETERS'] [options]

  --user 1               signed in as this test user; without it, a guest
  --channel Pickup       Delivery (the usual one), Pickup, QR or Split
  --basket               with something in the channel's basket
  --set 'NAME {…}'       turns one of the back end's switches first, such as 'fault {"path":"…","status":500}'
  --press TEXT           presses what has this name, then takes the picture
  --fill 'LABEL=TEXT'    types into a field
  --width 320            a narrower or wider phone; without it, 390
  --height 2000          a taller phone, to see a long page whole
  --bars 24,48           a phone that draws bars of its own over the upper and lower edge, this high

--set, --press and --fill may stand several times; presses and texts happen in their order.
The pictures are in build/look.`;

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    user: { type: 'string' },
    channel: { type: 'string', default: 'Delivery' },
    basket: { type: 'boolean' },
    set: { type: 'string', multiple: true, default: [] },
    press: { type: 'string', multiple: true },
    fill: { type: 'string', multiple: true },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    bars: { type: 'string', default: '0,0' },
  },
});
const [route, parameters = '{}'] = positionals;
const { user, channel } = values;
const device = 'look-phone';

async function look() {
  if (!route) return console.log(HELP);
  await buildBrowserApp();
  const server = await serve(createBackend(), { app: APP_FOLDER });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({
      ...phone,
      viewport: { width: Number(values.width), height: Number(values.height) },
      geolocation: { latitude: 39.9208, longitude: 32.8541 },
      reducedMotion: 'reduce',
    });
    page.on('pageerror', (error) => console.log(`Uncaught: ${error.stack}`));
    page.on('console', (line) => line.type() === 'error' && console.log(`Console: ${line.text()}`));
    const [top = 0, bottom = 0] = values.bars.split(',').map(Number);
    await drawBars(page, top, bottom);
    await open(page, server.origin);
    for (const [act, text] of acts()) {
      await act(page, text);
      await settle(page);
    }
    console.log(await takePicture(page));
  } finally {
    await browser.close();
    await server.close();
  }
}

async function open(page: Page, origin: string) {
  const turn = async (name: string, body: object) => {
    const answer = await fetch(`${origin}/_test/${name}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${name}: ${await answer.text()}`);
    return (await answer.json()).data;
  };

  const session = await turn('session', { userId: user, deviceId: device });
  await prepare(page, { tokens: user ? session : undefined, device });
  if (values.basket) await turn('basket', { userId: user, deviceId: device, channel });
  for (const one of values.set) {
    const [, name = '', body = '{}'] = one.match(/^(\S+)\s*(.*)$/s) ?? [];
    await turn(name, JSON.parse(body || '{}'));
  }

  await page.goto(origin);
  const isOpen = await openScreen(page, route ?? '', JSON.parse(parameters), channel).catch(
    (error: Error) => {
      if (error.name !== 'TimeoutError') throw error;
    },
  );
  if (!isOpen) console.log('The app has not come past its start.');
  await settle(page);
}

/** Until no request is under way, and neither splash nor veil lies over the page. */
async function settle(page: Page) {
  await page.waitForLoadState('networkidle');
  await page
    .waitForFunction(
      () => !document.querySelector('[data-testid=splash], [data-testid=loading]'),
      undefined,
      { timeout: 10_000 },
    )
    .catch(() => console.log('The veil stays up.'));
  await page.waitForTimeout(400);
}

type Act = (page: Page, text: string) => Promise<void>;

const press: Act = async (page, text) => {
  const named = page
    .getByRole('button', { name: text })
    .or(page.getByText(text))
    .or(page.getByLabel(text));
  await named.locator('visible=true').last().click({ timeout: 5000 });
};

const fill: Act = async (page, text) => {
  const [label = '', ...value] = text.split('=');
  const field = page.getByLabel(label).or(page.getByPlaceholder(label));
  await field.locator('visible=true').last().fill(value.join('='), { timeout: 5000 });
};

const acts = () =>
  tokens.flatMap((token): [Act, string][] => {
    if (token.kind !== 'option' || !token.value) return [];
    if (token.name === 'press') return [[press, token.value]];
    return token.name === 'fill' ? [[fill, token.value]] : [];
  });

/** The phone's own bars, seen through as on Android. */
const BARS = `
  body::before, body::after {
    content: ''; position: fixed; left: 0; right: 0; z-index: 9999; background: #0004; pointer-events: none;
  }
  body::before { top: 0; height: env(safe-area-inset-top); }
  body::after { bottom: 0; height: env(safe-area-inset-bottom); }
`;

async function takePicture(page: Page): Promise<string> {
  const about = [
    route,
    user && `user ${user}`,
    channel,
    values.width !== '390' && values.width,
    ...acts().map(([, text]) => text),
  ];
  const name = about
    .filter(Boolean)
    .join('-')
    .replace(/[^\p{L}\p{N}]+/gu, '-');
  const file = `build/look/${name.slice(0, 100)}.png`;
  mkdirSync('build/look', { recursive: true });
  await page.addStyleTag({ content: BARS });
  await page.screenshot({ path: file });
  return file;
}

look().catch((error) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});
