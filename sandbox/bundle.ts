import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type ResolvedConfig, type Rolldown } from 'vite';

type Sandbox = typeof import('./server');

/** The sandbox in one piece, and the files that it is made of. A piece starts in a tenth of the time of its files. */
async function bundle({ root, cacheDir, resolve }: ResolvedConfig) {
  const built = await build({
    root,
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: resolve.tsconfigPaths, extensions: resolve.extensions },
    build: {
      ssr: 'sandbox/server.ts',
      write: false,
      minify: false,
      sourcemap: 'inline',
      rolldownOptions: { output: { sourcemapExcludeSources: true } },
    },
  });
  const [chunk] = (built as Rolldown.RolldownOutput).output;
  const file = join(cacheDir, `sandbox-${crypto.randomUUID()}.mjs`); // there its packages are found; a known name isn't read again
  await mkdir(cacheDir, { recursive: true });
  await writeFile(file, chunk.code);
  process.setSourceMapsEnabled(true);
  try {
    return { sandbox: (await import(pathToFileURL(file).href)) as Sandbox, files: new Set(chunk.moduleIds.map(withoutQuery)) };
  } finally {
    await rm(file);
  }
}
const withoutQuery = (id: string) => id.replace(/\?.*$/, '');

/** Keeps the sandbox until one of its files changes. */
export function sandboxOf(config: ResolvedConfig) {
  let latest: ReturnType<typeof bundle> | undefined;
  return {
    load: async () => (await (latest ??= bundle(config))).sandbox,
    /** Forgets the sandbox, what has happened in it too, if a change of `file` may change it. */
    async forget(file: string) {
      if (!latest) return false;
      const isNew = relative(config.root, file).startsWith('sandbox/data/');
      const files = await latest.then((known) => known.files).catch(() => undefined); // any change may mend a broken one
      if (files && !files.has(file) && !isNew) return false;
      latest = undefined;
      return true;
    },
  };
}
