/** A kind of online experiences with a list of its own. */
interface OnlineList {
  /** As addresses and the search have it. */
  value: string;
  /**
   * Names the list as a whole, as in "All online workshops", and so is longer than the name of a
   * category.
   */
  title: string;
  /**
   * A sentence-like heading, separate from the title, so the two can be worded differently.
   */
  headline: string;
  /**
   * One or more full sentences that introduce the list.
   */
  shortText: string;
}

/**
 * Adds what only categories have. Tags lack both fields, so code that needs them must go through
 * findCategory and not findOnlineList.
 */
interface OnlineCategory extends OnlineList {
  /**
   * The short form for readers. It can't be turned into the value by rule: "Mind & Body" has the
   * value 'sports-wellness'.
   */
  name: string;
  /** A host at work, on a tablet; an id on the media server. */
  ipad: string;
}

/**
 * Each value must be unique, since the lookups below stop at the first match and a second entry
 * with the same value would never be found. Changing a value changes what addresses and searches
 * have to contain, while the texts can be reworded freely. The ids for ipad come in two forms,
 * with and without a version and a file ending, so code that builds an address from them has to
 * cope with both.
 */
export const ONLINE_CATEGORIES: readonly OnlineCategory[] = [
  {
    name: 'Cooking Classes',
    value: 'cooking-class',
    title: 'All online cooking classes',
    headline: 'Online cooking classes all around the world',
    shortText:
      'Bring your loved ones together in the best way possible through food! Join an online cooking class and spice up your menu at home.',
    ipad: 'website/ipad-cooking-optimized',
  },
  {
    name: 'Workshops',
    value: 'workshop',
    title: 'All online workshops',
    headline: 'Fun online workshops to share with your friends',
    shortText:
      'If you’re looking for a unique activity to do together with your family and friends, go for an online private workshop with a local where you’ll put your creativity to the test.',
    ipad: 'v1593418375/website/ipad-workshops.png',
  },
  {
    name: 'Local Lifestyle',
    value: 'local-lifestyle',
    title: 'All online local lifestyle experiences',
    headline: 'Discover the local lifestyle of your favorite city',
    shortText:
      'Are you and your friends curious to know more about the way the locals live in your dream city? Wonder no more and hear all about it from a friendly local on an online lifestyle experience.',
    ipad: 'v1593418378/website/ipad-locallife.png',
  },
  {
    name: 'History & Tales',
    value: 'history-tales',
    title: 'All online history experiences',
    headline: 'Fascinating online history experiences',
    shortText:
      'Discover the history of your favorite city straight from a local source and invite your group of history buff friends on a fascinating online and private experience.',
    ipad: 'v1593418374/website/ipad-history.png',
  },
  {
    name: 'Mind & Body',
    value: 'sports-wellness',
    title: 'All online Mind & Body experiences',
    headline: 'Blissful mind & body online experiences',
    shortText:
      'Give yourself and your loved ones an online experience that helps you connect with your mind, body, and soul while being far away. Relax, breathe, and enjoy!',
    ipad: 'v1593418373/website/ipad-sport.png',
  },
  {
    name: 'Music',
    value: 'music',
    title: 'All online music experiences',
    headline: 'Private concerts & musical online experiences',
    shortText:
      'Music is universal and on a musical online experience, you can hear your favorite tunes from your home as a local serenades you on a private concert for you and your friends.',
    ipad: 'v1593418373/website/ipad-music.png',
  },
  {
    name: 'City Discovery',
    value: 'city-discovery',
    title: 'All City Discoveries',
    headline: 'Discover a city online',
    shortText:
      'Let your local host take you on a virtual tour through their city. Discover the highlights and listen to fascinating local stories.',
    ipad: 'v1593418378/website/ipad-discover.png',
  },
  {
    name: 'Virtual Attractions',
    value: 'virtual-attractions',
    title: 'All Virtual Attractions',
    headline: 'Private online virtual attractions',
    shortText:
      'Experience your favorite museums and attractions like never before. Enjoy the expertise of your local guide with friends and family.',
    ipad: 'v1593418377/website/ipad-virtual.png',
  },
  {
    name: 'Drinks & Tastings',
    value: 'drinks-tastings',
    title: 'All Drinks & Tastings',
    headline: 'Online drinks & tastings',
    shortText:
      'Connect with friends and family over some inspiring local drinks & tastings. Follow the recipe of your local host and listen to their stories.',
    ipad: 'v1593418378/website/ipad-drinks.png',
  },
];

/** Occasions, which are searched for as tags. */
export const ONLINE_TAGS: readonly OnlineList[] = [
  {
    value: 'mothers-day',
    title: 'Online experiences for Mother’s day',
    headline: 'Virtual Mother’s Day - Connect with your mother over online experiences',
    shortText:
      'Book online experiences to have the best Virtual Mother’s Day of all time. Whether she loves food, art, history, travel or anything else, celebrate Mother’s Day with experiences you will love.',
  },
];

/**
 * Compares exactly, so 'music' is found and 'Music' isn't. A missing value matches no entry and
 * gives undefined, which lets callers pass an optional part of an address without checking it
 * first.
 */
export const findCategory = (value?: string) => ONLINE_CATEGORIES.find((category) => category.value === value);
/**
 * Looks among the categories first and turns to the tags only when none fits, so a category would
 * win over a tag of the same value. For example, 'workshop' is found at once, 'mothers-day' passes
 * all categories and is found as a tag, and an unknown or missing value gives undefined. The
 * declared type shows just the fields both kinds share, even when the result is a category.
 */
export const findOnlineList = (value?: string): OnlineList | undefined =>
  findCategory(value) ?? ONLINE_TAGS.find((tag) => tag.value === value);
