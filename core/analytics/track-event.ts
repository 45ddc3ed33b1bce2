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

/** Reports one thing that somebody did, in the vocabulary that is in use. The older one doesn't have words for everything. */
export function trackEvent(newEvent: AnalyticsEvent, oldEvent?: OldEvent) {
  if (usesNewAnalytics()) return NewAnalytics.event(newEvent);
  if (!oldEvent) return undefined;
  const { category, action, label, value } = oldEvent;
  return Analytics.track(category || window.currentPageCategory, action, label, value);
}
