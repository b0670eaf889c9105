import { spawnSync } from 'node:child_process';
import path from 'node:path';

const expo = path.join(__dirname, '../node_modules/.bin/expo');

/** Builds the app's bundles into a folder. Returns whether that worked; only a failure says more. */
export function exportApp(
  platforms: string[],
  folder: string,
  settings: Record<string, string | undefined>,
  options: string[] = [],
): boolean {
  const targets = platforms.flatMap((platform) => ['-p', platform]);
  const { status, stdout, stderr } = spawnSync(
    expo,
    ['export', ...targets, '--output-dir', folder, ...options],
    { env: { ...process.env, ...settings, CI: '1' }, encoding: 'utf8', maxBuffer: Infinity },
  );
  if (status !== 0) console.error(stdout, stderr);
  return status === 0;
}
