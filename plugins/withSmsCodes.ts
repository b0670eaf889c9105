import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** The library that reads codes from messages is built for an older Android unless it is told the app's. */
const withSmsCodes: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: [
        'ext.OtpVerify_compileSdkVersion = ext.compileSdkVersion',
        'ext.OtpVerify_minSdkVersion = ext.minSdkVersion',
      ].join('\n'),
      tag: 'sms-codes',
      anchor: /expo-root-project/,
      offset: 1,
      comment: '//',
    }).contents;
    return mod;
  });

export default withSmsCodes;
