import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import { pageAt } from './page-at';
import type { PageName } from './pages';

/** The files of the finished build; written in by the bundler. */
declare const FILES: {
  everywhere: string[];
  languages: Record<Language, string[]>;
  pages: Partial<Record<PageName, string[]>>;
};

const KINDS: Record<string, object> = {
  js: { rel: 'modulepreload' },
  css: { rel: 'preload', as: 'style' },
  woff2: { rel: 'preload', as: 'font', type: 'font/woff2' },
};

const page = pageAt(window.location.pathname);
for (const file of [...FILES.languages[detectLanguage()], ...((page && FILES.pages[page]) ?? []), ...FILES.everywhere]) {
  const link = { href: `/${file}`, crossOrigin: '', ...KINDS[file.split('.').pop()!] };
  document.head.append(Object.assign(document.createElement('link'), link));
}
