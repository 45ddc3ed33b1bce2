/*
 * Checks the generated marketplace as a whole: its ids and texts, its agendas under several set
 * clocks, and whether what an experience promises agrees with its hours, season and prices. The
 * tests run outside a request, so market() hands each of them the same first market. Agendas are
 * remembered per quarter of an hour, so setting another date makes them be worked out anew from
 * the same offers.
 */
import { expect, it, vi } from 'vitest';
import { PLACES } from '../data/places';
import { startsOn } from './agenda';
import { addDays, weekdayOf } from './clock';
import { agendaOf, findOffer, market, timesOf, type Offer } from './market';
import { guestbookOf } from './review-texts';

// Short ids have to be unique because findOffer looks up by them, and the page's address ends in
// one as well.
it('tells every experience apart, and leaves no gap in a text', () => {
  const { offers, reviews } = market();
  expect(new Set(offers.map(({ experience }) => experience.shortId)).size).toBe(offers.length);
  for (const { experience } of offers) {
    expect(experience.id.endsWith(experience.shortId) && experience.pretty_url.endsWith(`-${experience.shortId}`)).toBe(true);
    // toBe asks for the very same object, not for an equal one.
    expect(findOffer(experience.shortId)?.experience).toBe(experience);
  }
  // JSON drops undefined fields and writes NaN as null, so the search below finds these words only
  // where they slipped into a string, along with placeholders such as {city} that were not filled.
  // Fields called text are blanked first and don't count.
  const shown = JSON.stringify([offers, reviews], (key, value: unknown) => (key === 'text' ? null : value));
  expect(shown.match(/\{\w+\}|undefined|NaN/g)).toBeNull();
});

// One moment is late in the evening near the end of February, the other the day before European
// clocks go back. Only Date is faked; real timers keep running.
it.each(['2026-02-27T23:30:00Z', '2026-10-24T09:00:00Z'])('always has free and full days ahead of %s', (now) => {
  vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
  // Days 3 to 30 from now: for 2026-02-27 these are 2026-03-02 to 2026-03-29.
  const next = Array.from({ length: 28 }, (_, i) => addDays(now.slice(0, 10), i + 3));
  const isPaused = ({ experience }: Offer) => experience.wasPublishedIsStillApproved === true;
  expect(
    market()
      .offers.filter(isPaused)
      .flatMap((offer) => agendaOf(offer).days),
  ).toEqual([]);
  // Every sixth offer serves as a sample. Seasonal ones are left out, as they may have no free day
  // in these weeks.
  for (const offer of market().offers.filter(
    (known, i) => i % 6 === 0 && !isPaused(known) && known.calendar.months.length === 12,
  )) {
    const { days, byHost } = agendaOf(offer);
    const [host] = offer.experience.hosts;
    const free = byHost[host!.id]!;
    expect(next.some((day) => days.includes(day))).toBe(true);
    expect(next.some((day) => !free.includes(day))).toBe(true);
    // The days and the times come from separate functions, freeDays and startingTimes, and must
    // agree on when the host is free.
    expect(next.filter((day) => timesOf(offer, host!, day).length > 0)).toEqual(next.filter((day) => free.includes(day)));
  }
});

it('promises nothing that the hours rule out, and knows every experience that guests write about', () => {
  for (const { experience } of market().offers) {
    const { title, lists, attributes, maxPeople } = experience;
    // The length in hours: 0 days, 3 hours and 30 minutes make 3.5.
    const hours = Number(attributes.duration_days) * 24 + Number(attributes.duration) + Number(attributes.duration_minutes) / 60;
    const said = [...lists.highlights, ...lists.included].join('\n');
    // Lunch needs each start to be at 12:30 or earlier and the tour to last until 13 or later:
    // 10:30 with 3 hours counts as 10 + 3 = 13 and passes. Comparing times as strings works as
    // long as hours have two digits.
    const isAtNoon = lists.starting_times.every((start) => start <= '12:30' && Number.parseInt(start, 10) + hours >= 13);
    // The title stands on both sides so that a failure names the experience.
    expect([title, lists.included.some((item) => item.startsWith('Lunch')) && !isAtNoon]).toEqual([title, false]);
    expect([title, /for dinner/.test(said) && hours >= 24]).toEqual([title, false]);
    expect([title, /family from/.test(said) && maxPeople === 1]).toEqual([title, false]);
  }
  const titles = new Set(market().offers.map(({ experience }) => experience.title));
  const written = PLACES.flatMap(({ slug }) => [...guestbookOf(slug).keys()]);
  // Reviews are matched to experiences by title, so an entry under an unknown title would be lost
  // without an error.
  expect(written.filter((title) => !titles.has(title))).toEqual([]);
});

it('opens no tour on a day when its museum is closed, nor below what a ticket costs', () => {
  const named = (title: string) => market().offers.find(({ experience }) => experience.title.startsWith(title))!;
  const weekdaysOf = (title: string) => [...new Set(agendaOf(named(title)).days.map(weekdayOf))];
  // The number is the weekday, as weekdayOf counts it, on which no tour may run. With a single
  // element, not.arrayContaining means that it is absent.
  for (const [title, closed] of [
    ['The Louvre', 2],
    ["Musée d'Orsay", 1],
    ['Uffizi', 1],
    ['Vatican Museums', 0],
  ] as const)
    expect(weekdaysOf(title)).toEqual(expect.not.arrayContaining([closed]));
  const { pricing, maxPeople } = named('The Louvre').experience;
  // The price is looked up for the largest party.
  expect(pricing.searchable_price[maxPeople]).toBeGreaterThan(32);
});

it('keeps to the season, and to the sun', () => {
  vi.useFakeTimers({ now: new Date('2026-12-01T09:00:00Z'), toFake: ['Date'] });
  const named = (title: string) => market().offers.find(({ experience }) => experience.title.startsWith(title))!;
  const monthsOf = (title: string) => [...new Set(agendaOf(named(title)).days.map((day) => day.slice(5, 7)))];
  // Days are sorted by date and a Set keeps the order of first appearance, so the months also show
  // the turn of the year: for Amarone 12 comes before 01.
  expect(monthsOf('Giverny')).toEqual(['04', '05', '06', '07', '08']);
  expect(monthsOf('Amarone')).toEqual(['12', '01']);
  const blueHour = named('Rome in the blue hour');
  // The same tour starts four hours later in June than in December.
  expect(['2026-12-21', '2027-06-21'].map((day) => startsOn(blueHour, day))).toEqual([['16:15'], ['20:15']]);
});

it('starts no tour today that has already left', () => {
  vi.useFakeTimers({ now: new Date('2026-05-04T15:00:00Z'), toFake: ['Date'] }); // 17:00 in Rome
  const times = market()
    .offers.filter(({ place }) => place.slug === 'rome')
    .flatMap((offer) => offer.experience.hosts.flatMap((host) => timesOf(offer, host, '2026-05-04')));
  // Without this, an empty list would pass the next check.
  expect(times.length).toBeGreaterThan(0);
  expect(times.filter((time) => time < '18:00')).toEqual([]);
});
