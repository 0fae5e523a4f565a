import { defineConfig } from '@playwright/test';
import { chromium } from './e2e/exportApp';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.road.ts',
  globalSetup: './e2e/exportApp.ts',
  outputDir: process.env.SERVALINE_EXPORT ? `${process.env.SERVALINE_EXPORT}-results` : 'test-results',
  workers: process.env.CI ? 4 : 3,
  fullyParallel: true,
  // A road that needs a second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 414, height: 736 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'America/Chicago',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromium },
  },
});
