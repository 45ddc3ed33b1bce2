import type { Plugin } from 'vite';

/** How much code, in characters, a page would rather fetch in vain than one more file. */
const COST_OF_FILE = 4000;

/** Modules that come together. */
interface File {
  modules: string[];
  /** All that fetch it: pages, and whatever else is asked for by `import()`. */
  pages: Set<string>;
  size: number;
  /** The files that it imports, by their places in the list of all. */
  imports: Set<number>;
}

const join = (one: File, other: File): File => ({
  modules: [...one.modules, ...other.modules],
  pages: new Set([...one.pages, ...other.pages]),
  size: one.size + other.size,
  imports: new Set([...one.imports, ...other.imports]),
});

/** The place of the file that some more code had best join, or a new one at the end of the list. */
function findPlace(code: File, files: readonly File[]) {
  let best = files.length;
  let most = 0;
  // Never before what it imports: so each file imports only such as stand before it, and no two import each other.
  for (let place = Math.max(0, ...code.imports); place < files.length; place++) {
    const file = files[place]!;
    const { pages, imports } = join(file, code);
    const needBoth = file.pages.size + code.pages.size - pages.size;
    // Who needs both fetches one file less, and who needs only one of them fetches the other in vain.
    const inVain = (file.pages.size - needBoth) * code.size + (code.pages.size - needBoth) * file.size;
    const saved = needBoth * COST_OF_FILE - inVain;
    // Nobody is to fetch further files for it: what the two import must come to all of these pages anyway.
    const comesAnyway = (needed: number) => needed === place || [...pages].every((page) => files[needed]!.pages.has(page));
    if (saved > most && [...imports].every(comesAnyway)) [best, most] = [place, saved];
  }
  return best;
}

/**
 * By itself, the bundler makes a file for each set of pages that share something: hundreds, most of them tiny, of which a
 * page needs a hundred. This joins those that nearly the same pages need. With the bundler's own way of joining
 * (`entriesAwareMergeThreshold`), every page fetches most of the program, in files that import each other.
 */
export function joinFiles(): Plugin {
  const placeOf = new Map<string, number>();
  const nameOf = (module: string) => (placeOf.has(module) ? `shared-${placeOf.get(module)}` : null);
  const groups = [
    { name: 'start', tags: ['$initial' as const] }, // stays whole
    // All of it seems to be needed by whoever imports its index. Only the bundler knows better.
    { name: 'dates', test: 'date-fns', minShareCount: 5 },
    { name: nameOf, debugName: 'shared' },
  ];

  return {
    name: 'join-files',
    apply: 'build',
    config: () => ({
      build: { rolldownOptions: { output: { codeSplitting: { groups, includeDependenciesRecursively: false } } } },
    }),
    buildEnd() {
      const infoOf = (module: string) => this.getModuleInfo(module)!;
      const pagesOf = new Map<string, Set<string>>();
      function visit(module: string, page: string) {
        const pages = pagesOf.get(module) ?? new Set();
        if (pages.has(page)) return;
        pagesOf.set(module, pages.add(page));
        for (const imported of infoOf(module).importedIds) visit(imported, page);
      }
      for (const module of this.getModuleIds())
        if (infoOf(module).isEntry || infoOf(module).dynamicImporters.length) visit(module, module);

      /** What exactly the same pages need. */
      const shared = new Map<string, File>();
      for (const [module, pages] of pagesOf) {
        // What one page needs comes with it, and what the start needs is there already.
        if (pages.size < 2 || [...pages].some((page) => infoOf(page).isEntry)) continue;
        const code: File = { modules: [module], pages, size: infoOf(module).code!.length, imports: new Set() };
        const key = [...pages].toSorted().join();
        shared.set(key, shared.has(key) ? join(shared.get(key)!, code) : code);
      }

      const files: File[] = [];
      // What a module imports is needed by all of its pages, and more: it finds its place first.
      for (const code of [...shared.values()].toSorted((a, b) => b.pages.size - a.pages.size)) {
        const imported = code.modules.flatMap((module) => infoOf(module).importedIds);
        code.imports = new Set(imported.flatMap((module) => placeOf.get(module) ?? []));
        const place = findPlace(code, files);
        files[place] = files[place] ? join(files[place], code) : code;
        for (const module of code.modules) placeOf.set(module, place);
      }
    },
  };
}
