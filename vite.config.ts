import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { sandbox } from './sandbox/plugin.ts';

/** `BUILD=app` makes, serves and previews the build for the phone's web view. */
const build = process.env.BUILD === 'app' ? 'app' : 'web';
const port = Number(process.env.PORT) || 3000;

export default defineConfig({
  plugins: [react(), sandbox(build)],
  resolve: {
    tsconfigPaths: true,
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
  },
});
