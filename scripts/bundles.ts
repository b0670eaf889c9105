// Builds the bundles for both phones: `npm run bundles`. Nothing lands that does not build for them.
import { exportApp } from './export';
import { developmentSettings } from './settings';

const settings = { ...developmentSettings('https://backend.example'), EXPO_PUBLIC_ENV: 'PROD' };
process.exitCode = exportApp(['android', 'ios'], 'build/phones', settings) ? 0 : 1;
