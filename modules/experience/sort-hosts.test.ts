/*
 * Checks the order of hosts: the daily shuffle, the ranks that go before it, and sorting by the
 * earliest opportunity. The clock stands still, because the shuffle and the nearest day both
 * depend on it. Expected orders are derived from the shuffle itself, so no test relies on
 * particular lots.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sortHosts, type HostOrder } from './sort-hosts';

const speaking = (id: string, ...codes: string[]) => ({ id, languages: codes.map((language_code) => ({ language_code })) });
const hosts = [speaking('ada', 'it'), speaking('bo', 'en'), speaking('cleo', 'en', 'it'), speaking('dan'), speaking('eva', 'it')];
/**
 * Builds a new question object each time. The same object would get its remembered list back, even
 * after the clock has moved.
 */
const order = (question: Partial<HostOrder<(typeof hosts)[0]>> = {}) =>
  sortHosts({ experienceId: 'boat', hosts, ...question }).map(({ id }) => id);

// Months count from zero, so this is 3 May 2027 at 13:00 local time.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 4, 3, 13) }));
afterEach(() => void vi.useRealTimers());

it('shuffles once a day, for everybody alike, and for each experience in its own way', () => {
  const today = order();
  expect(order()).toEqual(today);
  expect([...today].sort()).toEqual(hosts.map(({ id }) => id));
  const others = ['walk', 'dinner', 'market'].map((experienceId) => String(order({ experienceId })));
  // Two shuffles may happen to agree, so the four orders need only not all be the same.
  expect(new Set([String(today), ...others]).size).toBeGreaterThan(1);
  const days = [4, 5, 6, 7].map((day) => {
    vi.setSystemTime(new Date(2027, 4, day));
    return String(order());
  });
  expect(new Set([String(today), ...days]).size).toBeGreaterThan(1);
});

it('puts first who is free, then who speaks the language, and a highlighted host before all', () => {
  const daily = order();
  // Within one rank the shuffle still decides, so each group is expected in its daily order.
  const inDailyOrder = (...ids: string[]) => daily.filter((id) => ids.includes(id));
  const availableTimes = { '2027-05-08': { data: { ada: ['10:00'], cleo: ['09:00', '10:00'], dan: ['15:00'], eva: [] } } };
  const onDay = { date: '2027-05-08', availableTimes };

  expect(order({ language: 'en' })).toEqual([...inDailyOrder('bo', 'cleo'), ...inDailyOrder('ada', 'dan', 'eva')]);
  expect(order({ ...onDay, time: '10:00' })).toEqual([...inDailyOrder('ada', 'cleo'), ...inDailyOrder('bo', 'dan', 'eva')]);
  // Without a time, one starting time that day is enough to be free. Eva's list is empty and Bo
  // has none, so Bo comes in the last group although he speaks English.
  expect(order({ ...onDay, language: 'en' })).toEqual(['cleo', ...inDailyOrder('ada', 'dan'), ...inDailyOrder('bo', 'eva')]);
  // A time without a date finds nobody free; all share one rank and the shuffle remains.
  expect(order({ time: '10:00', availableTimes })).toEqual(daily);
  expect(order({ language: 'en', highlightedHost: 'dan' })[0]).toBe('dan');
  expect(order({ highlightedHost: 'nobody' })).toEqual(daily);
});

it('sorts by the earliest opportunity, and tells which one it is', () => {
  // Neither date nor time is chosen, so the times of today are compared and the ranks are all
  // equal.
  const sorted = sortHosts({
    hosts: hosts.slice(0, 3),
    sortByAvailability: true,
    availableTimes: { '2027-05-03': { data: { ada: ['16:00'], bo: ['14:30', '16:00'], cleo: ['15:00'] } } },
    availableDates: { ada: ['2027-05-03', '2027-05-04'] },
  });
  expect(sorted.map(({ id, firstAvailableTime }) => [id, firstAvailableTime])).toEqual([
    ['bo', '14:30'],
    ['cleo', '15:00'],
    ['ada', '16:00'],
  ]);
  // After midday tomorrow is nearer than today.
  expect(sorted[2]!.firstAvailableDate).toBe('2027-05-04');
});
