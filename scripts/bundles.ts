// Builds the bundles for both phones and starts each without a phone, as built into a package and as an update of it:
// `npm run bundles`. Nothing lands that does not start, whichever of the outside services a build lacks, or that starts
// too slowly.
import { getConfig } from 'expo/config';
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

import { ONBOARDING_SHOWN_KEY } from '../src/services/storage/storageKeys';
import { exportApp, tryExport } from './export';
import { MOST_MODULES, type Phone, startOnPhone } from './phones/startOnPhone';
import { developmentSettings } from './settings';

const FOLDER = 'build/phones';
const compiler = path.join(
  'node_modules/hermes-compiler/hermesc',
  { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string] ?? 'linux64-bin',
  'hermesc',
);
const PHONES: Phone['platform'][] = ['android', 'ios'];

/** The code calls these services, though their libraries' native parts are missing. */
const services = {
  FACEBOOK_APP_ID: '1',
  GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.1',
  GOOGLE_MAPS_KEY: 'key',
  EXPO_PUBLIC_ADJUST_TOKEN: 'token',
  EXPO_PUBLIC_CRASH_REPORT_DSN: 'https://key@crashes.example/1',
  EXPO_PUBLIC_INSIDER_PARTNER_NAME: 'partner',
  EXPO_PUBLIC_MASTERPASS_MERCHANT_ID: '1',
};

/** Phones get no code but what their own compiler takes. */
const compile = (bundle: string) =>
  promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', `${bundle}.hbc`, bundle]);

async function start(platform: Phone['platform']) {
  const folder = path.join(FOLDER, '_expo/static/js', platform);
  const [name = ''] = readdirSync(folder);
  const bundle = path.join(folder, name);
  const isCompiled = compile(bundle);
  refuseLostSettings(readFileSync(bundle, 'utf8'));
  const startPage = (isUpdated: boolean) => {
    const kept = { [ONBOARDING_SHOWN_KEY]: true };
    const text = 'Nasıl sipariş vermek istersin?';
    return startOnPhone({ platform, bundle, isUpdated, kept, text });
  };
  // Beside others it would start more slowly, and so with more modules.
  const { modules, settings } = await startPage(false);
  const [updated] = await Promise.all([
    startPage(true),
    // The introduction at the first start.
    startOnPhone({ platform, bundle, text: 'Devam Et' }),
  ]);
  const builtIn = JSON.stringify(getConfig('.').exp.extra);
  if (settings !== builtIn || updated.settings !== builtIn) {
    const found = `${builtIn}: ${settings} as built, ${updated.settings} as updated`;
    throw new Error(`${platform}: the code doesn't find what is built in. ${found}`);
  }
  await isCompiled;
  console.log(`${platform} starts with ${modules} modules; ${MOST_MODULES} may run.`);
  if (modules > MOST_MODULES) {
    throw new Error(
      'The start page needs too much code. docs/adding-a-screen.md names `lazyPart`.',
    );
  }
}

/** `expo-constants` tells the settings that came with the code which runs, and with an update come none. */
function refuseLostSettings(code: string) {
  const [reader] = code.match(/^.*\.expoConfig\b.*$/m) ?? [];
  if (reader) {
    throw new Error(`After an update this finds nothing; use builtInSettings.ts.\n${reader}`);
  }
}

/** A release that nobody has set up would show people the component catalogue. */
function refuseWithoutSettings() {
  const nothing = { EXPO_PUBLIC_ENV: undefined, EXPO_NO_DOTENV: '1' };
  const failure = tryExport(['android'], `${FOLDER}-unset`, nothing);
  if (!failure?.includes('settings are missing: EXPO_PUBLIC_ENV')) {
    throw new Error(`A release without settings was not refused. ${failure ?? ''}`);
  }
}

async function main() {
  refuseWithoutSettings();
  console.log('Building the code of both phones. This takes a minute or two.');
  Object.assign(process.env, services);
  const settings = { ...developmentSettings('https://backend.example'), EXPO_PUBLIC_ENV: 'PROD' };
  if (!exportApp(PHONES, FOLDER, settings, ['--no-bytecode', '--no-minify'])) return 1;
  await Promise.all(PHONES.map(start));
  return 0;
}

main().then(
  (code) => process.exit(code),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
