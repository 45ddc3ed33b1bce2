/*
 * Turns what a guest does in the booking box into events for the statistics. There are two
 * trackers with different shapes of events: some functions choose between them with
 * usesNewAnalytics, others give trackEvent both forms at once. Opening and closing, picked values
 * and the book button each have their own function. The code keeps no state, so callers have to
 * pass what was there before where a comparison is needed.
 */
import { differenceInCalendarDays, format } from 'date-fns';
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { trackEvent } from 'core/analytics/track-event';
import { NOW_AT_LOAD, toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';

/** What is reported of the choices in the booking box. */

type Subject = 'date selection' | 'time selection' | 'people selection';

/**
 * Builds the event for NewAnalytics, with the id shared by all events of this box. It does not ask
 * which tracker is in use.
 */
const report = (subject: Subject, valueString: string, value?: object) =>
  NewAnalytics.event({ type: 'click', subject, value, valueString, id: 'book block' });

const openOrClose = (isOpen: boolean) => (isOpen ? 'open' : 'close');

export function reportDateToggle(isOpen: boolean) {
  if (usesNewAnalytics()) report('date selection', openOrClose(isOpen));
  else Analytics.track('Experience page', isOpen ? 'Open calendar' : 'Close calendar');
}
export const reportDateClosed = () => report('date selection', 'close');

/** How many days of a month, or of what is left of it, can't be chosen. The backend counts in UTC. */
export function countUnavailableDays(day: Date, availableDates: readonly DateString[], now = Date.now()) {
  // The month is read in local time, as the day comes from a calendar on the guest's screen. The
  // bounds below are then built in UTC from these two numbers.
  const [year, month] = [day.getFullYear(), day.getMonth()];
  // The first moment after the month. In December month + 1 is 12, which Date.UTC carries over
  // into January of the next year.
  const end = Date.UTC(year, month + 1, 1);
  let unavailable = 0;
  // Starts at the later of the first of the month and now. On 10 June at 15:00 UTC it visits 15:00
  // of each day from the 10th to the 30th, 21 days; if 5 of them are available, the result is 16.
  // A month that is over yields 0. Steps of 24 hours are exact here because UTC has no summer
  // time.
  for (let moment = Math.max(Date.UTC(year, month, 1), now); moment < end; moment += 24 * 60 * 60 * 1000) {
    if (!availableDates.includes(new Date(moment).toISOString().slice(0, 10))) unavailable += 1;
  }
  return unavailable;
}

export function reportDay(day: Date) {
  const page = window.currentPageCategory;
  // The distance in calendar days from NOW_AT_LOAD, whatever the hour: the same day gives "0", the
  // next one "1".
  Analytics.track(page, 'Set normal date', String(differenceInCalendarDays(day, NOW_AT_LOAD)));
  Analytics.track(page, 'Set normal fulldate', toDateString(day));
}

export function reportDate(day: Date, availableDates: readonly DateString[]) {
  // Sent whichever tracker is in use. What follows goes to one of the two.
  reportDay(day);
  if (usesNewAnalytics()) {
    report('date selection', format(day, 'dd-MM-yyyy'), { dateFrom: day });
    return;
  }
  const disabledDatesInSelectedMonth = countUnavailableDays(day, availableDates);
  const details = { disabledDatesInSelectedMonth, selectedMonth: format(day, 'MMMM yyyy'), availableDates };
  Analytics.track('Date availability', 'Available dates', details);
}

export function reportTimeToggle(isOpen: boolean) {
  const valueString = openOrClose(isOpen);
  trackEvent(
    { type: 'click', subject: 'time selection', valueString, id: 'book block' },
    { action: 'book block time selection', label: valueString },
  );
}

export function reportTime(time: TimeString, availableTimes: readonly TimeString[]) {
  trackEvent(
    { type: 'click', subject: 'time selection', value: { time }, valueString: time, id: 'book block' },
    { action: 'Set time', label: time, value: { selectedTime: time, availableTimes } },
  );
}

export const reportPeopleToggle = (isOpen: boolean) => report('people selection', openOrClose(isOpen));

export function reportPeople(adultCount: number, childCount: number) {
  const guestCount = adultCount + childCount;
  const value = { adultCount, childCount, guestCount };
  // For 2 adults and 1 child the string is "2 / 1 / 3".
  report('people selection', `${adultCount} / ${childCount} / ${guestCount}`, value);
}

export interface Group {
  adults: number;
  children: number;
}

export function reportCounters(before: Group, { adults, children }: Group) {
  // The new tracker gets the group through reportPeople instead, as one event and not per press of
  // a counter.
  if (usesNewAnalytics()) return;
  const track = (action: string, count: number) => Analytics.track('Experience page', action, count);
  if (adults !== before.adults) track('Filter adults', adults);
  if (children !== before.children) track('Filter children', children);
  // The total goes out even if neither number changed. From 2 adults and no child to 2 and 1, this
  // sends 'Filter children' with 1 and 'Filter guests' with 3.
  track('Filter guests', adults + children);
}

export function reportBookButton(label: string) {
  trackEvent({ type: 'click', subject: 'book button', valueString: label, id: 'book block' }, { action: 'BookButton', label });
}
