import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { experiencePath } from 'modules/experience/route-id';
import { readDay } from 'modules/search/guests-and-dates';

/** Opens a form over the picker in which a guest writes to one of the hosts, about the day and the time that are on show. */
export function openContactForm(experience: Experience, hostId: string, form: string) {
  const query = new URLSearchParams(browserHistory.location.search);
  hub.flux.actions.experiencefilter.setDateTime({ date: readDay(query.get('date')), time: query.get('time') });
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
