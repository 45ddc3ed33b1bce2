/** Where a category's drawing goes by another name than that of one of its kind. */
const OTHER_NAMES: Partial<Record<string, string>> = {
  'day-trips': 'day-tour',
  'skip-the-line-tours': 'skip-the-line',
  'cooking-class': 'cooking class',
  'local-lifestyle': 'local lifestyle',
  'history-tales': 'history',
  'sports-wellness': 'sports & wellness',
  'city-discovery': 'city-tour',
};

/** The drawing for a category as addresses have it: "food-tours" is drawn as "food-tour". */
export const toPictogram = (subCategory: string) => OTHER_NAMES[subCategory] ?? subCategory.replace(/(tour|trip|shop)s$/, '$1');
