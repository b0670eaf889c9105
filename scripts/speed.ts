// Measures what people wait for, on a phone of five years ago: `npm run speed`. With a word behind it, only what has
// that word in its name: `npm run speed menu`. It fails where something takes longer than it may.
import { type Browser, chromium } from '@playwright/test';
import path from 'node:path';

import { createBackend } from '../backend/createBackend';
import { serve } from '../backend/server';
import { buildBrowserApp } from './browserApp';
import { findChromium } from './chromium';
import { developmentSettings } from './settings';
import { type Measurement, measurements, type WithPhone } from './speed/measurements';
import { withSlowPhone } from './speed/slowPhone';

const APP = path.resolve('build/speed');

/** Returns whether nobody waits for longer than they may have to. */
async function measureAll(): Promise<boolean> {
  const word = process.argv[2] ?? '';
  const wanted = measurements.filter(({ what }) => what.includes(word));
  if (wanted.length === 0) {
    throw new Error(
      [`Nothing has "${word}" in its name:`, ...measurements.map(({ what }) => what)].join('\n  '),
    );
  }
  let opened: Promise<Browser> | undefined;
  const openBrowser = async () => {
    await buildBrowserApp(APP, { ...developmentSettings('/'), EXPO_PUBLIC_ENV: 'PROD' });
    return chromium.launch({ executablePath: findChromium() });
  };

  const withPhone: WithPhone = async (use, switches = {}, watch) => {
    const browser = await (opened ??= openBrowser());
    const backend = createBackend();
    const { origin, close } = await serve(backend, { app: APP });
    try {
      for (const [name, body] of Object.entries(switches)) {
        await fetch(`${origin}/_test/${name}`, { method: 'POST', body: JSON.stringify(body) });
      }
      return await withSlowPhone({ browser, backend, origin, watch }, use);
    } finally {
      await close();
    }
  };

  const width = Math.max(...wanted.map(({ what }) => what.length));
  let isQuick = true;
  try {
    for (const measurement of wanted) {
      const { what, unit, allowed } = measurement;
      const figure = Math.round(await medianOf(measurement, withPhone));
      const columns = [what.padEnd(width), `${figure}`.padStart(6), `${allowed}`.padStart(6), unit];
      console.log(columns.join('  '), figure > allowed ? '  too much' : '');
      isQuick &&= figure <= allowed;
    }
    return isQuick;
  } finally {
    await (await opened)?.close();
  }
}

async function medianOf({ tries = 1, measure }: Measurement, withPhone: WithPhone) {
  const figures: number[] = [];
  while (figures.length < tries) figures.push(await measure(withPhone));
  return figures.sort((one, other) => one - other)[Math.floor(tries / 2)] ?? NaN;
}

// What was started without a phone keeps its timers.
measureAll().then(
  (isQuick) => process.exit(isQuick ? 0 : 1),
  (error) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  },
);
