import { createHash } from 'node:crypto';
import { access, mkdir, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type ResolvedConfig, type Rolldown } from 'vite';

type Sandbox = typeof import('./server');

/** All that the sandbox is made of, besides its packages. */
const SOURCES = ['sandbox', 'resources', 'core/records', 'core/text'];
const PIECE = /^sandbox-\w+\.mjs$/;

/** Another one after every change of a source or a package. */
async function fingerprint(root: string) {
  const listed = await Promise.all(
    SOURCES.map(async (folder) => {
      const entries = await readdir(join(root, folder), { recursive: true, withFileTypes: true });
      return entries.filter((entry) => entry.isFile()).map(({ parentPath, name }) => join(parentPath, name));
    }),
  );
  const files = [...listed.flat(), join(root, 'package-lock.json')].sort();
  const marks = await Promise.all(files.map(async (file) => `${file} ${(await stat(file)).mtimeMs}`));
  return createHash('sha1').update(marks.join('\n')).digest('hex');
}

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
  return (built as Rolldown.RolldownOutput).output[0].code;
}

/**
 * The sandbox in one piece, which starts in a tenth of the time of its files. It is kept beside the packages, where it finds
 * them, for as long as nothing changes.
 */
async function pieceOf(config: ResolvedConfig) {
  const { root, cacheDir } = config;
  const name = `sandbox-${await fingerprint(root)}.mjs`;
  const file = join(cacheDir, name);
  const isThere = await access(file).then(
    () => true,
    () => false,
  );
  if (isThere) return file;
  const code = await bundle(config);
  await mkdir(cacheDir, { recursive: true });
  const written = join(cacheDir, `${crypto.randomUUID()}.tmp`); // another server may be writing the same piece
  await writeFile(written, code);
  await rename(written, file);
  const older = (await readdir(cacheDir)).filter((other) => PIECE.test(other) && other !== name);
  await Promise.all(older.map((other) => rm(join(cacheDir, other), { force: true })));
  return file;
}

async function start(file: string) {
  process.setSourceMapsEnabled(true);
  return (await import(pathToFileURL(file).href)) as Sandbox;
}

/** Keeps the sandbox until one of its files changes. */
export function sandboxOf(config: ResolvedConfig) {
  let piece: Promise<string> | undefined;
  let started: Promise<Sandbox> | undefined;
  const prepare = () => (piece ??= pieceOf(config));
  return {
    /** Bundles it while this process has other things to do. */
    prepare,
    load: () => (started ??= prepare().then(start)),
    /** Forgets the sandbox, what has happened in it too, if `file` is a part of it. */
    forget(file: string) {
      const path = relative(config.root, file);
      const isPart = SOURCES.some((folder) => path.startsWith(`${folder}/`)) && !path.includes('.test.');
      if (!piece || !isPart) return false;
      piece = undefined;
      started = undefined;
      return true;
    },
  };
}
