import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/install.mjs';

export default defineConfig({
  testDir: '.',
  globalSetup: './mount/build.mjs',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // On a machine that does other things at the same time all takes longer: only what never comes fails.
  timeout: 240_000,
  expect: { timeout: 60_000 },
  reporter: 'list',
  use: {
    viewport: { width: 400, height: 800 },
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      // Scroll bars show and take room, as in anybody's browser.
      ignoreDefaultArgs: ['--hide-scrollbars'],
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        '--autoplay-policy=no-user-gesture-required',
      ],
    },
  },
});
