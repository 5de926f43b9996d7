import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';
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
  globalSetup: './prepare.ts',
  outputDir: path.join(__dirname, '../.cache/journeys'),
  fullyParallel: true,
  // A journey mostly waits.
  workers: availableParallelism(),
  // For what never comes: a journey asserts no time.
  timeout: 180_000,
  expect: { timeout: 45_000 },
  reporter: 'line',
  use: {
    ...phone,
    deviceScaleFactor: 2,
    screenshot: 'only-on-failure',
    launchOptions: launchWith(cameraFilm),
  },
});
