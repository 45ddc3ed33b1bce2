import { Analytics } from 'core/analytics/analytics';

/** Reports a form of the profile that was saved. */
export const trackSaved = (category: string, hostId: string, action = 'Save form') =>
  Analytics.track(category, action, hostId.replaceAll('-', ''));
