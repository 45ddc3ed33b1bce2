import { defineConfig } from '@playwright/test';
import { chromium } from './journeys/chromium';

/** By its number: where only IPv4 knows "localhost", each request of a walk may wait for a name server. */
const HOST = '127.0.0.1';
const server = (port: number, command: string, env: Record<string, string> = {}) => ({
  command: `${command} --host ${HOST} --port ${port} --strictPort --bypass-lock`,
  url: `http://${HOST}:${port}/manifest.webmanifest`,
  env,
  reuseExistingServer: false,
});
/** Three ports in a row. `WALK_PORT` moves them, for walks in several checkouts at once. */
const first = Number(process.env.WALK_PORT) || 4851;
const wide = { viewport: { width: 1280, height: 800 } };
const phone = { viewport: { width: 360, height: 740 }, hasTouch: true, isMobile: true };

/** Walks through the built program, as a guest or a host would take them. */
export default defineConfig({
  testMatch: '*.walk.ts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine may make a page late; a walk that is wrong fails every time.
  retries: process.env.CI ? 2 : 0,
  expect: { timeout: 10_000 },
  reporter: 'list',
  webServer: [
    server(first, 'npx vite preview'),
    server(first + 1, 'npx vite preview', { BUILD: 'app' }),
    server(first + 2, 'npx vite'),
  ],
  use: {
    baseURL: `http://${HOST}:${first}`,
    testIdAttribute: 'data-test-id',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: chromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  projects: [
    { name: 'web', testDir: 'journeys/web', use: wide },
    { name: 'phone', testDir: 'journeys/web', grep: /@phone/, use: phone },
    { name: 'app', testDir: 'journeys/app', use: { ...phone, baseURL: `http://${HOST}:${first + 1}` } },
    { name: 'gallery', testDir: 'journeys/gallery', use: { ...wide, baseURL: `http://${HOST}:${first + 2}` } },
  ],
});
