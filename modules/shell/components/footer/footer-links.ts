/*
 * Builds the titled blocks of links that the footer draws. Small helpers make the entries: one for
 * texts to be translated, one for fixed names, and one for addresses in the help centre. The
 * addresses come from build values, from settings and from functions that prefix a path. The list
 * is a function and not a constant, so those prefixes are worked out anew at each call.
 */
import { APP_STORE_URL, PLAY_STORE_URL } from 'core/constants/build-values';
import type { TextKey } from 'core/i18n/translator';
import { UrlHelper } from 'core/navigation/external-pages';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';

/**
 * The shape of text tells the two kinds apart: the footer translates an object's key and prints a
 * string unchanged. Passing a key as a bare string would therefore show the key itself.
 */
interface FooterLink {
  /** A text of the tables, or a name that is the same in every language. */
  text: { key: TextKey } | string;
  /** A path of the program, or an address elsewhere. */
  to: string;
}

/**
 * Wraps the key in an object, which marks the text as one to translate. The key is typed, so a
 * text missing from the tables is caught by the type check.
 */
const link = (key: TextKey, to: string): FooterLink => ({ text: { key }, to });
const named = (text: string, to: string): FooterLink => ({ text, to });
/**
 * Adds the slashes itself, so the path comes without outer ones: "guests/cancellation-policy" is
 * joined to the help centre's address as "/guests/cancellation-policy/".
 */
const help = (path: string) => `${settings.helpCenter}/${path}/`;

/** Made when it is drawn: addresses of our own site name the language. */
export const footerBlocks = (): { title: TextKey; links: FooterLink[] }[] => [
  {
    title: 'Footer.Titles.downloadOurApp',
    links: [named('App Store', APP_STORE_URL), named('Google Play', PLAY_STORE_URL)],
  },
  {
    title: 'Footer.Titles.support',
    links: [
      link('Footer.Links.helpCenterForGuests', help('guests')),
      link('Footer.Links.helpCenterForHosts', help('hosts')),
      link('Footer.Links.privacyPolicy', UrlHelper.url('/info/privacy-policy/')),
      link('Footer.Links.termsAndConditions', UrlHelper.url('/info/terms-and-conditions/', false)),
      link('Footer.Links.cancelationPolicyGuests', help('guests/cancellation-policy')),
      link('Footer.Links.cancelationPolicyHosts', help('hosts/cancellation-policy')),
    ],
  },
  {
    title: 'Footer.Titles.howToPartner',
    links: [
      link('Footer.Links.becomeAHost', withCurrentLanguagePrefix('/become-a-host/')),
      link('Footer.Links.becomeAPartner', UrlHelper.url('/partners/')),
      link('Footer.Links.becomeAnAmbassador', UrlHelper.url('/become-an-ambassador/')),
    ],
  },
  {
    title: 'Footer.Titles.aboutTavendi',
    links: [
      link('Footer.Links.ourStory', withCurrentLanguagePrefix('/info/about-tavendi/')),
      link('Footer.Links.press', UrlHelper.url('/about/press/')),
      named('Jobs', pageSettings.jobsPage),
      named('Blog', pageSettings.blogPage),
      named('Tavendi For Teams', settings.teamsPage),
      named('Sustainability', '/sustainability'),
    ],
  },
];
