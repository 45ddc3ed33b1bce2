import type { AnalyticsEvent } from 'core/analytics/new-analytics';
import { trackEvent } from 'core/analytics/track-event';

/** Reports a click in the controls of a search; the older vocabulary has no words for most of them. */
export const reportClick = (event: Omit<AnalyticsEvent, 'type'>) => trackEvent({ type: 'click', ...event });

export function reportItem(subject: string, text: string) {
  const filterValue = text.toLowerCase();
  reportClick({ subject, value: { filterValue }, valueString: filterValue });
}

export const reportClear = (filterCategory: string) =>
  reportClick({ subject: 'clear filter', value: { filterCategory }, valueString: filterCategory });
