/*
 * Turns a path into a page category: the whole path is looked up first, then rules are tried from
 * top to bottom, and 'app' is what remains. The order of the rules is part of the result.
 */
import { wordsOf } from 'core/navigation/paths';
import { withoutSecrets } from 'core/navigation/secrets';

const FIXED: Record<string, string> = {
  '/': 'homepage',
  '/filter/location': 'homescreen filter',
  '/messages': 'messages',
  '/schedule': 'host agenda',
  '/action': 'actions',
  '/login': 'log in',
  '/signup': 'sign up',
  '/more': 'settings',
};

const CHECKOUT_STEPS: Record<string, string> = {
  bookingdetails: 'checkout page Details',
  payment: 'checkout page Payment',
  extras: 'checkout page Extras',
};

/** The page category of a path in the newer events. Close to the page names, but a vocabulary of its own. */
export function convertPathToGACategory(path: string): string {
  const words = wordsOf(path);
  const plain = `/${words.join('/')}`;
  const [first, second, third = ''] = words;
  console.debug('converting path to ga category', withoutSecrets(plain));

  if (FIXED[plain]) return FIXED[plain];
  if (plain.includes('manage/review')) return 'review page';
  // Has to come before the next rule, since 'newoffer' contains 'offer'.
  if (plain.includes('newoffer')) return 'create new offer';
  if (plain.includes('offer')) return 'create offer';
  // '/booking/123/extras/' has 'extras' as its third word and gives 'checkout page Extras'; an
  // unlisted or absent step gives 'checkout page'.
  if (first === 'booking') return CHECKOUT_STEPS[third] ?? 'checkout page';
  if (first === 'confirmation') return 'confirmation page';
  // The rules below need a second word, so '/s/' alone is 'app'.
  if (!second) return 'app';
  if (first === 'experiences') return 'seo friendly landing page';
  if (first === 's') return 'search page';
  if (first === 'personalize') return 'Po flow';
  if (first === 'experience') return words.includes('locals') ? 'local picker page' : 'experience page';
  return 'app';
}
