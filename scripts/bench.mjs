/** Prints how soon the built program shows something on a phone's line and processor, and how smoothly it then moves. */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, request } from '@playwright/test';
import { preview, runnerImport } from 'vite';

const LINE = { latency: 150, kilobytesPerSecond: 200 };
const SLOWER_PROCESSOR = 4;
/** How many milliseconds `work` takes on the processor that is slowed down. */
const FULL_PACE = 21;
/** How much longer than the line alone the first content may take, and how many milliseconds a task may hold up the page. */
const BOUND = { content: 1.5, task: 50 };
const RUNS = 4;
const PATIENCE = 20_000;
const SEARCH = '/s/italy/rome/';

/** Hosts speak HTTP/2, over which all files come at once. Browsers want a certificate for it, if only one of this run. */
function certificate() {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const [keyout, out] = ['key', 'certificate'].map((name) => join(folder, name));
  try {
    const curve = ['-newkey', 'ec', '-pkeyopt', 'ec_paramgen_curve:prime256v1', '-nodes'];
    execFileSync('openssl', ['req', '-x509', ...curve, '-subj', '/CN=localhost', '-keyout', keyout, '-out', out], {
      stdio: 'ignore',
    });
    return { key: readFileSync(keyout), cert: readFileSync(out) };
  } catch {
    console.warn('Without openssl the files come over HTTP/1.1, where they wait for each other.');
    return undefined;
  } finally {
    rmSync(folder, { recursive: true });
  }
}

const { module: journeys } = await runnerImport('./journeys/chromium.ts');
const https = certificate();
const server = await preview({ preview: { port: 0, https }, logLevel: 'error' });
const origin = `${https ? 'https' : 'http'}://localhost:${server.httpServer.address().port}`;
const browser = await chromium.launch({ executablePath: journeys.chromium() });

/** Runs in the page: always the same work, timed. */
function work() {
  const runs = Array.from({ length: 8 }, () => {
    const start = performance.now();
    const records = Array.from({ length: 40_000 }, (_, at) => ({ key: String((at * 7919) % 40_009), at }));
    records.sort((one, other) => (one.key < other.key ? -1 : 1));
    JSON.parse(JSON.stringify(records));
    return performance.now() - start;
  });
  return Math.min(...runs);
}

const paces = [];

/** Slows the page down to the same phone each time, whatever machine this is and however many others share it right now. */
async function slowDown(page, devTools) {
  const pace = FULL_PACE / (await page.evaluate(work));
  paces.push(pace);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: Math.max(1, SLOWER_PROCESSOR * pace) });
}

/** What the device of somebody who is logged in holds. */
async function sessionOf(email) {
  const context = await browser.newContext({ baseURL: origin, ignoreHTTPSErrors: true });
  const page = await context.newPage();
  await page.goto('/login/');
  await page.locator('[data-test-id=LoginEmail]').fill(email);
  await page.locator('[data-test-id=LoginPassword]').fill('local-only');
  await page.locator('[data-test-id=LoginSubmit]').click();
  await page.waitForFunction(() => localStorage.getItem('authInfo'));
  const session = await context.storageState();
  await context.close();
  return session;
}

/** A phone with a slow processor. It has none of the program's files, but was already asked for its cookies. */
async function withPhone(work, storageState) {
  const context = await browser.newContext({
    storageState,
    baseURL: origin,
    ignoreHTTPSErrors: true,
    viewport: { width: 360, height: 740 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  await context.addCookies([{ name: 'td-consent-saved', value: 'true', url: origin }]);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await slowDown(page, devTools);
  try {
    return await work(page, devTools);
  } finally {
    await context.close();
  }
}

/** Runs in the page: notes when its own part, not the frame around it, first shows a text, and what had arrived by then. */
function watchForContent() {
  const observer = new MutationObserver(() => {
    const text = [...document.querySelectorAll('main, dialog')].map((part) => part.innerText.trim()).find(Boolean);
    if (!text) return;
    observer.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => {
        const at = performance.now();
        const fetched = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
        const arrived = fetched.filter(({ responseEnd }) => responseEnd > 0 && responseEnd <= at);
        window.firstContent = { text, at, bytes: arrived.reduce((sum, { transferSize }) => sum + transferSize, 0) };
      }),
    );
  });
  observer.observe(document, { subtree: true, childList: true, characterData: true });
}

const firstContent = (path, session) =>
  withPhone(async (page, devTools) => {
    const throughput = LINE.kilobytesPerSecond * 1024;
    await devTools.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: LINE.latency,
      downloadThroughput: throughput,
      uploadThroughput: throughput,
    });
    await page.addInitScript(watchForContent);
    await page.goto(path, { waitUntil: 'commit' });
    const seen = await page.waitForFunction(() => window.firstContent, undefined, { timeout: PATIENCE });
    return seen.jsonValue();
  }, session).catch(() => undefined);

/** The quickest of several runs, as the others may have waited for the machine, beside what the line alone needs. */
async function beginningOf(path, session) {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await firstContent(path, session));
  const [quickest] = runs.filter(Boolean).toSorted((one, other) => one.at - other.at);
  if (!quickest) return { 'first content': `none within ${PATIENCE / 1000} s` };
  const { text, at, bytes } = quickest;
  const kilobytes = bytes / 1024;
  // One way there and back for the start page, and one for all that it asks for.
  const line = 2 * LINE.latency + (kilobytes / LINE.kilobytesPerSecond) * 1000;
  return {
    KB: Math.round(kilobytes),
    'after (s)': +(at / 1000).toFixed(2),
    'line alone (s)': +(line / 1000).toFixed(2),
    ratio: +(at / line).toFixed(2),
    bound: BOUND.content,
    'first content': text.replace(/\s+/g, ' ').slice(0, 30),
  };
}

/**
 * Sends the sandbox's pictures as photos, like a host of pictures. Browsers decode those beside the page, but lay out and
 * draw an SVG within it, which isn't the program's work.
 */
async function preparePhotos() {
  const studio = await browser.newPage({ baseURL: origin, ignoreHTTPSErrors: true });
  await studio.goto('/manifest.webmanifest');
  const photos = new Map();
  const develop = (url) =>
    studio.evaluate(async (src) => {
      const picture = Object.assign(new Image(), { src });
      await picture.decode();
      const canvas = new OffscreenCanvas(picture.naturalWidth, picture.naturalHeight);
      canvas.getContext('2d').drawImage(picture, 0, 0);
      const photo = await canvas.convertToBlob({ type: 'image/webp', quality: 0.8 });
      return [...new Uint8Array(await photo.arrayBuffer())];
    }, url);
  return (page) =>
    page.route('**/cloudinary/image/**', async (route) => {
      const url = route.request().url();
      if (!photos.has(url)) photos.set(url, develop(url).then(Buffer.from));
      const body = await photos.get(url);
      await route.fulfill({ contentType: 'image/webp', body }).catch(() => {}); // the page may have gone
    });
}

/** The longest task of the page while something is done to it, once the part that it is done to has come. */
const longestTaskOnce = (path, part, act, prepare) =>
  withPhone(async (page) => {
    await prepare?.(page);
    await page.goto(path);
    const target = page.locator(part).first();
    if (
      !(await target.waitFor({ timeout: 5000 }).then(
        () => true,
        () => false,
      ))
    )
      return undefined;
    await page.waitForTimeout(2000); // what the start still had to do
    await page.evaluate(() => {
      window.tasks = [0];
      new PerformanceObserver((list) => window.tasks.push(...list.getEntries().map(({ duration }) => duration))).observe({
        type: 'longtask',
      });
    });
    await act(page);
    await page.waitForTimeout(500);
    return page.evaluate(() => Math.max(...window.tasks));
  });

/** Of several runs the middle one counts: what the program does itself is in all of them, what the machine did in a few. */
async function longestTask(...what) {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await longestTaskOnce(...what));
  const longest = runs.filter((run) => run !== undefined);
  if (!longest.length) return { 'longest task (ms)': 'not there yet' };
  return {
    'longest task (ms)': longest.toSorted((one, other) => one - other)[longest.length >> 1] || `under ${BOUND.task}`,
    'in each run': longest.map((task) => task || '-').join(', '),
    bound: BOUND.task,
  };
}

/** Past about sixty cards. */
async function scrollDown(page) {
  for (let step = 0; step < 150; step++) {
    await page.mouse.wheel(0, 150);
    await page.waitForTimeout(30);
  }
}

if (loadavg()[0] > availableParallelism()) console.warn('This machine is busy: everything takes longer than it would.');
const api = await request.newContext({ baseURL: origin, ignoreHTTPSErrors: true });
const answer = await api.get('/api/v1/experience/searchWithOthers?city=rome&country=italy');
const [experience] = (await answer.json()).all.hits.hits;
const pages = {
  home: ['/'],
  search: [SEARCH],
  experience: [`/experience/${experience._source.pretty_url}/`],
  'landing page': ['/experiences/italy/rome/'],
  'log-in': ['/login/'],
  inbox: ['/messages/', await sessionOf('guest@example.com')],
};
const beginnings = {};
for (const [name, visit] of Object.entries(pages)) beginnings[name] = await beginningOf(...visit);
console.table(beginnings);
const card = 'main a[href*="/experience/"]';
console.table({
  "scrolling through a search's results": await longestTask(SEARCH, card, scrollDown, await preparePhotos()),
  "the same with the sandbox's drawings": await longestTask(SEARCH, card, scrollDown),
  'typing a place': await longestTask('/filter/location/', 'main input:focus', (page) =>
    page.keyboard.type('amsterdam', { delay: 100 }),
  ),
});
const [slowest, quickest] = [Math.min(...paces), Math.max(...paces)].map((pace) => `${Math.round(pace * 100)} %`);
console.log(`This machine ran at ${slowest} to ${quickest} of the pace that the phone is measured by, which is evened out.`);
await api.dispose();
await browser.close();
await server.close();
