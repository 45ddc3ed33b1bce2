import { approvedLocationsAddress, experienceAddress, publicHostAddress } from 'core/api/first-addresses';
import { filteredSearchAddress } from 'core/api/search-address';
import { SERVER_COOKIE_TEST } from 'core/experiments/ab-tests';
import { drawOnce, tellVariant } from 'core/experiments/assignments';
import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import type { RouteParams } from 'core/navigation/find-route';
import { HERO_SLIDES, heroPicture } from 'modules/homescreen/components/hero/hero-slides';
import { extractShortId, isShortId } from 'modules/experience/route-id';
import { getRememberedDate, toAdults, toChildren } from 'modules/search/remembered-search';
import { getSizeClass } from 'modules/ui/size-class';
import { pageAt } from './page-at';
import type { PageName } from './pages';

declare global {
  interface Window {
    /** Asks for the files of another page as soon as its address is known. Missing on the development server. */
    askForPage?: (path: string) => void;
  }
}

/** Files by their places in the list of all names. */
type Files = number[];
interface PageFiles {
  files: Files;
  /** A layout that the page fetches by itself. */
  Mobile?: Files;
  Desktop?: Files;
}

/** The files of the finished build; written in by the bundler. */
declare const FILES: {
  names: string[];
  everywhere: Files;
  languages: Record<Language, Files>;
  pages: Partial<Record<PageName, PageFiles>>;
};

const KINDS: Record<string, object> = {
  js: { rel: 'modulepreload' },
  css: { rel: 'preload', as: 'style' },
  woff2: { rel: 'preload', as: 'font', type: 'font/woff2' },
};

/**
 * All that a city has for the guests of the last search. Whatever else an address may ask for can't be read without the
 * approved locations. The backend orders results by the visitor's variant.
 */
function citySearchAddress(words: string, lang: Language) {
  const [country, city, ...others] = words.toLowerCase().split('/').filter(Boolean);
  if (!country || !city || others.length || window.location.search || getRememberedDate('date.from')) return undefined;
  tellVariant(SERVER_COOKIE_TEST, drawOnce(SERVER_COOKIE_TEST.id, SERVER_COOKIE_TEST.variants.length));
  const guests = Object.entries({ adults: toAdults(), children: toChildren() });
  const activeFilters = guests.map(([uid, value]) => ({ uid, queryName: uid, value, subOptions: [] }));
  return filteredSearchAddress({ country, city, lang, activeFilters });
}

/** What a page asks the backend first, where its address tells it and everybody gets the same answer. */
const FIRST_REQUESTS: Partial<Record<PageName, (params: RouteParams, language: Language) => string | undefined>> = {
  experience({ id = '' }, language) {
    const shortId = extractShortId(id);
    return isShortId(shortId) ? experienceAddress(shortId, language) : undefined;
  },
  publicHost: ({ pretty_url = '' }, language) => publicHostAddress(pretty_url, language),
  searchResults: ({ '*': words = '' }, language) => citySearchAddress(words, language),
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

const asked = new Set<number>();
function askFor(files: Files) {
  for (const file of files) {
    if (asked.has(file)) continue;
    asked.add(file);
    const name = FILES.names[file]!;
    ask({ href: `/${name}`, crossOrigin: '', ...KINDS[name.split('.').pop()!] });
  }
}

function askForPage(page?: PageName) {
  const found = page && FILES.pages[page];
  if (found) askFor([...found.files, ...(layoutFiles(found) ?? [])]);
}

const language = detectLanguage();
const { page, params = {} } = pageAt(window.location.pathname) ?? {};
// The program's own request for the same address takes the answer over.
const requests = [approvedLocationsAddress(), page && FIRST_REQUESTS[page]?.(params, language)].filter(Boolean);
for (const href of requests) ask({ href, rel: 'preload', as: 'fetch', crossOrigin: 'use-credentials' });
askFor(FILES.languages[language]);
askForPage(page);
askFor(FILES.everywhere);
const picture = page && FIRST_PICTURES[page]?.();
if (picture) ask({ rel: 'preload', as: 'image', imageSrcset: picture.srcSet, imageSizes: picture.sizes });

window.askForPage = (path) => askForPage(pageAt(path)?.page);
