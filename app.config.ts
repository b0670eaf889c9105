import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

const fontFile = (face: string) =>
  `node_modules/@expo-google-fonts/plus-jakarta-sans/${face}/PlusJakartaSans_${face}.ttf`;

// Each face also carries the bold one: Android would draw the system's font for a weight that is missing.
const faces = [
  { fontFamily: 'PlusJakartaSans-Regular', path: fontFile('400Regular'), weight: 400 },
  { fontFamily: 'PlusJakartaSans-Regular', path: fontFile('700Bold'), weight: 700 },
  { fontFamily: 'PlusJakartaSans-Medium', path: fontFile('500Medium'), weight: 500 },
  { fontFamily: 'PlusJakartaSans-Medium', path: fontFile('700Bold'), weight: 700 },
  { fontFamily: 'PlusJakartaSans-Bold', path: fontFile('700Bold'), weight: 700 },
];

/** Files that belong to the operator's accounts and stay out of the repository. A build without them works. */
const ownFile = (name: string) => (existsSync(name) ? name : undefined);
const firebaseIos = ownFile('./GoogleService-Info.plist');
const firebaseAndroid = ownFile('./google-services.json');
const updatesCertificate = ownFile('./code-signing/certificate.pem');
const {
  UPDATES_URL,
  FACEBOOK_APP_ID,
  FACEBOOK_CLIENT_TOKEN,
  FULLSTORY_ORG,
  GOOGLE_MAPS_KEY,
  GOOGLE_IOS_URL_SCHEME,
  EXPO_PUBLIC_APP_PREFIX_URL,
  EXPO_PUBLIC_WEB_SITE_URL,
} = process.env;

/** Web sites whose links open the app. */
const linkHosts = [EXPO_PUBLIC_APP_PREFIX_URL, EXPO_PUBLIC_WEB_SITE_URL].flatMap((address) =>
  address?.startsWith('https://') ? [new URL(address).host] : [],
);

const config: ExpoConfig = {
  name: 'morvanta',
  slug: 'morvanta',
  version: '1.0.0',
  runtimeVersion: { policy: 'appVersion' },
  scheme: 'morvanta',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.morvanta.app',
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: firebaseIos,
    associatedDomains:
      linkHosts.length > 0 ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    // Without it the phone gives the app no address for push messages.
    entitlements: firebaseIos ? { 'aps-environment': 'production' } : undefined,
    infoPlist: { CFBundleDevelopmentRegion: 'tr' },
  },
  android: {
    package: 'com.morvanta.app',
    googleServicesFile: firebaseAndroid,
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
      autoVerify: true,
    })),
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      monochromeImage: './src/assets/app/adaptive-icon-monochrome.png',
      backgroundColor: '#E91D34',
    },
  },
  web: { bundler: 'metro', output: 'single', lang: 'tr', favicon: './src/assets/app/favicon.png' },
  // New code is taken only when it was signed for the certificate in the package. Without one, none is.
  updates: {
    enabled: Boolean(UPDATES_URL && updatesCertificate),
    url: UPDATES_URL,
    checkAutomatically: 'NEVER',
    codeSigningCertificate: updatesCertificate,
    codeSigningMetadata: updatesCertificate ? { keyid: 'main', alg: 'rsa-v1_5-sha256' } : undefined,
  },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: faces.map(({ fontFamily, ...face }) => ({ fontFamily, fontDefinitions: [face] })),
        },
        ios: { fonts: ['400Regular', '500Medium', '700Bold'].map(fontFile) },
      },
    ],
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash.png', imageWidth: 150, backgroundColor: '#E91D34' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Yakınındaki restoranları göstermek ve siparişini getirmek için konumuna ihtiyacımız var.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Sana özel fırsatlar sunabilmek için iznine ihtiyacımız var.' },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'QR kodu okutabilmen için kamerana ihtiyacımız var.',
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-contacts',
      {
        contactsPermission: 'Rehberindeki kişilere para gönderebilmen için iznine ihtiyacımız var.',
      },
    ],
    'expo-apple-authentication',
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    'expo-secure-store',
    '@sentry/react-native',
    './plugins/withSendOnceClient.ts',
    ...(firebaseIos && firebaseAndroid ? ['@react-native-firebase/app'] : []),
    ...withSettings('react-native-fbsdk-next', FACEBOOK_APP_ID, {
      appID: FACEBOOK_APP_ID,
      clientToken: FACEBOOK_CLIENT_TOKEN,
      displayName: 'morvanta',
      scheme: `fb${FACEBOOK_APP_ID}`,
    }),
    ...withSettings('react-native-maps', GOOGLE_MAPS_KEY, {
      iosGoogleMapsApiKey: GOOGLE_MAPS_KEY,
      androidGoogleMapsApiKey: GOOGLE_MAPS_KEY,
    }),
    ...withSettings('@react-native-google-signin/google-signin', GOOGLE_IOS_URL_SCHEME, {
      iosUrlScheme: GOOGLE_IOS_URL_SCHEME,
    }),
    ...withSettings('@fullstory/react-native', FULLSTORY_ORG, {
      org: FULLSTORY_ORG,
      version: '1.28.0',
      // The operator's settings switch it on.
      recordOnStart: false,
    }),
  ],
  extra: {
    // Maps stay away without their key.
    hasMapsKey: Boolean(GOOGLE_MAPS_KEY),
    // The scheme is the client id, written backwards.
    googleIosClientId: GOOGLE_IOS_URL_SCHEME?.split('.').reverse().join('.'),
  },
  experiments: { reactCompiler: true },
};

/** The service's own set-up, where the build has its settings. */
function withSettings(plugin: string, isSet: string | undefined, settings: object) {
  return isSet ? ([[plugin, settings]] as [string, object][]) : [];
}

export default config;
