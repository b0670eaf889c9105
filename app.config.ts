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

const config: ExpoConfig = {
  name: 'morvanta',
  slug: 'morvanta',
  version: '1.0.0',
  scheme: 'morvanta',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.morvanta.app',
    supportsTablet: false,
    usesAppleSignIn: true,
  },
  android: {
    package: 'com.morvanta.app',
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#FFFFFF',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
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
  ],
  experiments: { reactCompiler: true },
};

export default config;
