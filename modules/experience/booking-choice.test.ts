import { expect, it } from 'vitest';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { countFreeHosts, getBookingDetails, getBookingHost } from './booking-choice';

const host = (id: string) => ({ id }) as ExperienceHost;
const [anna, ben, stranger] = ['anna', 'ben', 'stranger'].map(host) as [ExperienceHost, ExperienceHost, ExperienceHost];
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
  expect(getBookingHost(online, ben, ben).id).toBe('anna');
});

it('counts children where they pay', () => {
  const choice = { date: '2030-07-05', time: '10:00', adults: 2, children: 3 };
  const people = (is_family_friendly: boolean) => getBookingDetails({ id: 'one', is_family_friendly }, 'anna', choice).nrOfPeople;
  expect([people(true), people(false)]).toEqual([2, 5]);
});

it('tells how many hosts are free at a time, or on the day', () => {
  const times = { anna: ['10:00', '11:00'], ben: ['11:00'], carla: [] };
  expect(['11:00', '10:00', '12:00', null].map((time) => countFreeHosts(times, time))).toEqual([2, 1, 0, 2]);
});
