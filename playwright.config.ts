import { defineConfig } from '@playwright/test';

import { phone } from './e2e/phone';
import { findChromium } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/journeys',
  globalSetup: './e2e/buildApp.ts',
  fullyParallel: true,
  workers: 4,
  // A journey takes as long as its machine is busy: these only end what hangs.
  timeout: 600_000,
  retries: process.env.CI ? 2 : 0,
  expect: { timeout: 60_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    ...phone,
    actionTimeout: 60_000,
    testIdAttribute: 'data-testid',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
});
