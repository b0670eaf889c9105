// Makes what people get. `npm run release` writes the phones' projects for a new version in the stores, and notes in
// release.json what it was built with. `npm run update` makes new code for the phones that have that version.
import { loadProjectEnv } from '@expo/env';
import { createFingerprintAsync, SourceSkips } from '@expo/fingerprint';
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import { version } from '../package.json';
import { linkPaths } from '../src/app/navigation/linkPaths';
import { faultsOfCrashReports } from './crashReports';
import { exportApp } from './export';
import { faultsOfSettings, faultsOfUpdate, type Release, settingsIn } from './releaseChecks';

const NOTE = 'release.json';
const UPDATE = 'dist';
const SITE_FILE = 'build/apple-app-site-association';

/** Files of the operator's that are built into the packages. */
const OWN_FILES = [
  'code-signing/certificate.pem',
  'google-services.json',
  'GoogleService-Info.plist',
];
const readFiles = () => OWN_FILES.filter((file) => existsSync(file));

async function readFingerprint(): Promise<string> {
  const sourceSkips = SourceSkips.PackageJsonScriptsAll | SourceSkips.GitIgnore;
  // What `app.config.ts` makes of the links counts, not how their table is written.
  const ignorePaths = ['src/app/navigation/**'];
  return (await createFingerprintAsync('.', { sourceSkips, ignorePaths, silent: true })).hash;
}

const writeJson = (file: string, value: object) =>
  writeFileSync(file, `${JSON.stringify(value, undefined, 2)}\n`);

/** By this file a web site tells iPhones which of its addresses open the app. Android finds them in the package. */
const siteFile = () => ({
  applinks: {
    details: [
      {
        appIDs: ['YOUR_TEAM_ID.com.morvanta.app'],
        components: linkPaths().map((path) => ({ '/': path.replace(/\/$/, '/*') })),
      },
    ],
  },
});

async function release(): Promise<string[]> {
  const faults = [...faultsOfSettings(process.env), ...faultsOfCrashReports()];
  if (faults.length > 0) return faults;
  const { status } = spawnSync('npx', ['expo', 'prebuild', '--clean'], { stdio: 'inherit' });
  if (status !== 0) return ['The projects could not be written.'];
  const fingerprint = await readFingerprint();
  const settings = settingsIn(process.env);
  const note: Release = { version, settings, files: readFiles(), fingerprint };
  writeJson(NOTE, note);
  mkdirSync('build', { recursive: true });
  writeJson(SITE_FILE, siteFile());
  console.log(
    `Version ${version} can be built. Commit ${NOTE} with it: updates of its code need it.`,
  );
  return [];
}

async function update(): Promise<string[]> {
  if (!existsSync(NOTE)) return [`There is no ${NOTE}: check out a released version.`];
  const released = JSON.parse(readFileSync(NOTE, 'utf8')) as Release;
  const now = { version, files: readFiles(), fingerprint: await readFingerprint() };
  const faults = faultsOfUpdate(process.env, released, now);
  if (faults.length > 0) return faults;
  if (!exportApp(['android', 'ios'], UPDATE, {})) return ['The code could not be built.'];
  console.log(`New code for version ${version} lies in ${UPDATE}.`);
  return [];
}

async function main() {
  loadProjectEnv('.', { mode: 'production', silent: true });
  const faults = await (process.argv[2] === 'update' ? update() : release());
  faults.forEach((fault) => console.error(fault));
  process.exitCode = faults.length > 0 ? 1 : 0;
}

void main();
