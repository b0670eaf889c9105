const { availableParallelism } = require('node:os');

process.env.TZ = 'Europe/Istanbul';

const { watchPlugins, ...webPreset } = require('jest-expo/web/jest-preset');

const { watchPlugins: _ios, ...iosPreset } = require('jest-expo/ios/jest-preset');

const { watchPlugins: _android, ...androidPreset } = require('jest-expo/android/jest-preset');

const SOURCES = '\\.[jt]sx?$';

/** Compiles as the app is compiled: with the React Compiler, which keeps what code without it draws anew. */
function compiled({ transform }) {
  const [babelJest, options] = transform[SOURCES];
  const caller = { ...options.caller, supportsReactCompiler: true };
  const plugins = [require.resolve('./test/lateImports')];
  return { ...transform, [SOURCES]: [babelJest, { ...options, caller, plugins }] };
}

/** As in tsconfig.json. */
const aliases = { '^#/(.*)$': '<rootDir>/src/$1', '^#(test|backend)/(.*)$': '<rootDir>/$1/$2' };

const shared = {
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};

/** For tests that draw the app as a phone does. */
const phone = (preset) => ({
  ...preset,
  ...shared,
  transform: compiled(preset),
  resolver: '<rootDir>/test/phones/resolver.js',
  setupFiles: [...preset.setupFiles, '<rootDir>/test/phones/nativeModules.ts'],
  moduleNameMapper: {
    ...aliases,
    '^@testing-library/react$': '@testing-library/react-native',
    '^@gorhom/bottom-sheet$': '<rootDir>/test/bottomSheet.tsx',
    ...preset.moduleNameMapper,
  },
});

module.exports = {
  // A worker keeps what its tests have loaded: one that has grown starts anew. All together stay below 6 GB.
  maxWorkers: Math.max(1, Math.min(4, availableParallelism() - 1)),
  workerIdleMemoryLimit: '600MB',
  cacheDirectory: '<rootDir>/node_modules/.cache/jest',
  projects: [
    {
      ...webPreset,
      ...shared,
      displayName: 'app',
      transform: compiled(webPreset),
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/test/browser.ts', ...(webPreset.setupFiles ?? [])],
      setupFilesAfterEnv: [
        '<rootDir>/test/eachTest.ts',
        '<rootDir>/test/quickQueries.ts',
        ...(webPreset.setupFilesAfterEnv ?? []),
      ],
      moduleNameMapper: {
        '^react-native$': 'react-native-web',
        ...aliases,
        // Nothing is drawn, so no font is loaded.
        '/fontFaces$': '<rootDir>/src/ui/theme/fontFaces.ts',
        // Tests press and read at once.
        '/FinalTouchable$': '<rootDir>/src/ui/Touchable/FinalTouchable.tsx',
        '\\.css$': '<rootDir>/test/noStyles.js',
        '^@gorhom/bottom-sheet$': '<rootDir>/test/bottomSheet.tsx',
        '^react-native-gesture-handler/ReanimatedSwipeable$': '<rootDir>/test/swipeable.tsx',
        ...webPreset.moduleNameMapper,
      },
    },
    {
      ...phone(iosPreset),
      displayName: 'iphone',
      testMatch: ['<rootDir>/test/phones/*.test.{ts,tsx}'],
    },
    {
      ...phone(androidPreset),
      displayName: 'android',
      testMatch: ['<rootDir>/test/phones/everyRoute.test.tsx'],
    },
    {
      ...shared,
      displayName: 'backend',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{backend,scripts}/**/*.test.ts'],
      transform: { '\\.tsx?$': 'babel-jest' },
      moduleNameMapper: aliases,
    },
  ],
};
