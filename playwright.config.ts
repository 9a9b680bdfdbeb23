import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser.ts';

const WEB_PORT = Number(process.env.JOURNEY_PORT) || 8090;

export default defineConfig({
  testDir: 'e2e',
  // Limits for what hangs. A busy machine takes several times as long as an idle one.
  timeout: 240_000,
  expect: { timeout: 45_000 },
  fullyParallel: true,
  // A journey that needs its second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  workers: 4,
  reporter: 'list',
  use: {
    // A press that nothing takes fails long before the journey's own limit.
    actionTimeout: 60_000,
    baseURL: `http://localhost:${WEB_PORT}`,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--no-sandbox', '--autoplay-policy=no-user-gesture-required'],
    },
  },
  webServer: {
    command: `node scripts/serveBuild.ts ${WEB_PORT}`,
    port: WEB_PORT,
    reuseExistingServer: !process.env.CI,
  },
});
