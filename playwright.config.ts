import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/browser.ts';

export default defineConfig({
  testDir: 'journeys',
  fullyParallel: true,
  workers: 4,
  reporter: 'list',
  // A busy machine takes its time, with three phones in each journey. What one of them waits for has a limit of its own.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  use: {
    actionTimeout: 60_000,
    viewport: { width: 1000, height: 900 },
    screenshot: 'only-on-failure',
    contextOptions: { reducedMotion: 'reduce' }, // Playwright waits for a shaking alarm screen to stand still
    launchOptions: {
      executablePath: chromium(),
      args: [
        '--disable-gpu',
        '--disable-quic',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--autoplay-policy=no-user-gesture-required',
      ],
    },
  },
});
