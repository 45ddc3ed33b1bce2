/*
 * Checks how starting times and days move between the clock of an experience and that of the
 * guest's device, in both directions. The device's zone is stubbed for each case, and the agendas
 * are small records of times by host. Online experiences are converted; a tour keeps its local
 * times.
 */
import { expect, it, vi } from 'vitest';
import type { Experience } from 'core/records/experience';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { getOfferedTimes, getTimesOfDay, toExperienceClock, toGuestDays } from './offered-times';

const online = (timeZoneOffset: string) => ({ experienceType: 'online' as const, timeZoneOffset });
const day = (...times: string[]) => ({ data: { anna: times } });

/** The device's clock is set by the variable that the process reads its zone from; these have no clock changes. */
const onClock = (zone: string) => vi.stubEnv('TZ', zone);

// Zones named Etc/GMT have their sign reversed: Etc/GMT-2 is two hours ahead of UTC. In the first
// case the guest is seven hours ahead, so 18:00 on 4 July becomes 01:00 on the 5th, and 09:00 on
// the 5th becomes 16:00. Times from the neighbouring day come first, hence 20:00 before 02:00 in
// the second case.
it.each([
  {
    from: '-05:00',
    device: 'Etc/GMT-2',
    offered: ['01:00', '16:00'],
    booked: [
      ['2030-07-04', '18:00'],
      ['2030-07-05', '09:00'],
    ],
  },
  {
    from: '+02:00',
    device: 'Etc/GMT+5',
    offered: ['20:00', '02:00', '11:00'],
    booked: [
      ['2030-07-06', '03:00'],
      ['2030-07-05', '09:00'],
      ['2030-07-05', '18:00'],
    ],
  },
  {
    from: '+00:00',
    device: 'Etc/GMT',
    offered: ['09:00', '18:00'],
    booked: [
      ['2030-07-05', '09:00'],
      ['2030-07-05', '18:00'],
    ],
  },
])(
  'an online experience at $from offers $offered to a guest in $device, and books what was offered',
  ({ from, device, offered, booked }) => {
    onClock(device);
    const days = {
      '2030-07-04': day('09:00', '18:00'),
      '2030-07-05': day('09:00', '18:00'),
      '2030-07-06': day('03:00', '09:00'),
    };
    const times = getOfferedTimes(online(from), days, '2030-07-05', 'anna');
    expect(times).toEqual(offered);
    // Turns each offered time back, which must give the very day and time in the agenda it came
    // from.
    expect(times.map((time) => Object.values(toExperienceClock(online(from), '2030-07-05', time)))).toEqual(booked);
  },
);

it('offers a guest next door the same times in summer as in winter', () => {
  onClock('Europe/Amsterdam');
  // In January Amsterdam is at +01:00, like the experience. Reckoned with July's +02:00, the
  // summer time would become 11:00.
  vi.setSystemTime('2030-01-01');
  const times = (date: string) => getOfferedTimes(online('+01:00'), { [date]: day('10:00') }, date, 'anna');
  expect([times('2030-01-10'), times('2030-07-10')]).toEqual([['10:00'], ['10:00']]);
});

// Nine hours ahead, 18:00 falls on the next day and 10:00 on the same one, so both starts together
// give both days. Eight hours behind, 06:00 falls on the day before: the 2nd and 3rd lie before
// today, and only the 6th is left.
it.each([
  { device: 'Etc/GMT-9', starts: ['18:00'], days: ['2030-07-04', '2030-07-05', '2030-07-08'] },
  { device: 'Etc/GMT-9', starts: ['10:00', '18:00'], days: ['2030-07-04', '2030-07-05', '2030-07-07', '2030-07-08'] },
  { device: 'Etc/GMT+8', starts: ['06:00'], days: ['2030-07-06'] },
  { device: 'Etc/GMT', starts: ['18:00'], days: ['2030-07-04', '2030-07-07'] },
])('in $device, calls at $starts fall on $days', ({ device, starts, days }) => {
  onClock(device);
  const call = { ...online('+00:00'), lists: { starting_times: starts } } as unknown as Experience;
  expect(toGuestDays(call, ['2030-07-03', '2030-07-04', '2030-07-07'], '2030-07-04')).toEqual(days);
});

it('keeps to the clock of the place elsewhere, and joins the times of all hosts until one is chosen', () => {
  onClock('Etc/GMT+9');
  const tour = { experienceType: 'tours' as const, timeZoneOffset: '+02:00' };
  const days = { '2030-07-05': { data: { anna: ['18:00', '10:00'], ben: ['10:00', '09:00'] } } };
  expect(getOfferedTimes(tour, days, '2030-07-05')).toEqual(['09:00', '10:00', '18:00']);
  expect(getOfferedTimes(tour, days, '2030-07-05', 'ben')).toEqual(['09:00', '10:00']);
  expect(toExperienceClock(tour, '2030-07-05', '10:00')).toEqual({ date: '2030-07-05', time: '10:00' });
});

// For this guest 18:00 on the 5th is already 01:00 on the 6th, so the 5th is made up of the day
// before alone. That is also the only place where ben appears.
it("knows the hosts of a day on the guest's clock once the day next to it has come too", () => {
  onClock('Etc/GMT-2');
  const { LOADING, LOADED, FAILED } = LOADING_STATUS;
  const own = { status: LOADED, data: { anna: ['18:00'] } };
  const of = (dayBefore?: ReturnType<typeof getTimesOfDay>) =>
    getTimesOfDay(online('-05:00'), { '2030-07-05': own, ...(dayBefore && { '2030-07-04': dayBefore }) }, '2030-07-05');
  expect(of().status).toBe(LOADING);
  expect(of({ status: FAILED, data: null }).status).toBe(FAILED);
  expect(of({ status: LOADED, data: { anna: ['17:00'], ben: ['18:00'] } })).toEqual({
    status: LOADED,
    data: { anna: ['00:00'], ben: ['01:00'] },
  });
});
