import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withProjectBuildGradle,
  withSettingsGradle,
} from 'expo/config-plugins';

const REPOSITORY = 'https://mobilesdk.useinsider.com/android';

const add = (text: string, lines: string, after: RegExp) =>
  CodeGenerator.mergeContents({
    src: text,
    newSrc: lines,
    tag: 'insider',
    anchor: after,
    offset: 1,
    comment: '//',
  }).contents;

/** Gives the Android project what the engagement service's library asks for. */
const withInsider: ConfigPlugin<{ partnerName: string }> = (config, { partnerName }) => {
  const withBuildFile = withSettingsGradle(config, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      "findProject(':react-native-insider')?.buildFileName = '../../../plugins/insider.gradle'",
      /^rootProject\.name/,
    );
    return mod;
  });
  const withRepository = withProjectBuildGradle(withBuildFile, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      `    maven { url '${REPOSITORY}'; content { includeGroup 'com.useinsider' } }`,
      /jitpack\.io/,
    );
    return mod;
  });
  const withPartner = withAppBuildGradle(withRepository, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      `        manifestPlaceholders.partner = '${partnerName}'`,
      /defaultConfig \{/,
    );
    return mod;
  });
  return withAndroidManifest(withPartner, (mod) => {
    // The app decides about its backups, whatever the library says of them.
    AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$['tools:replace'] =
      'android:allowBackup,android:dataExtractionRules,android:fullBackupContent';
    return mod;
  });
};

export default withInsider;
