process.env.TZ = 'Europe/Istanbul';

const { watchPlugins, ...webPreset } = require('jest-expo/web/jest-preset');

const SOURCES = '\\.[jt]sx?$';
const [babelJest, babelOptions] = webPreset.transform[SOURCES];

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
      transform: {
        ...webPreset.transform,
        [SOURCES]: [
          babelJest,
          {
            ...babelOptions,
            // The app is compiled with the React Compiler, which keeps what code without it draws anew.
            caller: { ...babelOptions.caller, supportsReactCompiler: true },
            plugins: [require.resolve('./test/lateImports')],
          },
        ],
      },
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/test/browser.ts', ...(webPreset.setupFiles ?? [])],
      setupFilesAfterEnv: ['<rootDir>/test/eachTest.ts', ...(webPreset.setupFilesAfterEnv ?? [])],
      moduleNameMapper: {
        '^react-native$': 'react-native-web',
        '^#/(.*)$': '<rootDir>/src/$1',
        // Nothing is drawn, so no font is loaded.
        '/fontFaces$': '<rootDir>/src/ui/theme/fontFaces.ts',
        '\\.css$': '<rootDir>/test/noStyles.js',
        '^@gorhom/bottom-sheet$': '<rootDir>/test/bottomSheet.tsx',
        '^react-native-gesture-handler/ReanimatedSwipeable$': '<rootDir>/test/swipeable.tsx',
        ...webPreset.moduleNameMapper,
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
