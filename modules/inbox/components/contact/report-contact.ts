/*
 * Reports what is done in the contact form, under one category.
 */
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';

export const reportContact = (action: 'Click' | 'Sent to host' | 'Switch form', label: string) =>
  Analytics.track('Contact host', action, label);

/** Somebody turned to the other form. */
export function reportSwitch(to: 'Personalize form' | 'Ask me anything form', isOnHostPage: boolean) {
  // A switch is told to one tracker only: the new one for a host's own page where it is in use,
  // and otherwise the same one as the other actions.
  if (!isOnHostPage || !usesNewAnalytics()) return reportContact('Switch form', to);
  const modalName = to === 'Personalize form' ? 'personalize offer in contact' : 'ask me anything in contact';
  NewAnalytics.event({ type: 'click', subject: 'open modal', value: { modalName }, valueString: modalName });
}
