const path = require('path');
const { withStorybook } = require('@storybook/react-native/metro/withStorybook');
const { getDefaultConfig } = require('expo/metro-config');
const { FileStore } = require('metro-cache');
const tsx = require('tsx/cjs/api');

// While developing, no environment is the same as an empty one: the build shows the component catalogue.
if (process.env.NODE_ENV !== 'production') process.env.EXPO_PUBLIC_ENV ??= '';
const isCatalogue = process.env.EXPO_PUBLIC_ENV === '';
if (!isCatalogue) refuseFaultySettings();
process.env.STORYBOOK_DISABLE_TELEMETRY = '1';

/** Ends a build that could do nothing for people: they would have it before anybody noticed. */
function refuseFaultySettings() {
  const { faultsOfBundle } = tsx.require('./scripts/releaseChecks.ts', __filename);
  // By this command Xcode and Gradle build the code into a package.
  const faults = faultsOfBundle(process.env, process.argv.includes('export:embed'));
  if (faults.length > 0) throw new Error(`${faults.join(' ')} README.md says what the app needs.`);
}

const config = getDefaultConfig(__dirname);

// Settings are written into the code while it is transformed, so each set of settings needs a cache
// of its own. The cache lies in this folder: two clones on one machine never share files.
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_') || name === 'FULLSTORY_ORG')
  .map(([name, value]) => `${name}=${value}`)
  .sort()
  .join('\n');
config.cacheStores = [new FileStore({ root: path.join(__dirname, 'node_modules/.cache/metro') })];

// Phones run each module when it is first needed: most are not until the first page stands.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, dependencies) => {
  const { transform, ...rest } = await getTransformOptions(entries, options, dependencies);
  return { ...rest, transform: { ...transform, inlineRequires: options.platform !== 'web' } };
};

// Development builds keep both branches of the entry. The catalogue's leaves the app's screens out, as the
// app's leaves the catalogue out.
if (isCatalogue) {
  config.resolver.resolveRequest = (context, moduleName, platform) =>
    moduleName === '#/app/App'
      ? { type: 'empty' }
      : context.resolveRequest(context, moduleName, platform);
}

module.exports = withStorybook(config, {
  enabled: isCatalogue,
  configPath: path.join(__dirname, '.rnstorybook'),
});
