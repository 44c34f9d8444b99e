import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/install.mjs';

// The school lives where its phones do. Without this a machine elsewhere answers with the days of its own clock.
process.env.TZ = 'Asia/Shanghai';

export default defineConfig({
  globalSetup: './scripts/web.mjs',
  testDir: 'journeys',
  testMatch: '*.spec.ts',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  workers: 7,
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['line'], ['json']] : 'line',
  use: {
    actionTimeout: 20_000,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || findBrowser(),
      args: [
        // A microphone and a camera that need no person.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        // Pages that live for some seconds only lose time with an emulated graphics card and with optimised code.
        '--disable-gpu',
        '--js-flags=--liftoff-only --no-maglev --no-turbofan',
      ],
    },
    // Recording traces of all journeys takes a sixth of the time.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
  },
});
