import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics, type AnalyticsEvent } from 'core/analytics/new-analytics';

/** Reports a click in the controls of a search; the older vocabulary has no words for most of them. */
export function reportClick(event: Omit<AnalyticsEvent, 'type'>) {
  if (usesNewAnalytics()) NewAnalytics.event({ type: 'click', ...event });
}

export function reportItem(subject: string, text: string) {
  const filterValue = text.toLowerCase();
  reportClick({ subject, value: { filterValue }, valueString: filterValue });
}

export const reportClear = (filterCategory: string) =>
  reportClick({ subject: 'clear filter', value: { filterCategory }, valueString: filterCategory });
