import { trackEvent } from 'core/analytics/track-event';

/** A press on the overview of a place. */
export const reportOverview = (action: string, label: string, value?: string) =>
  trackEvent(
    { type: 'click', subject: `Overview page: ${action}`, value, valueString: label },
    { category: 'Overview page', action, label },
  );

/** The same, under the name that the page has for reports. */
export const reportOnPage = (action: string, label: string) =>
  trackEvent({ type: 'click', subject: `${window.currentPageCategory}: ${action}`, valueString: label }, { action, label });
