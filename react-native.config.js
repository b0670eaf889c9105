const { existsSync } = require('node:fs');
const path = require('node:path');

const { loadProjectEnv } = require('@expo/env');

// Expo's own commands have read the settings in .env before. Those that link the libraries don't.
loadProjectEnv(__dirname, { silent: true });

const has = (file) => existsSync(path.join(__dirname, file));
const both = (setting) => ({ android: Boolean(setting), ios: Boolean(setting) });
const firebase = both(has('google-services.json') && has('GoogleService-Info.plist'));
const engagement = both(process.env.EXPO_PUBLIC_INSIDER_PARTNER_NAME);

/** The outside services' native parts. One stays out of a phone's project that lacks the service's settings. */
const services = {
  '@fullstory/react-native': both(process.env.FULLSTORY_ORG),
  '@react-native-firebase/analytics': firebase,
  '@react-native-firebase/app': firebase,
  '@react-native-firebase/messaging': firebase,
  '@react-native-firebase/remote-config': firebase,
  '@react-native-google-signin/google-signin': {
    android: Boolean(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID),
    ios: Boolean(process.env.GOOGLE_IOS_URL_SCHEME),
  },
  '@sentry/react-native': both(process.env.EXPO_PUBLIC_CRASH_REPORT_DSN),
  'react-native-adjust': both(process.env.EXPO_PUBLIC_ADJUST_TOKEN),
  'react-native-fbsdk-next': both(process.env.FACEBOOK_APP_ID),
  // On Android it starts only beside the messaging service.
  'react-native-insider': { ...engagement, android: engagement.android && firebase.android },
  'react-native-maps': both(process.env.GOOGLE_MAPS_KEY),
  // It has nothing for iPhones, which read codes by themselves.
  'react-native-otp-verify': { android: true, ios: false },
};

const dependencies = Object.entries(services).map(([library, isSetUp]) => {
  const left = Object.keys(isSetUp).filter((platform) => !isSetUp[platform]);
  return [library, { platforms: Object.fromEntries(left.map((platform) => [platform, null])) }];
});

module.exports = { dependencies: Object.fromEntries(dependencies) };
