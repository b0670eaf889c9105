/** What a release was built with, as `release.json` keeps it for the updates of its code. */
export interface Release {
  version: string;
  /** The names of the settings that were there. */
  settings: string[];
  /** Which of the operator's own files were there. */
  files: string[];
  /** Tells whether the phones' own side is still the same: libraries, rights, icons, what `app.config.ts` says. */
  fingerprint: string;
}

type Settings = Record<string, string | undefined>;

/** The operator's own: without one of these something in the app leads nowhere, or stays blank. */
const NEEDED = [
  'BASE_URL',
  'TENANT_ID',
  'APP_PREFIX_URL',
  'WEB_SITE_URL',
  'APP_STORE_URL',
  'PLAY_STORE_URL',
  'DOWNLOAD_LINK',
  'CONTENT_URL',
  'RECEIPT_LOGO_URL',
  'RECEIPT_OWNER',
  'RECEIPT_ADDRESS',
  'DIRECTIONS_URL',
  'DATA_PROTECTION_EMAIL',
  'PAYMENT_SERVICES_NOTICE',
  'COMMERCIAL_MESSAGES_NOTICE',
  'PROFILE_CONSENT_NOTICE',
  'DATA_RETENTION_NOTICE',
].map((name) => `EXPO_PUBLIC_${name}`);

/** Settings that only the phones' projects are made from. All others are written into the code. */
const FOR_PROJECTS = [
  'FACEBOOK_APP_ID',
  'FACEBOOK_CLIENT_TOKEN',
  'FULLSTORY_ORG',
  'GOOGLE_IOS_URL_SCHEME',
  'GOOGLE_MAPS_KEY',
  'SENTRY_AUTH_TOKEN',
  'UPDATES_URL',
];

export const settingsIn = (env: Settings): string[] =>
  Object.keys(env)
    .filter((name) => name.startsWith('EXPO_PUBLIC_') || FOR_PROJECTS.includes(name))
    .filter((name) => env[name])
    .sort();

function missingIn(env: Settings, needed: string[]): string[] {
  const missing = needed.filter((name) => !env[name]);
  return missing.length > 0 ? [`These settings are missing: ${missing.join(', ')}.`] : [];
}

/** What keeps these settings from being those of a release; nothing where all is well. */
export function faultsOfSettings(env: Settings, needed: string[] = NEEDED): string[] {
  return [
    ...missingIn(env, needed),
    env.EXPO_PUBLIC_ENV !== 'PROD' && 'EXPO_PUBLIC_ENV has to be PROD.',
    !env.EXPO_PUBLIC_BASE_URL?.startsWith('https://') &&
      'EXPO_PUBLIC_BASE_URL has to begin with https://.',
  ].filter((fault) => fault !== false);
}

/** What keeps a bundle from working. One for a package that people get in production needs all that a release needs. */
export const faultsOfBundle = (env: Settings, isForPackage: boolean): string[] =>
  isForPackage && env.EXPO_PUBLIC_ENV === 'PROD'
    ? faultsOfSettings(env)
    : missingIn(env, ['EXPO_PUBLIC_ENV', 'EXPO_PUBLIC_BASE_URL', 'EXPO_PUBLIC_TENANT_ID']);

/** What keeps new code from running on phones that have a release. */
export function faultsOfUpdate(env: Settings, release: Release, now: Omit<Release, 'settings'>) {
  const files = release.files.filter((file) => !now.files.includes(file));
  const faults = [
    ...faultsOfSettings(env, release.settings),
    files.length > 0 && `These files are missing: ${files.join(', ')}.`,
    now.version !== release.version &&
      `This is version ${now.version}, and the last release was ${release.version}.`,
  ].filter((fault) => fault !== false);
  // What is missing or of another version changes the phones' side, too.
  if (faults.length > 0 || now.fingerprint === release.fingerprint) return faults;
  return [
    'The phones’ side has changed since the release, as by a library, a right, an icon or another account: make a new version.',
  ];
}
