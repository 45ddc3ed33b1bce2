import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { experiencePath } from 'modules/experience/route-id';

/** Opens a form over the picker in which a guest writes to one of the hosts. */
export function openContactForm(experience: Experience, hostId: string, form: string) {
  const pathname = experiencePath(experience, `contact/${encodeURIComponent(hostId)}/${encodeURIComponent(form)}/`);
  browserHistory.push({ pathname, search: browserHistory.location.search }, { modal: true });
}

export function askHost(experience: Experience, hostId: string) {
  Analytics.track(window.currentPageCategory, 'Click', 'Contact host');
  openContactForm(experience, hostId, 'ask-me-anything');
}

export function requestOffer(experience: Experience, hostId: string, label: 'Contact host' | 'Request PO') {
  Analytics.track(window.currentPageCategory, 'Click', label);
  openContactForm(experience, hostId, 'personalize-offer');
}
