/** Query parameters of paid campaigns: a search page with one of them greets its visitors with the campaign's header. */
export const MARKETING_PARAMS = ['lp', 'mcid', 'gclid', 'msclkid'] as const;

/** Names the experience that a landing page in a partner's frame shows first. */
export const IFRAME_EXPERIENCE_ID_PARAM = 'iframe_experience_id';

/** Its text becomes the title of overview and search pages. */
export const KEYWORD_PARAM = 'k';

/** A search filtered by one of them is a search for food. */
export const FOOD_SUBCATEGORIES = [
  'home-dinners',
  'cooking-classes',
  'food-drink-tastings',
  'wine-beer-tours',
  'food-tours',
] as const;

export const DEFAULT_PAGE_SIZE = 15;
