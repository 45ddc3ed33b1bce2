/*
 * Turns the steps of the confirmation into analytics events, for whichever of two trackers is
 * chosen. Most actions describe themselves twice, as one structured event for the new tracker and
 * as action and label pairs for the old one, and report picks the side at the moment of the call.
 * A few go straight to Analytics and skip that choice.
 */
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics, type AnalyticsEvent } from 'core/analytics/new-analytics';
import type { Trip } from 'core/records/trip';

type OldEvent = readonly [action: string, label: string];

/**
 * One call gives the new tracker a single event but the old one an event per pair: choosing a
 * language sends two there. The type can't be passed in and is "click" throughout.
 */
const report = (event: Omit<AnalyticsEvent, 'type'>, ...old: OldEvent[]) => {
  if (usesNewAnalytics()) NewAnalytics.event({ type: 'click', ...event });
  else for (const [action, label] of old) Analytics.track('Confirmation page', action, label);
};
/**
 * The destination reaches only the new tracker, the label only the old one.
 */
const back = (destination: string, label: string) =>
  report({ subject: 'navigational back button', value: { destination }, valueString: `to: ${destination}` }, ['Back', label]);

/** What guests do on their way through the confirmation. Who comes along is counted, never named. */
export const confirmationEvents = {
  leaveSummary: () =>
    report({ subject: 'navigational next button', value: { destination: 'add guests' }, valueString: 'add guests' }, [
      'Next',
      'Details',
    ]),
  backFromLanguage: () => back('booking details', 'Select language page'),
  chooseLanguage: (language: string) =>
    report(
      {
        subject: 'navigational next button',
        value: { language },
        valueString: `to: add guests, ${language} selected by the guest`,
      },
      ['Preferred host language selected', `${language} selected by the guest`],
      ['Next', 'Add guests page'],
    ),
  backFromCrew: () => back('booking details', 'Add guest page'),
  leaveCrew(invited: number, totalGuests: number) {
    // With 2 invited in a group of 3 this is "2/3", used in both forms of the event.
    const count = `${invited}/${totalGuests}`;
    report(
      {
        subject: 'navigational next button',
        value: { otherGuests: invited, totalGuests },
        valueString: `to: confirmation success, ${count} other guests added`,
      },
      ['Guests added', `${count} Other guests added`],
      ['Next', 'Other guests page'],
    );
  },
  openStore: (store: 'playstore' | 'appstore') =>
    report({ subject: 'download app button', value: store, valueString: store }, [
      'Click',
      `Download app ${store === 'playstore' ? 'PlayStore' : 'AppStore'}`,
    ]),
  // This and the two below are sent in the same way whichever tracker is in use.
  toBooking: () => Analytics.track('Confirmation page', 'Got to booking', 'Completed page'),
  toSearch: () => Analytics.track('Confirmation page', 'Got to search', 'Completed page'),
  paid: (trip: Trip) => Analytics.tripPaid(trip),
};
