/*
 * Checks which faults are found in the settings of a release, of a bundle and of an update. The
 * cases start from one set of settings and one release that fit together, and change a single
 * thing, so that an expected fault can be traced to that change.
 */
import { faultsOfBundle, faultsOfSettings, faultsOfUpdate } from './releaseChecks';

const built = {
  EXPO_PUBLIC_ENV: 'PROD',
  EXPO_PUBLIC_BASE_URL: 'https://backend.example',
  EXPO_PUBLIC_ADJUST_TOKEN: 'token',
};
/**
 * Only the names of the settings are kept. An update is therefore held to what this release had,
 * not to the full list of needed settings.
 */
const release = {
  version: '1.2.3',
  settings: Object.keys(built),
  files: ['google-services.json'],
  fingerprint: 'a',
};

it('names what a release lacks', () => {
  // Only the first fault is taken, the one that lists missing names. They keep the order of the
  // needed list: BASE_URL is set and drops out, so TENANT_ID and APP_PREFIX_URL stand side by side
  // at its start.
  const [missing] = faultsOfSettings(built);
  expect(missing).toContain('EXPO_PUBLIC_TENANT_ID, EXPO_PUBLIC_APP_PREFIX_URL');
  expect(missing).not.toContain('BASE_URL');
});

// The tenant is set in each case, so a package for production still lacks the likes of
// APP_STORE_URL, while the shorter list for other bundles is met. An empty EXPO_PUBLIC_ENV counts
// as missing.
it.each([
  ['for production, in a package', 'PROD', true, /APP_STORE_URL/],
  ['for production, to be measured', 'PROD', false, undefined],
  ['for testers, in a package', 'TEST', true, undefined],
  ['for nobody in particular', '', true, /EXPO_PUBLIC_ENV/],
])('builds code %s, or names what it lacks', (_title, EXPO_PUBLIC_ENV, isForPackage, missing) => {
  const env = { ...built, EXPO_PUBLIC_TENANT_ID: 'tenant', EXPO_PUBLIC_ENV };
  const faults = faultsOfBundle(env, isForPackage);
  expect(faults).toEqual(missing ? [expect.stringMatching(missing)] : []);
});

// The last case changes the fingerprint, too, but expects one fault: fingerprints are compared
// only where nothing else was found. An emptied setting counts as missing, just like one that is
// not there.
it.each([
  ['the same settings and libraries', {}, {}, []],
  [
    'a service less',
    { EXPO_PUBLIC_ADJUST_TOKEN: '' },
    {},
    [/missing: EXPO_PUBLIC_ADJUST_TOKEN\.$/],
  ],
  ['settings for development', { EXPO_PUBLIC_ENV: 'DEV' }, {}, [/has to be PROD/]],
  ['an open line', { EXPO_PUBLIC_BASE_URL: 'http://here' }, {}, [/https/]],
  ['another version', {}, { version: '1.2.4' }, [/1\.2\.4.*1\.2\.3/]],
  ['another library', {}, { fingerprint: 'b' }, [/make a new version/]],
  [
    'a file less',
    {},
    { files: [], fingerprint: 'b' },
    [/^These files are missing: google-services\.json\.$/],
  ],
])('lets new code through to a release with %s, or says why not', (_title, env, now, faults) => {
  const found = faultsOfUpdate({ ...built, ...env }, release, { ...release, ...now });
  expect(found).toEqual(faults.map((fault) => expect.stringMatching(fault)));
});
