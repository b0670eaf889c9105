import { getOriginalEnv } from '@expo/env';
import { execFileSync } from 'node:child_process';
import path from 'node:path';

const TOOL = path.join(__dirname, '../node_modules/.bin/sentry-cli');

interface Known {
  auth: { type: string | null };
  config: { org: string | null; project: string | null };
}

/**
 * What keeps builds for the stores from sending the map of their code: it ends them. The tool that sends it reads `.env`
 * by rules of its own, so it is asked what it has found there.
 */
export function faultsOfCrashReports(
  folder = '.',
  env: Record<string, string | undefined> = process.env,
): string[] {
  if (!env.SENTRY_AUTH_TOKEN) return [];
  const answer = execFileSync(TOOL, ['info', '--config-status-json'], {
    cwd: folder,
    // Xcode and Gradle start it without what was read from `.env` here.
    env: { ...getOriginalEnv(env), NODE_ENV: 'production' },
    encoding: 'utf8',
    stdio: 'pipe',
  });
  const { auth, config }: Known = JSON.parse(answer);
  const found = {
    SENTRY_AUTH_TOKEN: auth.type,
    SENTRY_ORG: config.org,
    SENTRY_PROJECT: config.project,
  };
  const missing = Object.entries(found).flatMap(([name, value]) => (value ? [] : name));
  if (missing.length === 0) return [];
  return [
    `The crash reports' tool doesn't find ${missing.join(', ')}. It reads .env alone, and only down to a value that has ` +
      'blanks and stands in no quotes.',
  ];
}
