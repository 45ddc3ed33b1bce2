import {
  accountAddress,
  approvedLocationsAddress,
  experienceAddress,
  hostExperiencesAddress,
  publicHostAddress,
  sessionAddress,
} from 'core/api/start-requests';
import { filteredSearchAddress } from 'core/api/search-address';
import { deviceStorage } from 'core/browser/device-storage';
import { SESSION_KEY } from 'core/constants/device-keys';
import { SERVER_COOKIE_TEST } from 'core/experiments/ab-tests';
import { drawOnce, tellVariant } from 'core/experiments/assignments';
import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import type { RouteParams } from 'core/navigation/find-route';
import type { AuthInfo } from 'modules/auth/auth-state';
import { pendingLogout } from 'modules/auth/pending-logout';
import { HERO_SLIDES, heroPicture } from 'modules/homescreen/components/hero/hero-slides';
import { extractShortId, isShortId } from 'modules/experience/route-id';
import { getRememberedDate, toAdults, toChildren } from 'modules/search/remembered-search';
import { getSizeClass } from 'modules/ui/size-class';
import { platformTests } from 'platform/device';
import { pageAt } from './page-at';
import type { PageName } from './pages';

declare global {
  interface Window {
    /** Asks for what another page begins with as soon as its address is known. Missing on the development server. */
    askForPage?: (path: string) => unknown;
  }
}

/** Files by their places in the list of all names, each told by the step from the one before. */
type Files = number[];
interface PageFiles {
  files: Files;
  /** A layout that the page fetches by itself. */
  Mobile?: Files;
  Desktop?: Files;
}

interface FileList {
  names: string[];
  pages: Partial<Record<PageName, PageFiles>>;
}

/** The files of the finished build; written in by the bundler. */
declare const FILES: FileList & { everywhere: Files; languages: Record<Language, Files> };
const files = FILES; // once, as the bundler writes all of them wherever it reads the name
/** Where those of pages are named with which few visits begin. */
declare const OTHER_PAGES: string;

const KINDS: Record<string, object> = {
  js: { rel: 'modulepreload' },
  css: { rel: 'preload', as: 'style' },
  woff2: { rel: 'preload', as: 'font', type: 'font/woff2' },
};

/**
 * Who is logged in, and their account. The app has no cookie to ask with, and a log-out that is still to be sent comes first.
 * Who acts as somebody else is known by the session's token alone, which no early request carries.
 */
function sessionRequests() {
  if (platformTests.isAppBuild() || pendingLogout.isRemembered) return [];
  const session = deviceStorage.readJson<AuthInfo>(SESSION_KEY);
  return session && session.accountId === session.realAccountId ? [sessionAddress(), accountAddress()] : [sessionAddress()];
}

/**
 * All that a city has for that many guests. Whatever else an address may ask for can't be read without the
 * approved locations. The backend orders results by the visitor's variant.
 */
function citySearch(words: string, lang: Language, guests: { adults: number; children: number }) {
  const [country, city, ...others] = words.toLowerCase().split('/').filter(Boolean);
  if (!country || !city || others.length || window.location.search || getRememberedDate('date.from')) return [];
  tellVariant(SERVER_COOKIE_TEST, drawOnce(SERVER_COOKIE_TEST.id, SERVER_COOKIE_TEST.variants.length));
  const activeFilters = Object.entries(guests).map(([uid, value]) => ({ uid, queryName: uid, value, subOptions: [] }));
  return [filteredSearchAddress({ country, city, lang, activeFilters })];
}

/** What a page asks the backend first, where its address tells it and everybody gets the same answer. */
const FIRST_REQUESTS: Partial<Record<PageName, (params: RouteParams, language: Language) => string[]>> = {
  experience({ id = '' }, language) {
    const shortId = extractShortId(id);
    return isShortId(shortId) ? [experienceAddress(shortId, language)] : [];
  },
  /** It advertises what one guest pays. */
  experiencesLanding: ({ '*': words = '' }, language) => citySearch(words, language, { adults: 1, children: 0 }),
  publicHost: ({ pretty_url: key = '' }, language) => [publicHostAddress(key, language), hostExperiencesAddress(key, language)],
  searchResults: ({ '*': words = '' }, language) => citySearch(words, language, { adults: toAdults(), children: toChildren() }),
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

const asked = new Set<string>();
function askFor(steps: Files, { names }: FileList = files) {
  let place = 0;
  for (const step of steps) {
    place += step;
    const name = names[place]!;
    if (asked.has(name)) continue;
    asked.add(name);
    ask({ href: `/${name}`, crossOrigin: '', ...KINDS[name.split('.').pop()!] });
  }
}

function askForFiles(page: PageName, list: FileList) {
  const found = list.pages[page];
  if (found) for (const steps of [found.files, layoutFiles(found) ?? []]) askFor(steps, list);
  return !!found;
}

let otherPages: Promise<FileList | undefined> | undefined;
const getOtherPages = () =>
  (otherPages ??= fetch(OTHER_PAGES)
    .then((answer) => answer.json() as Promise<FileList>)
    .catch(() => undefined)); // the program finds its files without them, only later

/** The program's own request for the same address takes the answer over. */
function askForAnswers(addresses: string[]) {
  // Safari would ask for them a second time, and so would Firefox, where the program's own request carries the session.
  if (navigator.vendor !== 'Google Inc.') return;
  for (const href of addresses) ask({ href, rel: 'preload', as: 'fetch', crossOrigin: 'use-credentials' });
}

const opened = new Set<PageName>();

/** Once a page has been open, its code is there, and may hold the answers, too. */
function askForPage(path: string) {
  const { page, params = {} } = pageAt(path) ?? {};
  if (!page || opened.has(page)) return undefined;
  opened.add(page);
  askForAnswers(FIRST_REQUESTS[page]?.(params, detectLanguage()) ?? []);
  if (!askForFiles(page, files)) void getOtherPages().then((list) => list && askForFiles(page, list));
  return page;
}

askForAnswers([approvedLocationsAddress(), ...sessionRequests()]);
askFor(files.languages[detectLanguage()]);
const page = askForPage(window.location.pathname);
askFor(files.everywhere);
const picture = page && FIRST_PICTURES[page]?.();
if (picture) ask({ rel: 'preload', as: 'image', imageSrcset: picture.srcSet, imageSizes: picture.sizes });

window.askForPage = askForPage;
window.addEventListener('load', getOtherPages);
