import { invitationAddress } from 'core/browser/product-pages';
import { UrlHelper, openDocument } from 'core/navigation/external-pages';
import { browserHistory } from 'core/navigation/history';
import { withoutSecrets } from 'core/navigation/secrets';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { dashed } from 'core/text/slugify';
import { AppReviewTrigger, triggerAppReview } from 'modules/device/app-review';

/** A conversation, as far as its host can answer it with an offer. */
interface OfferableThread {
  contact: { id: string };
  threadSummary?: { lastUserRequest?: { id?: string } };
  aggregate?: { lastUserRequest?: { id?: string } };
}

/** Opens another window; the phone shows "_blank" inside the app and hands "_system" to its own browser. */
const openWindow = (url: string, target: '_blank' | '_system') => void window.open(url, target);
/** Joined, not resolved: what else an address may begin with stays a part of its path. */
const ownPage = (path: string) => UrlHelper.url(path.startsWith('/') ? path : `/${path}`, false);
const isAbsolute = (url: string) => /^https?:/i.test(url);

/** The current address with another last segment; the query stays. */
export function replaceLastPathSegment(segment: string) {
  const { pathname, search } = browserHistory.location;
  return pathname.replace(/\/[^/]*\/?$/, '') + segment + search;
}

/** An address from outside the screens, such as a push message. Invitations belong to the product's web site. */
function goTo(url: string, newTab = false) {
  console.log(`goTo: ${withoutSecrets(url)}`);
  if (newTab) return openWindow(url, '_blank');
  if (url.includes('/invite/')) return openWindow(invitationAddress(url), '_system');
  browserHistory.push(isAbsolute(url) ? new URL(url).pathname : url);
}

function findThingsToDoIn(country?: string, city?: string) {
  const place = country ? [country, city].flatMap((name) => (name ? `${dashed(name)}/` : [])) : [];
  goTo(`/s/${place.join('')}`);
}

/** Ways to other pages for code that draws none. The history adds the language to a path. */
export const menuActions = () => ({
  goTo,
  goBack() {
    const list = ['/messages/', '/action/', '/schedule/'].find((path) => window.location.href.includes(path));
    if (list) browserHistory.push(list);
  },
  howItWorks: () => goTo(UrlHelper.url('/info/how-it-works/'), true),
  myOffers: () => goTo('/dashboard/listings/'),
  hostAgenda: () => browserHistory.push('/host-agenda/'),
  toReviewPage(tripId: string) {
    triggerAppReview(AppReviewTrigger.REVIEW_GIVEN);
    browserHistory.push(`/manage/review/${encodeURIComponent(tripId)}/`);
  },
  tavendi: () => goTo('/'),
  myAssignments: () => goTo('/dashboard/hosts/'),
  help: () => goTo(settings.helpCenter, true),
  admin: () => goTo(UrlHelper.url('/admin/', false), true),
  voucher(first: string, second: string) {
    const url = ownPage(`/pdfs/vouchers/${encodeURIComponent(first)}/${encodeURIComponent(second)}/`);
    void openDocument(url, 'Voucher.pdf');
  },
  toContact: () => goTo('/info/contact/'),
  toDetails: () => goTo(replaceLastPathSegment('/details/')),
  toChat: () => goTo(replaceLastPathSegment('/chat/')),
  toOffers: () => goTo(replaceLastPathSegment('/offers/')),
  toExperience: (id: string) => browserHistory.push(`/experience/${encodeURIComponent(id)}/`),
  findThingsToDoIn,
  /** The backend knows the Netherlands with and without their article; addresses have it. */
  findThingsToDoFromBooking({ location }: Pick<Booking, 'location'>) {
    const { country, locality } = location.components;
    findThingsToDoIn(country.replace(/^(the )?netherlands$/i, 'the-netherlands'), locality);
  },
  toSelectedSchedule: (id: string, search = '') =>
    browserHistory.push({ pathname: `/schedule/${encodeURIComponent(id)}/details/`, search }),
  toSelectedMessage: (id: string) => browserHistory.push(`/messages/${encodeURIComponent(id)}/chat/`, {}),
  toSelectedAction: (id: string) => goTo(`/action/${encodeURIComponent(id)}/chat/`),
  switchTab: (path: string) => goTo(path),
  toNewOffer({ contact, threadSummary, aggregate }: OfferableThread) {
    const request = threadSummary?.lastUserRequest?.id ?? aggregate?.lastUserRequest?.id;
    goTo(request ? `/create-personalized-offer/${request}/request/` : `/new-personalized-offer/${contact.id}/request/`);
  },
});
