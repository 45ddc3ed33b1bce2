/*
 * Pins down the rules by which a booking's host, day, time and group are worked out, mostly as
 * tables with one case a row. The functions are pure, so each case passes plain objects and reads
 * the result, with no store or page. Records are cast from the few fields that the rules read.
 */
import { expect, it } from 'vitest';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { completeChoice, countFreeHosts, getBookingDetails, getBookingHost, type Offer } from './booking-choice';

const host = (id: string) => ({ id }) as ExperienceHost;
const [anna, ben, stranger] = ['anna', 'ben', 'stranger'].map(host) as [ExperienceHost, ExperienceHost, ExperienceHost];
/**
 * The leading host is also the first of the hosts, so these cases can't tell the two apart; the
 * online test below gives the account to somebody else for that.
 */
const tour = { hosts: [anna, ben], account: anna } as Experience;

it.each([
  { preferred: ben, selected: anna, books: 'ben' },
  { preferred: undefined, selected: ben, books: 'ben' },
  { preferred: undefined, selected: stranger, books: 'anna' }, // chosen for another experience
  { preferred: undefined, selected: null, books: 'anna' },
])('books with $books', ({ preferred, selected, books }) => {
  expect(getBookingHost(tour, preferred, selected).id).toBe(books);
});

it('books an online experience with the first of its hosts', () => {
  const online = { ...tour, experienceType: 'online', is_originals: true, account: stranger } as Experience;
  // Ben is passed as both preferred and selected host, yet neither counts online.
  expect(getBookingHost(online, ben, ben).id).toBe('anna');
});

const FIT = 'what can be had';
const MISSING = 'what is missing';

// Each row writes day and time as one text, with a dash for none. Take 07-06 12:00 where only what
// can be had counts: 07-06 isn't among the days, so the next one, 07-08, is taken; 12:00 isn't
// offered there, so its first time, 14:00, follows. For 07-20 no later day exists, and the search
// falls back to the first, 07-05.
it.each<{ chosen: string; offer?: Partial<Offer>; holds: string }>([
  // Wide pages wait for the guest.
  { chosen: '- -', holds: '- -' },
  { chosen: '07-05 10:00', holds: '07-05 10:00' },
  { chosen: '07-03 10:00', holds: '- 10:00' }, // yesterday: the page has stayed open
  // Narrow ones begin with a day and a time.
  { chosen: '- -', offer: { proposes: MISSING }, holds: '07-05 09:00' },
  { chosen: '07-03 -', offer: { proposes: MISSING }, holds: '07-05 09:00' },
  { chosen: '07-06 -', offer: { proposes: MISSING }, holds: '07-06 -' }, // nobody is there: the hosts say so
  { chosen: '07-05 12:00', offer: { proposes: MISSING }, holds: '07-05 12:00' },
  // Where a day and a time are picked, only those count that can be had.
  { chosen: '07-06 12:00', offer: { proposes: FIT }, holds: '07-08 14:00' },
  { chosen: '07-20 -', offer: { proposes: FIT }, holds: '07-05 09:00' },
  { chosen: '07-05 11:00', offer: { proposes: FIT, hostId: 'ben' }, holds: '07-05 11:00' },
  { chosen: '- -', offer: { proposes: FIT, hostId: 'ben', ownDays: ['07-08'] }, holds: '07-08 14:00' },
  { chosen: '07-07 09:00', offer: { proposes: FIT, days: ['07-07'] }, holds: '07-07 09:00' }, // its times are on their way
  { chosen: '- -', offer: { proposes: FIT, days: [] }, holds: '- -' },
])('of $chosen, $holds holds ($offer)', ({ chosen, offer, holds }) => {
  const read = (text?: string) => (text === '-' ? null : text!);
  const [date, time] = chosen.split(' ');
  // Ben's times are out of order on purpose of the sorting, 07-06 has an answer without hosts, and
  // 07-07 has no answer at all. An empty answer clears a missing time to null, while no answer
  // leaves the time as it was.
  const times = { '07-05': { anna: ['09:00'], ben: ['11:00', '10:00'] }, '07-06': {}, '07-08': { ben: ['14:00'] } };
  const choice = completeChoice(
    { date: read(date), time: read(time), adults: 2, children: 0 },
    { maxPeople: 8, today: '07-04', days: ['07-05', '07-08'], timesOn: (day) => times[day as keyof typeof times], ...offer },
  );
  expect(`${choice.date ?? '-'} ${choice.time ?? '-'}`).toBe(holds);
});

// Only a group above the limit is replaced: 9 and 3 make 12, more than 8, so it becomes min(8, 4)
// = 4 adults and no children. With room for 2 it becomes min(2, 4) = 2.
it.each([
  { group: [5, 3], maxPeople: 8, holds: [5, 3] },
  { group: [9, 3], maxPeople: 8, holds: [4, 0] },
  { group: [4, 1], maxPeople: 2, holds: [2, 0] },
])('of a group of $group, $holds may come where there is room for $maxPeople', ({ group, maxPeople, holds }) => {
  const [adults = 0, children = 0] = group;
  const choice = completeChoice({ date: null, time: null, adults, children }, { maxPeople, today: '', timesOn: () => null });
  expect([choice.adults, choice.children]).toEqual(holds);
});

it('counts children where they pay', () => {
  const choice = { date: '2030-07-05', time: '10:00', adults: 2, children: 3 };
  const people = (is_family_friendly: boolean) => getBookingDetails({ id: 'one', is_family_friendly }, 'anna', choice).nrOfPeople;
  // Two adults and three children count as 2 where children are free, else as 5.
  expect([people(true), people(false)]).toEqual([2, 5]);
});

it('tells how many hosts are free at a time, or on the day', () => {
  const times = { anna: ['10:00', '11:00'], ben: ['11:00'], carla: [] };
  // Without a time, a host counts who has at least one that day, which leaves out Carla and her
  // empty list.
  expect(['11:00', '10:00', '12:00', null].map((time) => countFreeHosts(times, time))).toEqual([2, 1, 0, 2]);
});
