import { defineConfig } from '@playwright/test';

// The nursery of the tests lives in Japan, wherever the machine stands.
process.env['TZ'] = 'Asia/Tokyo';

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, deviceScaleFactor: 2 };

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: 4,
  retries: 0,
  // A machine may be busy with other work; what never comes is still found.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/results.json' }]],
  use: {
    ...phone,
    locale: 'ja-JP',
    timezoneId: 'Asia/Tokyo',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env['CHROMIUM'],
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
