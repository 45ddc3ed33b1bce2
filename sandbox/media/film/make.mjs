// Makes the films anew after their drawing has changed: `node sandbox/media/film/make.mjs`. Needs ffmpeg.
import { chromium } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from 'vite';

/**
 * Sets both the moments at which frames are drawn and the rate at which ffmpeg plays them, so
 * changing it alters the smoothness of a film and not its duration.
 */
const PER_SECOND = 15;
const [width, height] = [960, 540];
const frames = mkdtempSync(join(tmpdir(), 'film-'));
/**
 * Vite is here only to load the TypeScript scene module into Node; in middleware mode it opens no
 * port of its own.
 */
const server = await createServer({ appType: 'custom', logLevel: 'error', server: { middlewareMode: true, ws: false } });
const { FILM_NAMES, frame, LENGTH } = await server.environments.ssr.runner.import('/sandbox/media/scenes/film.ts');

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage({ viewport: { width, height } });
/**
 * The options follow the input, so they apply to the output, whose file name has to come last.
 * execFileSync refuses numbers among its arguments, hence the String.
 */
const film = (...options) =>
  execFileSync(
    'ffmpeg',
    ['-v', 'error', '-y', '-framerate', PER_SECOND, '-i', join(frames, '%03d.png'), '-an', ...options].map(String),
  );
for (const name of FILM_NAMES) {
  // All films have the same number of frames, so each one overwrites the pictures of the one
  // before completely.
  for (let i = 0; i < LENGTH * PER_SECOND; i++) {
    const { drawn, ...canvas } = frame(name, i / PER_SECOND, width / height);
    await page.setContent(
      `<body style="margin:0"><svg width="${width}" height="${height}" viewBox="0 0 ${canvas.width} ${canvas.height}">${drawn}</svg>`,
    );
    await page.screenshot({ path: join(frames, `${String(i).padStart(3, '0')}.png`) });
  }
  const file = (format) => join(import.meta.dirname, `${name}.${format}`);
  film('-c:v', 'libx264', '-preset', 'veryslow', '-crf', 30, '-pix_fmt', 'yuv420p', '-movflags', '+faststart', file('mp4'));
  film('-c:v', 'libvpx-vp9', '-crf', 54, '-b:v', 0, '-g', 240, '-row-mt', 1, file('webm'));
}
await browser.close();
await server.close();
rmSync(frames, { recursive: true });
