import { copyFileSync, mkdirSync } from 'node:fs';
import path from 'node:path';

import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidColors,
  withAndroidManifest,
  withDangerousMod,
  withMainApplication,
} from 'expo/config-plugins';

const DRAWABLES = 'app/src/main/res/drawable-xxxhdpi';
const CHANNEL = 'notifications';

/** Phones of today show each channel under its name in their settings. Older ones know none. */
const CREATE_CHANNEL = `
    if (android.os.Build.VERSION.SDK_INT >= 26) {
      getSystemService(android.app.NotificationManager::class.java).createNotificationChannel(
        android.app.NotificationChannel("${CHANNEL}", "Bildirimler", android.app.NotificationManager.IMPORTANCE_DEFAULT)
      )
    }`.slice(1);

interface NotificationSettings {
  /** White on nothing, 96 pixels wide. */
  icon: string;
  color: string;
}

/** Has Android show push messages with the app's sign, and in a channel with a name. */
const withNotifications: ConfigPlugin<NotificationSettings> = (config, { icon, color }) => {
  const withIcon = withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = path.join(platformProjectRoot, DRAWABLES);
      mkdirSync(folder, { recursive: true });
      copyFileSync(path.join(projectRoot, icon), path.join(folder, 'notification_icon.png'));
      return mod;
    },
  ]);
  const withColor = withAndroidColors(withIcon, (mod) => {
    mod.modResults = AndroidConfig.Colors.assignColorValue(mod.modResults, {
      name: 'notification_color',
      value: color,
    });
    return mod;
  });
  const withChannel = withMainApplication(withColor, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: CREATE_CHANNEL,
      tag: 'notification-channel',
      anchor: /^ *loadReactNative\(this\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return mod;
  });
  return withAndroidManifest(withChannel, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const add = (name: string, kind: 'resource' | 'value', value: string) => {
      const item = {
        'android:name': `com.google.firebase.messaging.default_notification_${name}`,
        [`android:${kind}`]: value,
        // The library names some of them, too.
        'tools:replace': `android:${kind}`,
      };
      application['meta-data'] = [...(application['meta-data'] ?? []), { $: item }];
    };
    add('icon', 'resource', '@drawable/notification_icon');
    add('color', 'resource', '@color/notification_color');
    add('channel_id', 'value', CHANNEL);
    return mod;
  });
};

export default withNotifications;
