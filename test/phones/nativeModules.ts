// Parts of the phone that the test environment lacks. A build without the services' settings has no app for them.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
jest.mock('@react-native-firebase/remote-config', () => ({}));
// Whoever is signed in stays so.
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItem: (key: string) => secrets.get(key) ?? null,
    setItem: (key: string, value: string) => void secrets.set(key, value),
  };
});
jest.mock('expo-application', () => ({ getAndroidId: () => 'phone' }));
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
// The store keeps its values in memory then, by itself.
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-otp-verify', () => ({
  addListener: () => ({ remove: () => undefined }),
  getHash: async () => ['hash'],
  getOtp: async () => true,
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ default: 'MapView', Marker: 'Marker', __esModule: true }));
jest.mock('lottie-react-native', () => 'Lottie');
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('expo-contacts/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: false, status: 'undetermined' }),
}));
