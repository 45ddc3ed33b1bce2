/*
 * Follows a contact form from its first values over picking it up again to the draft for the host.
 * The second test pins the clock to see which start comes out.
 */
import { expect, test, vi } from 'vitest';
import { emptyRequest, resumeRequest, resumeWords, startOn, toDraft } from './contact-request';

test('each form sends its own words; a day that has gone by isn’t asked for again', () => {
  const empty = emptyRequest({ adults: 2, children: 1, date: '2099-05-06', time: null });
  const typed = { ...empty, start: '2020-05-06T10:00', wishes: 'Pasta', group: 'Us', question: 'Is it far?' };
  const request = resumeRequest(typed, empty);
  // The nine adults are dropped, since resumeWords takes over the three texts alone.
  expect(resumeWords({ ...typed, adults: 9 }, empty)).toEqual(request);
  expect(toDraft(request, 'MESSAGE', { to: 'giulia' }).body).toBe('Is it far?');
  expect(toDraft(request, 'NEWCUSTOMTRIP', { to: 'giulia' })).toEqual({
    to: 'giulia',
    requestType: 'NEWCUSTOMTRIP',
    body: 'Things I’d like to see:\nPasta\n\nMy group:\nUs',
    date: '2099-05-06T12:00',
    number_of_people: 3,
    number_of_children: 1,
  });
});

test.each([
  ['2027-05-06', '12:00', '2027-05-06T16:30'],
  ['2027-05-06', '18:00', '2027-05-06T18:00'],
  ['2027-05-07', '12:00', '2027-05-07T12:00'],
] as const)('at ten past four, %s at %s means %s', (day, time, start) => {
  // Months count from zero, so 4 is May. At 16:10 noon is over and 16:30 is the next half hour;
  // 18:00 and noon of the following day still lie ahead and stay.
  vi.useFakeTimers({ now: new Date(2027, 4, 6, 16, 10) });
  expect(startOn(day, time)).toBe(start);
  expect(emptyRequest({ adults: 2, children: 0, date: day, time: time === '12:00' ? null : time }).start).toBe(start);
  vi.useRealTimers();
});
