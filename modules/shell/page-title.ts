/*
 * Turns a path into the text of the document's title. The path is split into words and put
 * together again, then goes through the rules in order: the root, the table of beginnings, a piece
 * found anywhere, and last the separate words. The first rule that fits ends the search, and a
 * path that fits none gets an empty title, which still passes through `withProductName`.
 */
import { Translator } from 'core/i18n/translator';
import { wordsOf } from 'core/navigation/paths';
import { capitalized } from 'core/text/capitalized';
import { withProductName } from 'modules/page/product-title';

/** Titles by the beginning of a path, the first that fits. */
const BY_START: [start: string, title: () => string][] = [
  ['/messages', () => Translator.i18n('UserEnvironment.Navigation.messages', 'Messages')],
  ['/schedule', () => 'Agenda'],
  ['/action', () => 'Actions'],
  ['/login', () => 'Log in'],
  ['/signup', () => Translator.i18n('Forms.Buttons.signUp', 'Sign up')],
  ['/host/home', () => 'Homepage'],
  ['/host/dashboard', () => 'Dashboard'],
  ['/host-agenda', () => 'Agenda'],
  ['/more', () => 'Settings'],
];

function plainTitle(path: string) {
  const segments = wordsOf(path);
  const plain = `/${segments.join('/')}`;
  const [first, second, third] = segments;

  if (plain === '/') {
    return Translator.i18n('Homepage.Meta.title', 'See a city through local eyes - private tours, tastings and dinners');
  }
  // Compares characters, not whole words: `/messages/12` finds `/messages`, and `/host-agenda`
  // passes by both `/host/` lines to reach its own.
  const byStart = BY_START.find(([start]) => plain.startsWith(start));
  if (byStart) return byStart[1]();
  // Has to come before the next test, since `newoffer` contains `offer` too.
  if (plain.includes('newoffer')) return 'Create new offer';
  if (plain.includes('offer')) return 'Create offer';
  if (first === 'booking') {
    if (third === 'bookingdetails') return 'Checkout Details';
    return third === 'payment' ? 'Checkout Payment' : 'Checkout';
  }
  if (first === 'confirmation') return 'Confirmation';
  // The place is named from the narrowest word outwards: for `/experiences/portugal/lisbon` the
  // words after the first are reversed, so lisbon comes before portugal.
  if (first === 'experiences' && second) return `Search ${segments.slice(1).reverse().map(capitalized).join(', ')}`;
  return '';
}

/** The document's title for a path. The web build signs it with the product's name. */
export const getPageTitle = (path = window.location.pathname) => withProductName(plainTitle(path));
