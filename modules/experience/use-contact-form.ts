/*
 * Settles which host is asked, and on a click records that host before the form's address is
 * pushed as a modal, with the page's query kept.
 */
import { trackEvent } from 'core/analytics/track-event';
import { browserHistory } from 'core/navigation/history';
import { useLocation, useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';

/** Opens the form over the page in which a guest asks the host for a personal offer. */
export function useContactForm({ hosts, account }: Experience) {
  const { search } = useLocation();
  const { id: routeId = '' } = useParams();
  const hostId = new URLSearchParams(search).get('hostId');
  return () => {
    // A `hostId` from the query counts only if it is among the experience's hosts; a missing or
    // foreign one leads to the account.
    const { id } = hosts.find((host) => host.id === hostId) ?? account;
    trackEvent(
      { type: 'click', subject: 'contact me', value: { hostId: id }, valueString: `host id: ${id}` },
      { category: 'Experience page', action: 'Click', label: 'Contact me' },
    );
    const pathname = `/experience/${encodeURIComponent(routeId)}/contact/${encodeURIComponent(id)}/personalize-offer/`;
    browserHistory.push({ pathname, search }, { modal: true });
  };
}
