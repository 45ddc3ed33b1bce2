import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import { pageAt } from './page-at';
import type { PageName } from './pages';

interface PageFiles {
  files: string[];
  /** A layout that the page fetches by itself. */
  Mobile?: string[];
  Desktop?: string[];
}

/** The files of the finished build; written in by the bundler. */
declare const FILES: {
  everywhere: string[];
  languages: Record<Language, string[]>;
  pages: Partial<Record<PageName, PageFiles>>;
};

const KINDS: Record<string, object> = {
  js: { rel: 'modulepreload' },
  css: { rel: 'preload', as: 'style' },
  woff2: { rel: 'preload', as: 'font', type: 'font/woff2' },
};

/** Between the two, pages differ in which layout they take. */
function layoutFiles({ Mobile, Desktop }: PageFiles) {
  if (window.innerWidth < 768) return Mobile;
  return window.innerWidth >= 992 ? Desktop : undefined;
}

const name = pageAt(window.location.pathname);
const page = (name && FILES.pages[name]) ?? { files: [] };
const files = [FILES.languages[detectLanguage()], page.files, layoutFiles(page) ?? [], FILES.everywhere].flat();
for (const file of files) {
  const link = { href: `/${file}`, crossOrigin: '', ...KINDS[file.split('.').pop()!] };
  document.head.append(Object.assign(document.createElement('link'), link));
}
