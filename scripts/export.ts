import { spawnSync } from 'node:child_process';
import path from 'node:path';

const expo = path.join(__dirname, '../node_modules/.bin/expo');

/** Builds the app's bundles into a folder. Returns whether that worked. */
export function exportApp(
  platforms: string[],
  folder: string,
  settings: Record<string, string | undefined>,
): boolean {
  const targets = platforms.flatMap((platform) => ['-p', platform]);
  const { status } = spawnSync(expo, ['export', ...targets, '--output-dir', folder], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...settings, CI: '1' },
  });
  return status === 0;
}
