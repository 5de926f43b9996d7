import { defineConfig } from '@playwright/test';
import path from 'node:path';
import { launchWith } from './browser';
import { cameraFilm } from './media/films';
import { phone } from './phone';

// The journeys reckon as the phone does, and their sandboxes with them.
process.env.TZ = phone.timezoneId;

/** Journeys on a phone-sized screen, each with a sandbox of its own that serves the built app. */
export default defineConfig({
  testDir: __dirname,
  testMatch: '*.journey.ts',
  globalSetup: './media/films.ts',
  outputDir: path.join(__dirname, '../.cache/journeys'),
  fullyParallel: true,
  workers: process.env.CI ? 4 : 6,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: 'line',
  use: {
    ...phone,
    deviceScaleFactor: 2,
    screenshot: 'only-on-failure',
    launchOptions: launchWith(cameraFilm),
  },
});
