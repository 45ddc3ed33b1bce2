import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type ResolvedConfig, type Rolldown } from 'vite';

type Sandbox = typeof import('./server');

/** The sandbox in one piece, and the files that it is made of. A piece starts in a tenth of the time of its files. */
async function bundle({ root, resolve }: ResolvedConfig) {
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
  const [{ code, moduleIds }] = (built as Rolldown.RolldownOutput).output;
  return { code, files: new Set(moduleIds.map((id) => id.replace(/\?.*$/, ''))) };
}

async function start(code: string, { cacheDir }: ResolvedConfig): Promise<Sandbox> {
  const file = join(cacheDir, `sandbox-${crypto.randomUUID()}.mjs`); // there its packages are found; a known name isn't read again
  await mkdir(cacheDir, { recursive: true });
  await writeFile(file, code);
  process.setSourceMapsEnabled(true);
  try {
    return (await import(pathToFileURL(file).href)) as Sandbox;
  } finally {
    await rm(file);
  }
}

/** Keeps the sandbox until one of its files changes. */
export function sandboxOf(config: ResolvedConfig) {
  let bundled: ReturnType<typeof bundle> | undefined;
  let started: Promise<Sandbox> | undefined;
  const prepare = () => (bundled ??= bundle(config));
  return {
    /** Bundles it while this process has other things to do. */
    prepare,
    load: () => (started ??= prepare().then(({ code }) => start(code, config))),
    /** Forgets the sandbox, what has happened in it too, if a change of `file` may change it. */
    async forget(file: string) {
      if (!bundled) return false;
      const isNew = relative(config.root, file).startsWith('sandbox/data/');
      const files = await bundled.then((known) => known.files).catch(() => undefined); // any change may mend a broken one
      if (files && !files.has(file) && !isNew) return false;
      bundled = undefined;
      started = undefined;
      return true;
    },
  };
}
