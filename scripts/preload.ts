import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { build, type Plugin, type ResolvedConfig, type Rolldown } from 'vite';
import type { PageName } from '../modules/shell/start/pages.tsx';

const START = 'modules/shell/start';
/**
 * Where most visits begin. The start page names the files of these alone, so that it fits into a server's first answer of
 * 14 KB, and those of all others stand in a file that it asks for.
 */
const FIRST_PAGES: ReadonlySet<string> = new Set<PageName>([
  'home',
  'searchResults',
  'experience',
  'experiencesLanding',
  'publicHost',
  'login',
  'checkout',
  'bookings',
  'messages',
]);
const PAGE_IMPORT = /(\w+)(?::| =) lazyView\(\s*\(\) =>\s*import\('([^']+)'\)/g;
const LANGUAGE_FILE = /\/resources\/(\w+)\.i18n\.json\?named$|\/date-fns\/locale\/(\w\w)(?:-\w+)?\.js$/;

/** What several pages share has no subject of its own: names would only lengthen the lists. */
const names: Rolldown.OutputOptions = {
  chunkFileNames: ({ facadeModuleId }) => (facadeModuleId ? 'assets/[name]-[hash].js' : 'assets/[hash].js'),
  assetFileNames: ({ names: [name] }) => (name?.endsWith('.css') ? 'assets/[hash][extname]' : 'assets/[name]-[hash][extname]'),
};

/**
 * Writes a small script into the start page that asks for the language's texts, the page's files and the font at once,
 * instead of one after the other as the program comes to need them. It is made of the program's own rules for languages
 * and addresses. Where a page fetches its layout by itself, from files named Mobile… and Desktop…, the one that fits the
 * window comes along. Those of online experiences don't: only the experience itself tells that it is one.
 */
export function preloadPages(): Plugin {
  let config: ResolvedConfig;
  let pageModules: readonly (readonly [page: string, module: string])[];
  let otherPages: Pick<Rolldown.EmittedAsset, 'fileName' | 'source'> & { fileName: string };

  /** All files that a chunk needs beside the program itself. */
  function filesOf(name: string, bundle: Rolldown.OutputBundle, files = new Set<string>()) {
    const chunk = bundle[name]; // gone when nothing but its styles was left
    if (chunk?.type !== 'chunk' || chunk.isEntry || files.has(name)) return files;
    files.add(name);
    chunk.viteMetadata?.importedCss.forEach((file) => files.add(file));
    for (const imported of chunk.imports) filesOf(imported, bundle, files);
    return files;
  }

  /** The module of each page, by the page's name. */
  function readPages() {
    const source = readFileSync(resolve(config.root, START, 'pages.tsx'), 'utf8');
    const found = [...source.matchAll(PAGE_IMPORT)].map(([, page, module]) => [page!, resolve(config.root, module!)] as const);
    if (found.length !== source.split(' import(').length - 1) throw new Error(`${START}/pages.tsx: not all pages could be read`);
    return found;
  }

  function filesIn(bundle: Rolldown.OutputBundle) {
    const chunks = Object.values(bundle).filter((output) => output.type === 'chunk');
    const languages: Record<string, string[]> = {};
    for (const chunk of chunks) {
      // English dates have no file of their own: the library falls back on them.
      const [, texts, dates] = chunk.moduleIds.map((id) => LANGUAGE_FILE.exec(id)).find(Boolean) ?? [];
      const language = texts ?? dates;
      if (language) (languages[language] ??= []).push(...filesOf(chunk.fileName, bundle));
    }
    const pages: Record<string, Record<string, string[]>> = {};
    for (const [page, module] of pageModules) {
      const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId?.startsWith(`${module}.`));
      if (!chunk) continue; // part of the program
      const files = filesOf(chunk.fileName, bundle);
      pages[page] = { files: [...files] };
      for (const name of chunk.dynamicImports) {
        const [layout] = /(?<=\/)(Mobile|Desktop)(?!Online)/.exec(name) ?? [];
        if (layout) pages[page][layout] = [...filesOf(name, bundle)].filter((file) => !files.has(file));
      }
    }
    return { languages, pages, everywhere: Object.keys(bundle).filter((file) => /-latin-wght-.*\.woff2$/.test(file)) };
  }

  /** Each name is written once. Lists tell their places, each by the step from the one before: that is mostly 1. */
  function numbered(files: object) {
    const names: string[] = [];
    const placeOf = (name: string) => (names.includes(name) ? names.indexOf(name) : names.push(name) - 1);
    const text = JSON.stringify(files, (_, value: unknown) => {
      if (!Array.isArray(value)) return value;
      const places = value.map(placeOf).toSorted((a, b) => a - b);
      return places.map((place, at) => place - (places[at - 1] ?? 0));
    });
    return JSON.stringify({ names, ...(JSON.parse(text) as object) });
  }

  async function bundled({ pages, ...files }: ReturnType<typeof filesIn>) {
    const { root, define, resolve: rules } = config;
    const listOf = (isFirst: boolean) =>
      Object.fromEntries(Object.entries(pages).filter(([page]) => FIRST_PAGES.has(page) === isFirst));
    const source = numbered({ pages: listOf(false) });
    const hash = createHash('sha256').update(source).digest('base64url').slice(0, 8);
    otherPages = { fileName: `assets/pages-${hash}.json`, source };
    const FILES = numbered({ ...files, pages: listOf(true) });
    const result = (await build({
      root,
      configFile: false,
      logLevel: 'error',
      define: { ...define, FILES, OTHER_PAGES: JSON.stringify(`/${otherPages.fileName}`) },
      resolve: { extensions: rules.extensions, tsconfigPaths: rules.tsconfigPaths },
      build: {
        write: false,
        copyPublicDir: false,
        rolldownOptions: { input: `${START}/preload.ts`, output: { format: 'iife' } },
      },
    })) as Rolldown.RolldownOutput;
    return result.output[0].code;
  }

  /** The program itself need not know them again: it would carry the names of all files of all pages. */
  function resolveDependencies(file: string, needed: string[]) {
    const isPage = pageModules.some(([, module]) => basename(file).startsWith(`${basename(module)}-`));
    return isPage ? needed.filter((name) => name.endsWith('.css')) : needed;
  }

  return {
    name: 'preload',
    config: () => ({ build: { modulePreload: { polyfill: false, resolveDependencies }, rolldownOptions: { output: names } } }),
    configResolved(resolved) {
      config = resolved;
      pageModules = readPages();
    },
    generateBundle: {
      order: 'post', // after the start page
      handler() {
        this.emitFile({ type: 'asset', ...otherPages });
      },
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle }) {
        if (!bundle) return undefined; // the development server
        const script = `<script>${await bundled(filesIn(bundle))}</script>`;
        // Nothing is painted without the style sheet, and nothing runs without the program: they are asked for before all that
        // the script asks for. The style sheet itself stands below the script, which would wait for it.
        const [, styles] = /<link rel="stylesheet"[^>]* href="([^"]+)"/.exec(html)!;
        const early = `<link rel="preload" as="style" crossorigin href="${styles}">`;
        return html.replace(/<script type="module".*?<\/script>/, (program) => early + program + script);
      },
    },
  };
}
