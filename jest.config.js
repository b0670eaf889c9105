process.env.TZ = 'Europe/Istanbul';

const { watchPlugins, ...webPreset } = require('jest-expo/web/jest-preset');

const { watchPlugins: _, ...iosPreset } = require('jest-expo/ios/jest-preset');

const SOURCES = '\\.[jt]sx?$';

/** Compiles as the app is compiled: with the React Compiler, which keeps what code without it draws anew. */
function compiled({ transform }) {
  const [babelJest, options] = transform[SOURCES];
  const caller = { ...options.caller, supportsReactCompiler: true };
  const plugins = [require.resolve('./test/lateImports')];
  return { ...transform, [SOURCES]: [babelJest, { ...options, caller, plugins }] };
}

const shared = {
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};

module.exports = {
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
        '^#/(.*)$': '<rootDir>/src/$1',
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
      ...iosPreset,
      ...shared,
      displayName: 'iphone',
      transform: compiled(iosPreset),
      testMatch: ['<rootDir>/test/iphone/*.test.{ts,tsx}'],
      resolver: '<rootDir>/test/iphone/resolver.js',
      setupFiles: [...iosPreset.setupFiles, '<rootDir>/test/iphone/nativeModules.ts'],
      moduleNameMapper: {
        '^#/(.*)$': '<rootDir>/src/$1',
        '^@testing-library/react$': '@testing-library/react-native',
        '^@gorhom/bottom-sheet$': '<rootDir>/test/bottomSheet.tsx',
        ...iosPreset.moduleNameMapper,
      },
    },
    {
      ...shared,
      displayName: 'backend',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{backend,scripts}/**/*.test.ts'],
      transform: { '\\.tsx?$': 'babel-jest' },
      moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
