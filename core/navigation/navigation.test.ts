/*
 * Checks path rules, route patterns, the page kept under modals, and log addresses with plain
 * values, while two tests drive the shared browserHistory and the window's own history. Entries
 * pushed there stay for later tests. A push or replace shows at once, but a step back arrives with
 * a later popstate, so it has to be awaited.
 */
import { expect, test, vi } from 'vitest';
import { browserHistory, nextScreen, type Action, type Location, type Screen } from './history';
import { ownPath, settlePath } from './paths';
import { matchPath } from './find-route';
import { withoutSecrets } from './secrets';

// A modal keeps its path only while the language fits: "/login" in "de" names none, so it becomes
// "/de/login/". "/design/" shows that the whole first segment must be a language.
test.each([
  // path, opened over a page, language, where it settles
  ['/s/rome', false, 'en', '/s/rome/'],
  ['/s/rome/', false, 'de', '/de/s/rome/'],
  ['/de/s/rome', false, 'en', '/s/rome/'],
  ['/nl/s/rome', false, 'de', '/de/s/rome/'],
  ['/', false, 'fr', '/fr/'],
  ['/de', false, 'de', '/de/'],
  ['/design/', false, 'de', '/de/design/'],
  ['//s/paris', false, 'en', '/s/paris/'],
  ['/login', true, 'en', '/login'],
  ['/login', true, 'de', '/de/login/'],
  ['/de/login', true, 'de', '/de/login'],
])('%s (modal: %s) in %s settles on %s', (path, isModal, language, settled) => {
  expect(settlePath(path, isModal, language)).toBe(settled);
});

// URL parsing reads a backslash as a slash, so "/\" names another host, while "/.//" stays on this
// origin and only needs its double slash collapsed.
test.each([
  ['/s/paris/?x=1#y', '/s/paris/?x=1#y'],
  ['https://own.example/s/', '/s/'],
  ['//elsewhere.example/', undefined],
  ['/.//elsewhere.example/', '/elsewhere.example/'],
  ['/\\elsewhere.example/', undefined],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('a target %s from outside leads to %s', (target, path) => {
  expect(ownPath(target, ['https://own.example'])).toBe(path);
});

test.each([
  ['/experience/:id', '/de/experience/caf%C3%A9/', { id: 'café', locale: 'de' }],
  ['/experience/:id', '/experience/100%/', { id: '100%' }],
  ['/s/*', '/s/italy/a%3Fb%2Fc/', { '*': 'italy/a%3Fb%2Fc' }],
  ['/more', '/moreover/', undefined],
])('the pattern %s takes from %s %o', (pattern, path, values) => {
  const found = matchPath(path, pattern);
  // The round trip through JSON drops a locale that is undefined, as for paths without a language.
  expect(found && JSON.parse(JSON.stringify(found))).toEqual(values);
});

test('modals keep the page that they opened over, in chains and on the way back', () => {
  const at = (key: string, modal = false): Location => ({
    pathname: key,
    search: '',
    hash: '',
    key,
    state: modal ? { modal: true } : null,
  });
  const home = at('home');
  let screen: Screen = { location: home, action: 'POP', remembered: home, under: null };
  const under = (location: Location, action: Action) => {
    screen = nextScreen(screen, location, action);
    return screen.under?.key;
  };
  expect(under(at('login', true), 'PUSH')).toBe('home');
  // The log-in is a modal itself, so it isn't remembered as a page: home stays underneath.
  expect(under(at('signup', true), 'PUSH')).toBe('home');
  expect(under(at('login', true), 'POP')).toBe('home');
  expect(under(home, 'POP')).toBeUndefined();
  expect(under(at('search'), 'PUSH')).toBeUndefined();
  expect(under(at('filter', true), 'PUSH')).toBe('search');
});

test('a page that would lose something stays on the way back, and asks', async () => {
  browserHistory.push('/before/');
  browserHistory.push('/form/');
  const ask = vi.fn();
  const release = browserHistory.askBeforeLeaving(ask);
  browserHistory.push('/login/', { modal: true });
  window.history.back();
  await vi.waitFor(() => expect(browserHistory.location.pathname).toBe('/form/'));
  // The form lay under a modal, so this step only closed that and no question was due.
  expect(ask).not.toHaveBeenCalled();
  window.history.back();
  // The history first steps forward again and asks on the popstate of that return, so both
  // addresses are back at the form by now.
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect([window.location.pathname, browserHistory.location.pathname]).toEqual(['/form/', '/form/']);
  release();
  window.history.back();
  await vi.waitFor(() => expect(browserHistory.location.pathname).toBe('/before/'));
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a log-in leads back to what the page has put into its address on the way there', () => {
  browserHistory.push('/s/italy/rome/');
  browserHistory.beforeNextPage(() => browserHistory.replace('/s/italy/rome/tours/'));
  browserHistory.push('/login/', { modal: true, returnPath: '/s/italy/rome/' });
  // push runs the waiting replace first, then swaps a returnPath equal to the old address for the
  // new one.
  expect(browserHistory.location.state?.returnPath).toBe('/s/italy/rome/tours/');
});

test('one-time keys are no part of what is logged', () => {
  expect(withoutSecrets('/de/reset/abc/?logintoken=x&ref=mail')).toBe('/de/reset/…/?ref=mail');
});
