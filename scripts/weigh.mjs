/** Prints what the web build makes a browser fetch, compressed: the start, the texts, and each page. Too heavy a start fails. */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** Kilobytes that may come before anything is drawn. */
const BOUNDS = { script: 140, 'texts of a language': 50, 'start page': 14 };
const root = new URL('../dist/web/', import.meta.url);
const manifest = JSON.parse(readFileSync(new URL('.vite/manifest.json', root), 'utf8'));
const weight = (files) => [...files].reduce((sum, file) => sum + gzipSync(readFileSync(new URL(file, root))).length, 0) / 1024;

const checked = new Set();
/** Of files that import each other, one runs before what it needs is there. `join-files.ts` is to see to that. */
function refuseCircles(name, above = []) {
  if (above.includes(name))
    throw new Error(`Files import each other: ${[...above.slice(above.indexOf(name)), name].join(' → ')}`);
  if (checked.has(name)) return;
  for (const needed of manifest[name].imports ?? []) refuseCircles(needed, [...above, name]);
  checked.add(name);
}
for (const name of Object.keys(manifest)) refuseCircles(name);

/** All files that a chunk needs before it can run, without those that are there already. */
function filesOf(name, present = new Set(), files = new Set()) {
  const chunk = manifest[name];
  if (files.has(chunk.file)) return files;
  for (const file of [chunk.file, ...(chunk.css ?? [])]) if (!present.has(file)) files.add(file);
  for (const needed of chunk.imports ?? []) filesOf(needed, present, files);
  return files;
}

const row = (name, files) => {
  const styles = [...files].filter((file) => file.endsWith('.css'));
  const scripts = [...files].filter((file) => file.endsWith('.js'));
  return { name, scripts: scripts.length, 'script (KB)': +weight(scripts).toFixed(1), 'styles (KB)': +weight(styles).toFixed(1) };
};

const start = filesOf('index.html');
const later = Object.keys(manifest)
  .filter((name) => manifest[name].isDynamicEntry)
  .map((name) => row(name, filesOf(name, start)))
  .toSorted((a, b) => b['script (KB)'] - a['script (KB)']);
const first = row('before anything is drawn', start);
console.table([first, ...later]);

const texts = Object.keys(manifest).filter((name) => name.endsWith('.i18n.json?named'));
const weights = {
  script: first['script (KB)'],
  'texts of a language': Math.max(...texts.map((name) => weight([manifest[name].file]))),
  'start page': weight(['index.html']),
};
console.table(Object.entries(weights).map(([what, weighs]) => ({ what, KB: +weighs.toFixed(1), bound: BOUNDS[what] })));
for (const [what, weighs] of Object.entries(weights)) {
  if (weighs <= BOUNDS[what]) continue;
  console.error(`Too much before anything is drawn: let what only some pages need come with them (${what}).`);
  process.exitCode = 1;
}
