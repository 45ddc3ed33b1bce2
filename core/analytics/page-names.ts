/*
 * Names a page by its path: an exact match first, then rules from top to bottom, with 'App' when
 * none fits. Several rules overlap, so moving one can rename pages in the reports.
 */
import { wordsOf } from 'core/navigation/paths';

const FIXED: Record<string, string> = {
  '/': 'Homepage',
  '/filter/location': 'HomescreenFilter',
  '/messages': 'Messages',
  '/schedule': 'Host agenda',
  '/action': 'Actions',
  '/login': 'Log in',
  '/signup': 'Sign up',
  '/more': 'Settings',
  '/host/home': 'Host homepage',
};

/** The name under which analytics knows the page of a path, whatever its language. */
export function getPageName(path: string): string {
  const segments = wordsOf(path);
  const plain = `/${segments.join('/')}`;
  const [first, second, third] = segments;

  if (FIXED[plain]) return FIXED[plain];
  if (plain.includes('manage/review')) return 'Review page';
  // Tested before 'offer', which it contains.
  if (plain.includes('newoffer')) return 'Create new offer';
  if (plain.includes('offer')) return 'Create offer';
  if (first === 'booking') {
    if (third === 'bookingdetails') return 'Checkout page Details';
    // Any other step, 'extras' included, shares the plain name.
    return third === 'payment' ? 'Checkout page Payment' : 'Checkout page';
  }
  if (first === 'confirmation') return 'Confirmation page';
  if (first === 'experiences' && second) return 'SEO Friendly landing page';
  if (first === 's' && second) return 'Search page';
  if (first === 'experience' && second) return segments.includes('locals') ? 'Local picker page' : 'Experience page';
  if (first === 'overview') return 'Overview page';
  if (first === 'personalize' && second) return 'Po flow';
  // Reached last, so 'online' within an experience's path doesn't count:
  // '/experience/online-cooking/' is an 'Experience page', while '/online/faq/' is 'Tavendi live'.
  return plain.includes('online') ? 'Tavendi live' : 'App';
}
