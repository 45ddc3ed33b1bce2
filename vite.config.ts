import react from '@vitejs/plugin-react';
import { defaultClientConditions } from 'vite';
import { defineConfig } from 'vitest/config';
import { sandbox } from './sandbox/plugin.ts';
import { preloadPages } from './scripts/preload.ts';
import { hoverWherePossible } from './scripts/hover-where-possible.ts';
import { liveSite } from './scripts/live-site.ts';
import { failedStart } from './scripts/failed-start.ts';
import { splitTexts } from './scripts/split-texts.ts';
import { joinFiles } from './scripts/join-files.ts';

/** `BUILD=app` makes, serves and previews the build for the phone's web view. */
const build = process.env.BUILD === 'app' ? 'app' : 'web';
const port = Number(process.env.PORT) || 3000;

/** Newer versions of Node.js have an empty storage of their own, which would hide that of the tests. */
const hasOwnStorage = process.allowedNodeEnvironmentFlags.has('--experimental-webstorage');

export default defineConfig({
  plugins: [react(), sandbox(build), liveSite(), failedStart(), splitTexts(), joinFiles(), preloadPages()],
  resolve: {
    tsconfigPaths: true,
    // The streams library's own modern build; its default one is for browsers without classes.
    conditions: ['es2015', ...defaultClientConditions],
    extensions: [`.${build}.ts`, `.${build}.tsx`, '.mjs', '.js', '.ts', '.tsx', '.json'],
  },
  css: { postcss: { plugins: [hoverWherePossible()] } },
  define: { IS_APP_BUILD: JSON.stringify(build === 'app') },
  build: {
    outDir: `dist/${build}`,
    manifest: true,
    license: { fileName: 'licenses.md' }, // of the libraries that it passes on
    target: ['chrome111', 'edge111', 'firefox121', 'safari16.4', 'ios16.4'], // as the README says
  },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
  test: {
    include: ['{core,modules,platform,sandbox,resources}/**/*.test.{ts,tsx}'],
    environment: 'happy-dom',
    globals: true, // what a test has drawn is taken away after it
    execArgv: hasOwnStorage ? ['--no-experimental-webstorage'] : [],
    restoreMocks: true,
    testTimeout: 20_000, // drawing every picture takes a while on a busy machine
    silent: 'passed-only',
  },
});
