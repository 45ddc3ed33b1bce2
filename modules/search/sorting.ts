import { SortingType } from 'core/api/search-address';
import { Translator } from 'core/i18n/translator';

/** The orders that a guest can choose from, each with its label in the language of the interface. */
export const SORTING_OPTIONS = Object.values(SortingType).map((type) => ({
  type,
  get label() {
    return Translator.translateText(`SearchPage.sorting.${type}`);
  },
}));

export const getSortingLabel = (type: string) => SORTING_OPTIONS.find((option) => option.type === type)?.label ?? '<unknown>';
