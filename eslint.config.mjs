import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

import { bareNumbers } from './scripts/eslint-bare-numbers.mjs';
import { importCircles } from './scripts/eslint-import-circles.mjs';
import { importDirections } from './scripts/eslint-import-directions.mjs';
import {
  dataImports,
  realTime,
  screenImports,
  touchables,
  wordsAndColours,
} from './scripts/eslint-house-rules.mjs';

export default tseslint.config(
  {
    ignores: [
      'node_modules',
      'dist',
      'build',
      '.expo',
      'ios',
      'android',
      '.rnstorybook/storybook.requires.ts',
    ],
  },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: {
      house: {
        rules: {
          'import-directions': importDirections,
          'import-circles': importCircles,
          'bare-numbers': bareNumbers,
        },
      },
    },
    rules: {
      'house/import-directions': 'error',
      'house/import-circles': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
      'no-console': 'error',
      eqeqeq: 'error',
    },
  },
  {
    // React ignores default properties on function components, so the app-wide touch defaults live in a
    // touchable of our own.
    files: ['src/**/*.tsx'],
    ignores: ['src/ui/Touchable/**'],
    rules: { '@typescript-eslint/no-restricted-imports': ['error', { paths: touchables }] },
  },
  {
    // It reads types, which takes time: only where pages are drawn.
    files: ['src/{app,features,ui}/**/*.tsx'],
    ignores: ['**/*.{test,stories}.*'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: { 'house/bare-numbers': 'error' },
  },
  // The compiler skips what it cannot read yet: that would be drawn anew with every change around it.
  { files: ['src/{app,features,ui}/**'], rules: { 'react-hooks/todo': 'error' } },
  {
    files: ['src/{app,features}/**/*.{ts,tsx}'],
    ignores: ['**/*.{test,stories}.*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': ['error', { paths: screenImports }],
      'no-restricted-syntax': ['error', ...wordsAndColours],
    },
  },
  {
    files: ['src/features/*/{data,rules}/**'],
    ignores: ['**/*.test.*'],
    rules: { '@typescript-eslint/no-restricted-imports': ['error', { paths: dataImports }] },
  },
  {
    files: [
      '*.js',
      'scripts/**',
      'backend/**',
      'e2e/**',
      'pictures/**',
      'test/**',
      '**/*.test.*',
      '.rnstorybook/**',
    ],
    rules: { 'no-console': 'off', '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['test/**', 'e2e/**', '**/*.test.*'],
    rules: { 'no-restricted-syntax': ['error', ...realTime] },
  },
  {
    // The journeys' runner names its own function `use`.
    files: ['e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    files: [
      'src/assets/**',
      'src/ui/Icon/**',
      'src/ui/PhoneInput/countries.ts',
      'index.ts',
      'src/services/logger/logger.ts',
    ],
    rules: { '@typescript-eslint/no-require-imports': 'off', 'no-console': 'off' },
  },
);
