import {availableParallelism} from 'node:os'
import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/journeys',
  globalSetup: './e2e/compressApp.ts',
  timeout: 120_000,
  // On a busy machine everything takes longer, and what holds at once is not waited for.
  expect: {timeout: 30_000},
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  // The longest begin first: in the end, no core waits for them.
  projects: [
    {name: 'screens', testMatch: 'screens.spec.ts'},
    {name: 'journeys', testIgnore: 'screens.spec.ts'},
  ],
  reporter: [['list'], ['json', {outputFile: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ?? '.cache/reports/journeys.json'}]],
  use: {
    viewport: {width: 390, height: 844},
    isMobile: true,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Asia/Singapore',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [
        '--no-proxy-server',
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost, EXCLUDE *.localhost',
        // A frame of another site would get a process of its own, and until that has begun, its requests go past the journey's routes.
        '--disable-site-isolation-trials',
      ],
    },
  },
})
