import { writeProjects } from './phoneProjects';

// A busy machine takes its time.
jest.setTimeout(300_000);

const settings = {
  EXPO_PUBLIC_APP_PREFIX_URL: 'https://app.example/',
  EXPO_PUBLIC_ADJUST_TOKEN: 'token',
  EXPO_PUBLIC_CRASH_REPORT_DSN: 'https://key@crashes.example/1',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: '1.apps.googleusercontent.com',
  EXPO_PUBLIC_INSIDER_APP_GROUP: 'group.example',
  EXPO_PUBLIC_INSIDER_PARTNER_NAME: 'partner',
  FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'token',
  FULLSTORY_ORG: 'organisation',
  GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.1',
  GOOGLE_MAPS_KEY: 'key',
  SENTRY_AUTH_TOKEN: 'token',
};
const files = {
  '.env': Object.entries(settings)
    .map(([name, value]) => `${name}=${value}`)
    .join('\n'),
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict /></plist>',
};

/** Their libraries want an account of the operator's. */
const services = [
  '@fullstory/react-native',
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/messaging',
  '@react-native-firebase/remote-config',
  '@react-native-google-signin/google-signin',
  '@sentry/react-native',
  'react-native-adjust',
  'react-native-fbsdk-next',
  'react-native-insider',
  'react-native-maps',
];
const servicesIn = (libraries: string[]) => libraries.filter((name) => services.includes(name));

const found = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ([, one]) => one);

const rightsIn = (manifest: string) =>
  found(manifest, /uses-permission android:name="([\w.]+)"\/>/g);

const questionsIn = (info: string) => found(info, /<key>NS(\w+)UsageDescription<\/key>/g);

it('builds each outside service into the phones’ projects only with its settings', async () => {
  const [bare, full] = await Promise.all([writeProjects({}), writeProjects(files)]);

  expect(servicesIn([...bare.libraries.android, ...bare.libraries.ios])).toEqual([]);
  expect(servicesIn(full.libraries.android)).toEqual(services);
  expect(servicesIn(full.libraries.ios)).toEqual(services);
  // The second parts of these two come by a list of their own.
  const second = /use_expo_modules!\(exclude: .*google-signin.*fbsdk/;
  expect([bare.pods, full.pods].map((pods) => second.test(pods))).toEqual([true, false]);
  const sendsCode = /sentry\.gradle/;
  expect([bare, full].map((one) => sendsCode.test(one.androidBuild))).toEqual([false, true]);

  // By this command metro.config.js knows that the code is for a package.
  expect(bare.androidBuild).toContain('bundleCommand = "export:embed"');
  expect(bare.iosBuild).toContain('BUNDLE_COMMAND=\\\"export:embed\\\"');

  expect(bare.mainActivity).toMatch(
    /onNewIntent[^]*onCreate[^]*LAUNCHED_FROM_HISTORY[^]*super.onCreate/,
  );

  // Of the operator's site the app opens its own pages alone.
  const addresses = found(full.manifest, /android:host="app.example" (.*)\/>/g);
  expect(addresses).toEqual(
    expect.arrayContaining(['android:pathPrefix="/home/"', 'android:path="/login"']),
  );
  expect(addresses.filter((address) => !/path(Prefix)?="\/./.test(address ?? ''))).toEqual([]);
  expect(full.entitlements).toContain('applinks:app.example');

  const pushes = /default_notification_channel_id" android:value="notifications"/;
  expect([bare, full].map(({ manifest }) => pushes.test(manifest))).toEqual([false, true]);
  expect(full.mainApplication).toContain('NotificationChannel("notifications"');
  expect(full.entitlements).toContain('group.example');

  const rights = [
    'android.permission.ACCESS_COARSE_LOCATION',
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.CAMERA',
    'android.permission.INTERNET',
    'android.permission.READ_CONTACTS',
    'android.permission.VIBRATE',
  ];
  expect(rightsIn(bare.manifest)).toEqual(rights);
  expect(rightsIn(full.manifest).filter((right) => !rights.includes(right ?? ''))).toEqual([
    'android.permission.ACCESS_NETWORK_STATE',
    'com.google.android.gms.permission.AD_ID',
  ]);

  const questions = [
    'Camera',
    'Contacts',
    'LocationWhenInUse',
    'Microphone',
    'Motion',
    'UserTracking',
  ];
  expect(questionsIn(bare.info)).toEqual(questions);
  expect(questionsIn(full.info)).toEqual(expect.arrayContaining(questions));
  // The libraries' own texts are English.
  expect(bare.info + full.info).not.toMatch(/>Allow |PRODUCT_NAME\) (to|would)/);
});
