import { copyFileSync, mkdirSync } from 'node:fs';
import path from 'node:path';

import {
  CodeGenerator,
  type ConfigPlugin,
  withDangerousMod,
  withMainApplication,
} from 'expo/config-plugins';

const FOLDER = 'app/src/main/java/com/morvanta/app';
const REGISTER =
  'com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(com.morvanta.app.SendOnceClient(this))';

/** Gives the Android app an HTTP client that sends nothing twice by itself. */
const withSendOnceClient: ConfigPlugin = (config) => {
  const withClient = withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = path.join(platformProjectRoot, FOLDER);
      mkdirSync(folder, { recursive: true });
      copyFileSync(
        path.join(projectRoot, 'plugins/SendOnceClient.java'),
        path.join(folder, 'SendOnceClient.java'),
      );
      return mod;
    },
  ]);
  return withMainApplication(withClient, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: `    ${REGISTER}`,
      tag: 'send-once-client',
      anchor: /^ *loadReactNative\(this\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return mod;
  });
};

export default withSendOnceClient;
