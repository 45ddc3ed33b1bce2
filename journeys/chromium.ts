import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium as playwright } from '@playwright/test';

const PLACES = [
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

const DEBIAN = 'apt-get update -q && apt-get install -qy --no-install-recommends chromium';
const PLAYWRIGHT = 'npx playwright install --no-shell chromium';

/** The machine's own Chromium, or else the one that Playwright keeps. A machine without any gets one. */
export function chromium(places = [process.env.CHROMIUM ?? '', ...PLACES, playwright.executablePath()]) {
  const find = () => places.find((place) => existsSync(place));
  const found = find();
  if (found) return found;
  // A bare Debian container lacks the libraries too that a browser needs: its package brings them.
  const isBareDebian = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  for (const install of isBareDebian ? [DEBIAN, PLAYWRIGHT] : [PLAYWRIGHT]) {
    try {
      execSync(install, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
    } catch {
      // It has said why.
    }
    const installed = find();
    if (installed) return installed;
  }
  throw new Error('No Chromium found, and none could be fetched. Install it, or set CHROMIUM to its path.');
}
