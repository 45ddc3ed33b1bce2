import { readFileSync, readdirSync } from 'node:fs';
import type { Plugin } from 'vite';

const TABLES = new URL('../resources/', import.meta.url);
const KEY = 'UserEnvironment.StartPage.browserTooOld';

/** By language. */
const readTexts = () =>
  Object.fromEntries(
    readdirSync(TABLES)
      .filter((file) => file.endsWith('.i18n.json'))
      .map((file) => [
        file.slice(0, 2),
        (JSON.parse(readFileSync(new URL(file, TABLES), 'utf8')) as Record<string, string>)[KEY],
      ]),
  );

/** Runs in browsers of any age, before the program: those that can't read it say so instead of waiting for ever. */
const script = (texts: object) => `(function (texts) {
  function tell() {
    var place = document.querySelector('.before-app-loaded');
    if (!place) return;
    var named = location.pathname.split('/')[1];
    var note = document.createElement('p');
    note.textContent = texts[named] || texts[(navigator.language || '').slice(0, 2)] || texts.en;
    place.style.animation = 'none';
    place.style.opacity = 1;
    place.innerHTML = '';
    place.appendChild(note);
  }
  if (!Array.prototype.toSorted) tell();
  else addEventListener('error', function (event) { if (event.error instanceof SyntaxError) tell(); });
})(${JSON.stringify(texts)});`;

/** Tells people in their own language that their browser is too old for the program. */
export function oldBrowsers(): Plugin {
  return {
    name: 'old-browsers',
    transformIndexHtml: () => [{ tag: 'script', children: script(readTexts()), injectTo: 'body' }],
  };
}
