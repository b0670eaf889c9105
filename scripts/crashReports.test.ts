import { loadProjectEnv } from '@expo/env';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { faultsOfCrashReports } from './crashReports';

const token = 'SENTRY_AUTH_TOKEN=token';
const owner = ['SENTRY_ORG=morvanta', 'SENTRY_PROJECT=app'];

it.each([
  ['all it needs', [token, ...owner], undefined],
  ['the token alone', [token], 'SENTRY_ORG, SENTRY_PROJECT.'],
  [
    'blanks without quotes above',
    ['EXPO_PUBLIC_RECEIPT_OWNER=Morvanta Gıda A.Ş.', token, ...owner],
    'SENTRY_AUTH_TOKEN, SENTRY_ORG, SENTRY_PROJECT.',
  ],
  ['blanks in quotes above', ['OWNER="Morvanta Gıda A.Ş."', token, ...owner], undefined],
  ['no token', ['OWNER=Morvanta Gıda A.Ş.'], undefined],
])('says before a build what its crash reports lack: %s', (_title, lines, missing) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'settings-'));
  writeFileSync(path.join(folder, '.env'), lines.join('\n'));
  // Nobody answers there.
  const env = { PATH: process.env.PATH, SENTRY_URL: 'http://127.0.0.1:1' };
  loadProjectEnv(folder, { systemEnv: env, silent: true });

  const faults = faultsOfCrashReports(folder, env);
  expect(faults).toEqual(missing ? [expect.stringContaining(`find ${missing}`)] : []);
  rmSync(folder, { recursive: true });
});
