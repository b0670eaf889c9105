// Measures what people wait for, on a phone of five years ago: `npm run speed`. With a word behind it, only what has
// that word in its name: `npm run speed menu`.
import { chromium } from '@playwright/test';
import path from 'node:path';

import { createBackend } from '../backend/createBackend';
import { serve } from '../backend/server';
import { buildBrowserApp } from './browserApp';
import { findChromium } from './chromium';
import { developmentSettings } from './settings';
import { type Measurement, measurements, type WithPhone } from './speed/measurements';
import { withSlowPhone } from './speed/slowPhone';

const APP = path.resolve('build/speed');

async function measureAll() {
  const wanted = measurements.filter(({ what }) => what.includes(process.argv[2] ?? ''));
  await buildBrowserApp(APP, { ...developmentSettings('/'), EXPO_PUBLIC_ENV: 'PROD' });
  const browser = await chromium.launch({ executablePath: findChromium() });

  const withPhone: WithPhone = async (use, switches = {}, watch) => {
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
  try {
    for (const measurement of wanted) {
      const { what, unit, allowed } = measurement;
      const figure = Math.round(await medianOf(measurement, withPhone));
      const columns = [what.padEnd(width), `${figure}`.padStart(6), `${allowed}`.padStart(6), unit];
      console.log(columns.join('  '), figure > allowed ? '  too much' : '');
    }
  } finally {
    await browser.close();
  }
}

async function medianOf({ tries = 1, measure }: Measurement, withPhone: WithPhone) {
  const figures: number[] = [];
  while (figures.length < tries) figures.push(await measure(withPhone));
  return figures.sort((one, other) => one - other)[Math.floor(tries / 2)] ?? NaN;
}

measureAll().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
