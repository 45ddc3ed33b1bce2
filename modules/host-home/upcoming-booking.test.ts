/*
 * Checks what a host reads about a booking: its day and hours, the size of the party and whom to
 * deal with. The clock is fixed for the whole run, and the same moment is passed to getTripTimes,
 * so the expected words don't depend on the day of the run.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { exampleBooking } from 'modules/booking/example-booking';
import { getCounterpart, getPartyText, getTripTimes } from './upcoming-booking';

/** Half past midnight at the place, on the third of May. */
const now = new Date('2027-05-02T22:30Z');

// Of the reader's clock the present offset counts.
beforeAll(() => void vi.useFakeTimers({ now, toFake: ['Date'] }));
afterAll(() => void vi.useRealTimers());

// At 00:30 a trip from 22:00 to 01:00 is still running, while one that ended at 00:00 has just
// finished. The last trip shares day and month with the fixed moment but not the year, so it isn't
// "Today"; its 48 hours exceed 24, which gives a range of days.
it.each([
  [{ trip_date: '2027-05-02T22:00' }, 'Now', '22:00–01:00'],
  [{ trip_date: '2027-05-02T21:00' }, 'Just finished', '21:00–00:00'],
  [{ trip_date: '2027-05-03T09:00' }, 'Today', '09:00–12:00'],
  [{ trip_date: '2027-05-04T09:00' }, '4 May', '09:00–12:00'],
  [
    { trip_date: '2999-05-03T09:00', duration: 48, tripDuration: { days: 2, hours: 0, minutes: 0 } },
    '3 May - 5 May',
    '09:00 (48h)',
  ],
])('%o is told as %s', (trip, day, hours) => {
  expect(getTripTimes(exampleBooking(trip), now)).toMatchObject({ day, hours });
});

it('tells a video call by the clock of whoever looks, as its details do', () => {
  const trip_details = { attributes: { isOnline: true }, onlineVideoLink: 'https://…' };
  const { day, start } = getTripTimes(exampleBooking({ trip_date: '2027-05-03T00:00', trip_details }), now);
  // The start is half an hour before the fixed moment, so the call is under way.
  expect([day, start.toISOString()]).toEqual(['Now', '2027-05-02T22:00:00.000Z']);
});

// Without adults the text is empty, however many children there are.
it.each([
  [2, 0, '2 adults'],
  [1, 1, '1 adult + 1 kid'],
  [2, 2, '2 adults + 2 kids'],
  [0, 2, ''],
])('%i adults and %i children are "%s"', (number_of_adults, number_of_children, text) => {
  expect(getPartyText(exampleBooking({ number_of_adults, number_of_children }))).toBe(text);
});

it("deals with the first of a partner's customers, and with everybody else directly", () => {
  const { guest } = exampleBooking();
  const by = (company_name?: string) => exampleBooking({ guest: { ...guest, company_name } });
  const traveller = { seqId: 0, firstName: 'Ida', phone: '+4912' };
  expect(getCounterpart(by('Fenmo'), 'giulia', traveller)).toMatchObject({ name: 'Ida', phone: '+4912' });
  expect(getCounterpart(by('Fenmo'), 'giulia')).toMatchObject({ name: '', phone: undefined });
  // Checked apart from the line above, which would pass with a contactId too.
  expect(getCounterpart(by('Fenmo'), 'giulia').contactId).toBeUndefined();
  // The company is found in the list of open partners whatever its capitals, so the traveller
  // passed in is ignored and the guest's own data are used.
  expect(getCounterpart(by('AVELOR'), 'giulia', traveller)).toMatchObject({
    name: 'Emma',
    phone: guest.phone,
    contactId: 'emma',
  });
  // Here the account is the guest's own, so the host is the other side, and no phone number is
  // given.
  expect(getCounterpart(by(), 'emma')).toMatchObject({ name: 'Giulia', phone: undefined, contactId: 'giulia' });
});
