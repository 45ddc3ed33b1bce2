export interface AbTest {
  id: number;
  title: string;
  description: string;
  /** Names. A variant is the place of its name in this list. */
  variants: readonly string[];
  /** For a test that the backend evaluates: the cookie that tells it the variant. */
  cookieName?: string;
  /** The cookie's value for each variant; without them it is the variant's number. */
  cookieVariants?: readonly string[];
}

/** The backend orders results and suggestions by the variant that the cookie names. */
export const SERVER_COOKIE_TEST: AbTest = {
  id: 1,
  title: 'Order of results',
  description: 'Which experiences the backend puts first in searches and suggestions',
  variants: ['As before', 'By popularity'],
  cookieName: 'td-ab-order',
  cookieVariants: ['control', 'popular'],
};

export const OVERVIEW_LANDING_TEST: AbTest = {
  id: 2,
  title: 'Landing of a whole place',
  description: 'Where a search for a whole place leads on a phone',
  variants: ['Search results', 'Destination overview'],
};

export const LOCALS_SLIDER_TEST: AbTest = {
  id: 3,
  title: 'Hosts on the experience page',
  description: 'Whether the experience page lets its hosts pass by on a phone',
  variants: ['Without', 'With the slider'],
};

export const AB_TESTS: readonly AbTest[] = [SERVER_COOKIE_TEST, OVERVIEW_LANDING_TEST, LOCALS_SLIDER_TEST];
