import { spawnSync } from 'node:child_process';
import path from 'node:path';

const expo = path.join(__dirname, '../node_modules/.bin/expo');

type Settings = Record<string, string | undefined>;

/** Builds the app's bundles into a folder. Returns whether that worked; only a failure says more. */
export function exportApp(
  platforms: string[],
  folder: string,
  settings: Settings,
  options: string[] = [],
): boolean {
  const failure = tryExport(platforms, folder, settings, options);
  if (failure !== undefined) console.error(failure);
  return failure === undefined;
}

/** The same, for who wants to know why it has failed. */
export function tryExport(
  platforms: string[],
  folder: string,
  settings: Settings,
  options: string[] = [],
): string | undefined {
  const targets = platforms.flatMap((platform) => ['-p', platform]);
  const { status, stdout, stderr } = spawnSync(
    expo,
    ['export', ...targets, '--output-dir', folder, ...options],
    { env: { ...process.env, ...settings, CI: '1' }, encoding: 'utf8', maxBuffer: Infinity },
  );
  return status === 0 ? undefined : `${stdout}\n${stderr}`;
}
