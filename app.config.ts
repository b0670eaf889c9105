import type { ExpoConfig } from 'expo/config';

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
  experiments: { reactCompiler: true },
};

export default config;
