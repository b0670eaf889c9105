// Lets this file take in others of the app.
import 'tsx/cjs';

import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';
import { linkPaths } from './src/app/navigation/linkPaths';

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
const hasFirebase = firebaseIos !== undefined && firebaseAndroid !== undefined;
const updatesCertificate = ownFile('./code-signing/certificate.pem');
const {
  UPDATES_URL,
  FACEBOOK_APP_ID,
  FACEBOOK_CLIENT_TOKEN,
  FULLSTORY_ORG,
  GOOGLE_MAPS_KEY,
  GOOGLE_IOS_URL_SCHEME,
  EXPO_PUBLIC_ADJUST_TOKEN,
  EXPO_PUBLIC_APP_PREFIX_URL,
  EXPO_PUBLIC_INSIDER_APP_GROUP,
  EXPO_PUBLIC_INSIDER_PARTNER_NAME,
  EXPO_PUBLIC_WEB_SITE_URL,
  SENTRY_AUTH_TOKEN,
} = process.env;

/** These services recognise phones by it. The store wants to hear of every app that may. */
const knowsAdvertisingId =
  hasFirebase ||
  Boolean(EXPO_PUBLIC_ADJUST_TOKEN || EXPO_PUBLIC_INSIDER_PARTNER_NAME || FACEBOOK_APP_ID);

/** Web sites whose links open the app. */
const linkHosts = [EXPO_PUBLIC_APP_PREFIX_URL, EXPO_PUBLIC_WEB_SITE_URL].flatMap((address) =>
  address?.startsWith('https://') ? [new URL(address).host] : [],
);

/** What the app sends to the operator, in Apple's words. The outside services' libraries tell theirs themselves. */
const collectedData = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'PreciseLocation',
  'PaymentInfo',
  'PurchaseHistory',
  'CustomerSupport',
  'UserID',
  'DeviceID',
].map((kind) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
}));

const LOCATION_USE =
  'Yakınındaki restoranları göstermek ve siparişini getirmek için konumuna ihtiyacımız var.';

const withNotifications: [string, object] = [
  './plugins/withNotifications.ts',
  { icon: './src/assets/app/notification-icon.png', color: '#E91D34' },
];

const config: ExpoConfig = {
  name: 'morvanta',
  slug: 'morvanta',
  version,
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
    entitlements: {
      // Without it the phone gives the app no address for push messages. Xcode writes "production" for the store.
      ...(hasFirebase && { 'aps-environment': 'development' }),
      ...(EXPO_PUBLIC_INSIDER_APP_GROUP && {
        'com.apple.security.application-groups': [EXPO_PUBLIC_INSIDER_APP_GROUP],
      }),
    },
    infoPlist: { CFBundleDevelopmentRegion: 'tr' },
    // It encrypts nothing but its connections, which needs no permission.
    config: { usesNonExemptEncryption: false },
    privacyManifests: { NSPrivacyCollectedDataTypes: collectedData },
  },
  android: {
    package: 'com.morvanta.app',
    googleServicesFile: firebaseAndroid,
    versionCode: versionCodeOf(version),
    // Libraries ask for these, and the app never needs them. It only reads contacts.
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      ...(knowsAdvertisingId ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      category: ['BROWSABLE', 'DEFAULT'],
      data: linkPaths().map((path) => ({
        scheme: 'https',
        host,
        [path.endsWith('/') ? 'pathPrefix' : 'path']: path,
      })),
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
        locationWhenInUsePermission: LOCATION_USE,
        locationAlwaysPermission: false,
        // Never shown: Apple wants a text for whatever a library could ask.
        locationAlwaysAndWhenInUsePermission: EXPO_PUBLIC_INSIDER_PARTNER_NAME
          ? LOCATION_USE
          : false,
        motionUsagePermission: 'Hareketlerin takip edilmez.',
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
        // Never shown either.
        microphonePermission: 'QR kodu okutulurken ses kaydedilmez.',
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
    [
      'expo-build-properties',
      {
        ios: {
          // Apps from Xcode 27 on end at their start without it.
          enableSceneSupport: true,
          // Firebase wants frameworks, and those cannot be built against React Native's ready-made one.
          ...(hasFirebase && { useFrameworks: 'static', buildReactNativeFromSource: true }),
        },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    './plugins/withLaunchOnce.ts',
    './plugins/withLinkedModules.ts',
    './plugins/withSendOnceClient.ts',
    './plugins/withSmsCodes.ts',
    // Every build for the store then sends the service what crash reports are read with.
    ...(SENTRY_AUTH_TOKEN ? ['@sentry/react-native'] : []),
    ...(hasFirebase ? ['@react-native-firebase/app', withNotifications] : []),
    ...withSettings('react-native-fbsdk-next', FACEBOOK_APP_ID, {
      appID: FACEBOOK_APP_ID,
      clientToken: FACEBOOK_CLIENT_TOKEN,
      displayName: 'morvanta',
      scheme: `fb${FACEBOOK_APP_ID}`,
      isAutoInitEnabled: true,
    }),
    ...withSettings('./plugins/withInsider.ts', EXPO_PUBLIC_INSIDER_PARTNER_NAME, {
      partnerName: EXPO_PUBLIC_INSIDER_PARTNER_NAME,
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
      version: '1.66.0',
      // The operator's settings switch it on.
      recordOnStart: false,
    }),
  ],
  // For src/platform/builtInSettings.ts.
  extra: {
    hasMapsKey: Boolean(GOOGLE_MAPS_KEY),
    hasFacebook: Boolean(FACEBOOK_APP_ID),
    // The scheme is the client id, written backwards.
    googleIosClientId: GOOGLE_IOS_URL_SCHEME?.split('.').reverse().join('.'),
  },
  experiments: { reactCompiler: true },
};

/** The store takes only packages with a higher number than the last: 10203 for 1.2.3. */
function versionCodeOf(text: string) {
  const [major = 0, minor = 0, patch = 0] = text.split('.').map(Number);
  return major * 10_000 + minor * 100 + patch;
}

/** The service's own set-up, where the build has its settings. */
function withSettings(plugin: string, isSet: string | undefined, settings: object) {
  return isSet ? ([[plugin, settings]] as [string, object][]) : [];
}

export default config;
