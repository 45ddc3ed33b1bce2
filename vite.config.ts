import react from '@vitejs/plugin-react';
import { defaultClientConditions, type Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { sandbox } from './sandbox/plugin.ts';
import { askAhead } from './scripts/ask-ahead.ts';

/** `BUILD=app` makes, serves and previews the build for the phone's web view. */
const build = process.env.BUILD === 'app' ? 'app' : 'web';
const port = Number(process.env.PORT) || 3000;

/** Opens the connections to the backend and the picture host early, where they are other hosts. */
const warmUp: Plugin = {
  name: 'warm-up',
  transformIndexHtml: () =>
    [process.env.VITE_PRODUCT_ORIGIN, process.env.VITE_PICTURE_ORIGIN]
      .filter((href) => href !== undefined)
      .map((href) => ({ tag: 'link', attrs: { rel: 'preconnect', href }, injectTo: 'head-prepend' })),
};

export default defineConfig({
  plugins: [react(), sandbox(build), warmUp, askAhead()],
  resolve: {
    tsconfigPaths: true,
    // The streams library's own modern build; its default one is for browsers without classes.
    conditions: ['es2015', ...defaultClientConditions],
    extensions: [`.${build}.ts`, `.${build}.tsx`, '.mjs', '.js', '.ts', '.tsx', '.json'],
  },
  define: { IS_APP_BUILD: JSON.stringify(build === 'app') },
  build: { outDir: `dist/${build}`, manifest: true },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
  test: {
    include: ['{core,modules,platform,sandbox,resources}/**/*.test.{ts,tsx}'],
    environment: 'happy-dom',
    restoreMocks: true,
    testTimeout: 20_000, // drawing every picture takes a while on a busy machine
    silent: 'passed-only',
  },
});
