import { readFileSync, readdirSync } from 'node:fs';
import type { Plugin } from 'vite';

const TABLES = new URL('../resources/', import.meta.url);
const KEYS = ['UserEnvironment.StartPage.browserTooOld', 'Errors.notLoaded', 'Errors.tryAgain'];

/** By language. */
const readTexts = () =>
  Object.fromEntries(
    readdirSync(TABLES)
      .filter((file) => file.endsWith('.i18n.json'))
      .map((file) => {
        const table = JSON.parse(readFileSync(new URL(file, TABLES), 'utf8')) as Record<string, string>;
        return [file.slice(0, 2), KEYS.map((key) => table[key])];
      }),
  );

/** The program and its style sheet, which nothing else fetches again. */
const TAGS = /<(?:script type="module"|link rel="stylesheet")/g;

/**
 * Runs in browsers of any age, before the program: those that can't read it say so instead of waiting for ever. When the
 * program gets lost on its way, the page is loaded anew once, and then says so. Its style sheet is asked for until it comes.
 */
const script = (texts: object) => `(function (texts) {
  var pause = 0;
  function tell(text, button) {
    var place = document.querySelector('.before-app-loaded');
    if (!place) return;
    var words = texts[location.pathname.split('/')[1]] || texts[(navigator.language || '').slice(0, 2)] || texts.en;
    place.style.animation = 'none';
    place.style.opacity = 1;
    place.innerHTML = '<p role="alert"></p>';
    place.firstChild.textContent = words[text];
    if (!button) return;
    var again = document.createElement('button');
    again.textContent = words[button];
    again.onclick = function () { location.reload(); };
    place.firstChild.appendChild(again);
  }
  function isFirstLoss() {
    try {
      var last = sessionStorage.startLostAt || 0;
      sessionStorage.startLostAt = Date.now();
      return Date.now() - last > 60000;
    } catch (_) {}
  }
  addEventListener('error', function (event) {
    var tag = event.target;
    if (event.error instanceof SyntaxError) tell(0);
    else if (!tag.dataset || !('start' in tag.dataset)) return;
    else if (tag.rel) setTimeout(function () { document.head.appendChild(tag.cloneNode()); }, pause = pause * 2 + 50);
    else if (isFirstLoss()) location.reload();
    else tell(1, 2);
  }, true);
  if (!Array.prototype.toSorted) addEventListener('DOMContentLoaded', function () { tell(0); });
})(${JSON.stringify(texts)});`;

/** For starts that fail: in a browser that is too old, or over a line that breaks. */
export function failedStart(): Plugin {
  return {
    name: 'failed-start',
    transformIndexHtml: {
      order: 'post',
      handler: (html) =>
        html
          .replace(TAGS, '$& data-start')
          // Before the tags that it listens to.
          .replace('<script type="module" data-start', (tag) => `<script>${script(readTexts())}</script>${tag}`),
    },
  };
}
