import { approvedLocationsAddress, experienceAddress } from 'core/api/first-addresses';
import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import type { RouteParams } from 'core/navigation/find-route';
import { HERO_SLIDES, heroPicture } from 'modules/homescreen/components/hero/hero-slides';
import { extractShortId } from 'modules/experience/route-id';
import { getSizeClass } from 'modules/ui/size-class';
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

/** What a page asks the backend first, where its address tells it and everybody gets the same answer. */
const FIRST_REQUESTS: Partial<Record<PageName, (params: RouteParams, language: Language) => string>> = {
  experience: ({ id = '' }, language) => experienceAddress(extractShortId(id), language),
};

/** The picture that fills a page's first screen. */
const FIRST_PICTURES: Partial<Record<PageName, () => { srcSet: string; sizes: string }>> = {
  home: () => heroPicture(HERO_SLIDES[0]!, getSizeClass()),
};

/** Between the two, pages differ in which layout they take. */
function layoutFiles({ Mobile, Desktop }: PageFiles) {
  if (window.innerWidth < 768) return Mobile;
  return window.innerWidth >= 992 ? Desktop : undefined;
}

const ask = (link: object) => document.head.append(Object.assign(document.createElement('link'), link));

const language = detectLanguage();
const { page, params = {} } = pageAt(window.location.pathname) ?? {};
const pageFiles = (page && FILES.pages[page]) ?? { files: [] };
const files = [FILES.languages[language], pageFiles.files, layoutFiles(pageFiles) ?? [], FILES.everywhere].flat();
// The program's own request for the same address takes the answer over.
const requests = [approvedLocationsAddress(), page && FIRST_REQUESTS[page]?.(params, language)].filter(Boolean);
for (const href of requests) ask({ href, rel: 'preload', as: 'fetch', crossOrigin: 'use-credentials' });
for (const file of files) ask({ href: `/${file}`, crossOrigin: '', ...KINDS[file.split('.').pop()!] });
const picture = page && FIRST_PICTURES[page]?.();
if (picture) ask({ rel: 'preload', as: 'image', imageSrcset: picture.srcSet, imageSizes: picture.sizes });
