import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { exportApp } from './export';
import { developmentSettings } from './settings';

/** Where the built browser app lies. Whatever serves it is its back end, too. */
export const APP_FOLDER = path.resolve('build/web');

const SOURCES = ['src', 'index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js'];
const LOCK = `${APP_FOLDER}.lock`;

/** Builds the app for the browser, unless the last build is of the same sources and settings. */
export async function buildBrowserApp(
  folder = APP_FOLDER,
  settings = developmentSettings('/'),
): Promise<void> {
  await takeTurn();
  try {
    const stampFile = `${folder}.json`;
    const stamp = JSON.stringify({ settings, changed: lastChange() });
    if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return;

    console.log('Building the app for the browser …');
    const newFolder = `${folder}.new`;
    if (!exportApp(['web'], newFolder, settings)) {
      throw new Error('The app could not be built for the browser.');
    }
    rmSync(folder, { recursive: true, force: true });
    renameSync(newFolder, folder);
    writeFileSync(stampFile, stamp);
  } finally {
    rmSync(LOCK, { force: true });
  }
}

/** A folder changes when one of its files goes. */
function lastChange(): number {
  const files = [...SOURCES, 'package-lock.json'].flatMap((name) =>
    statSync(name).isDirectory()
      ? [
          name,
          ...readdirSync(name, { recursive: true }).map((file) => path.join(name, String(file))),
        ]
      : [name],
  );
  return Math.max(...files.map((file) => statSync(file).mtimeMs));
}

/** One build at a time: others wait for it, and then find it done. */
async function takeTurn() {
  mkdirSync(path.dirname(LOCK), { recursive: true });
  for (;;) {
    try {
      return writeFileSync(LOCK, String(process.pid), { flag: 'wx' });
    } catch {
      if (!isHeld()) rmSync(LOCK, { force: true });
      else await sleep(300);
    }
  }
}

function isHeld(): boolean {
  try {
    return process.kill(Number(readFileSync(LOCK, 'utf8')), 0);
  } catch {
    return false;
  }
}
