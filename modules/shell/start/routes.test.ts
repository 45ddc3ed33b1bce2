/*
 * Checks where addresses lead in the route tables of the web and the app, and whom the guarded
 * groups let in. Many of the paths fit more than one line, so a line moved to the wrong place
 * shows up here. The helper endOf goes through the groups to the final line, whereas the last test
 * stops at the group and calls its guard with made-up people.
 */
import { expect, test } from 'vitest';
import type { Account } from 'core/records/account';
import { findRoute } from 'core/navigation/find-route';
import { entryAt } from './page-at';
import { createRoutes, type Person } from './routes';

const tables = { web: createRoutes(false), app: createRoutes(true) };

function endOf(path: string, table = tables.web) {
  // There is an entry for every path, as the tables end with a line that fits everything.
  const { route } = entryAt(path, table)!;
  // A redirect's target is given as the table has it, with parameters such as :id not filled in.
  return route.kind === 'redirect' ? `→ ${route.to}` : route.page;
}

test.each([
  ['/', 'home'],
  ['/de/', 'home'],
  ['/nl/s/italy/rome/', 'searchResults'],
  ['/experiences/italy/rome/', 'experiencesLanding'],
  ['/experience/abc/', 'experience'],
  ['/experience/abc/locals/', 'localPicker'],
  ['/experience/abc/contact/h1/success/', 'contactSent'],
  ['/experience/abc/contact/h1/2/', 'contactForm'],
  ['/experience/instantly-confirmed/', 'instantlyConfirmedExplanation'],
  ['/host/home/', 'hostHome'],
  ['/host/giulia-ferri/', 'publicHost'],
  ['/host/giulia-ferri/contact/form/', 'contactForm'],
  ['/host/profile/languages/', 'hostProfileLanguages'],
  ['/host/finance/', 'financeOverview'],
  ['/host/finance/unknown/', 'notFound'],
  ['/host-agenda/day/2027-01-01/', 'agendaDay'],
  ['/host-agenda/settings/exception/7/', '→ /host-agenda/settings/book-ahead-time/exception/:id'],
  ['/learning-center/basics/12/', 'learningCollection'],
  ['/online/faq/', 'onlineInformation'],
  ['/online/cooking/', 'onlineExperiences'],
  ['/online/experiences/', '→ /online/'],
  ['/booking/auth/', 'bookingFromLink'],
  ['/reset/', 'resetPassword'],
  ['/reset/abc/', 'newPassword'],
  ['/nowhere/', 'notFound'],
])('%s leads to %s', (path, page) => {
  expect(endOf(path)).toBe(page);
});

test('the app has a home of its own, and a search in place of landing pages', () => {
  expect(endOf('/', tables.app)).toBe('appHome');
  expect(endOf('/experiences/italy/', tables.app)).toBe('→ /s/*');
});

test('pages for hosts and admins are for them only', () => {
  const opens = (path: string, person: Partial<Account>, realAccountId = 'me') => {
    // Here entryAt would go on to the page inside, but the guard sits on the group.
    const found = findRoute(tables.web, path)!.route;
    return found.kind === 'guarded' && found.isFor({ account: { id: 'me', ...person }, realAccountId } as Person);
  };
  // One role at a time: is_guest alone doesn't open the group, while is_host and is_admin each
  // suffice.
  expect(['guest', 'host', 'admin'].map((role) => opens('/host/finance/', { [`is_${role}`]: true }))).toEqual([
    false,
    true,
    true,
  ]);
  expect(opens('/host-onboarding-quiz/1/start/', { is_admin: true })).toBe(false);
  expect(opens('/5-days-of-christmas/', { is_admin: true })).toBe(true);
  // The account 'me' is an admin's, but it was somebody else who logged in.
  expect(opens('/5-days-of-christmas/', { is_admin: true }, 'somebody else')).toBe(false);
});
