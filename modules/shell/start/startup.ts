import {
  EMPTY,
  ReplaySubject,
  catchError,
  combineLatest,
  concatMap,
  delay,
  distinctUntilChanged,
  filter,
  from,
  map,
  take,
} from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { getPageName } from 'core/analytics/page-names';
import { whenIdle } from 'core/analytics/when-idle';
import { bootstrap } from './init-app';
import { hub } from 'core/hub';
import { LanguagesApi } from 'core/i18n/languages-api';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { toPatternPath, wordsOf } from 'core/navigation/paths';
import { withoutSecrets } from 'core/navigation/secrets';
import { url$ } from 'core/navigation/url-stream';
import { phone } from 'platform/phone';

/** Tells, also afterwards, that the program has been drawn. */
export const drawn$ = new ReplaySubject<void>(1);

const AUTH_PAGES = ['Log in', 'Sign up'];

/** Keeps the language that an address or a browser named for somebody on the backend, once for each person and language. */
function keepImplicitLanguage() {
  combineLatest([Translator.language$, hub.accountId$])
    .pipe(
      map(([language, accountId]) => ({ language, accountId, source: Translator.getLanguageSource() })),
      filter(({ accountId, source }) => !!accountId && (source === 'url' || source === 'browser')),
      distinctUntilChanged((a, b) => a.accountId === b.accountId && a.language === b.language),
      concatMap(({ language }) =>
        from(LanguagesApi.setImplicitLanguage(language)).pipe(
          catchError((failure: unknown) => {
            console.log('error while storing implicit lang', failure);
            return EMPTY;
          }),
        ),
      ),
    )
    .subscribe({ error: () => {} });
}

/** Names the page on screen for all that it reports, from its first moment on. */
const namePage = () => void (window.currentPageCategory = getPageName(window.location.pathname));

/** The last page that somebody stayed on, other than to log in. */
let lastCategory: string | undefined;

function trackPage(path: string) {
  const category = getPageName(path);
  if (AUTH_PAGES.includes(category)) window.previousNonAuthPageCategory = lastCategory;
  else lastCategory = category;

  // Before the first drawing no page has its title.
  drawn$.pipe(take(1), delay(0)).subscribe(() => {
    if (usesNewAnalytics()) return NewAnalytics.page();
    const reported = withoutSecrets(path);
    Analytics.page(wordsOf(reported).join('/'), {
      pathName: reported,
      pageCategory: category,
      title: document.title,
      lang: Translator.getLanguageCode(),
    });
  });
}

/** Links of the form /#/experience/…/ lead to that path. Any other fragment is no path. */
function followFragment(path: string) {
  const target = window.location.hash.slice(1);
  if (toPatternPath(path) === '/' && /^\/[^/\\]/.test(target)) browserHistory.replace(target);
}

/** What runs once before the first drawing, and goes on for as long as the page lives. */
export function startSideEffects() {
  console.log('Main started');
  bootstrap();
  phone.prepare();
  keepImplicitLanguage();
  drawn$.subscribe(() => whenIdle(() => Translator.singleton.fetchOthers()));
  hub.accountLeft$.subscribe(() => {
    Analytics.forgetAccount();
    NewAnalytics.forgetAccount();
  });
  namePage();
  browserHistory.listen(namePage);
  url$.subscribe((path) => {
    trackPage(path);
    followFragment(path);
  });
}
