import { Analytics } from './analytics';
import { usesNewAnalytics } from './chosen-tracker';
import { NewAnalytics, type AnalyticsEvent } from './new-analytics';

interface OldEvent {
  /** Without one, the page on screen. */
  category?: string;
  action: string;
  label?: string;
  value?: number | object;
}

/** Reports one thing that somebody did, in the vocabulary that is in use. */
export function trackEvent(newEvent: AnalyticsEvent, { category, action, label, value }: OldEvent) {
  if (usesNewAnalytics()) NewAnalytics.event(newEvent);
  else Analytics.track(category || window.currentPageCategory, action, label, value);
}
