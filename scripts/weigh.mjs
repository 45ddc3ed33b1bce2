/** Prints what each page of the web build makes a browser fetch: script and styles, compressed. Too heavy a start fails. */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** Kilobytes of script that may come before anything is drawn, texts aside. */
const BOUND = 140;
const root = new URL('../dist/web/', import.meta.url);
const manifest = JSON.parse(readFileSync(new URL('.vite/manifest.json', root), 'utf8'));
const weight = (files) => [...files].reduce((sum, file) => sum + gzipSync(readFileSync(new URL(file, root))).length, 0) / 1024;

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
  return { name, 'script (KB)': +weight(scripts).toFixed(1), 'styles (KB)': +weight(styles).toFixed(1) };
};

const start = filesOf('index.html');
const later = Object.keys(manifest)
  .filter((name) => manifest[name].isDynamicEntry)
  .map((name) => row(name, filesOf(name, start)))
  .toSorted((a, b) => b['script (KB)'] - a['script (KB)']);
const first = row('before anything is drawn', start);
console.table([first, ...later]);
if (first['script (KB)'] > BOUND) {
  console.error(`Too much script before anything is drawn: let what only some pages need come with them, below ${BOUND} KB.`);
  process.exitCode = 1;
}
