// Builds the bundles for both phones and starts each without a phone: `npm run bundles`. Nothing lands that does not
// start, whichever of the outside services a build lacks, or that starts too slowly.
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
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
  // The introduction at the first start, then the start page.
  await startOnPhone({ platform, bundle, text: 'Devam Et' });
  const kept = { [ONBOARDING_SHOWN_KEY]: true };
  const text = 'Nasıl sipariş vermek istersin?';
  const modules = await startOnPhone({ platform, bundle, kept, text });
  await isCompiled;
  console.log(`${platform} starts with ${modules} modules; ${MOST_MODULES} may run.`);
  if (modules > MOST_MODULES) {
    throw new Error(
      'The start page needs too much code. docs/adding-a-screen.md names `lazyPart`.',
    );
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
