import { Translator, type Params, type TextKey } from 'core/i18n/translator';
import { capitalized } from 'core/text/capitalized';
import type { FilterOption } from '../search-filters';

type Named<Rest> = Rest & { readonly name: string };

/**
 * Gives a record its name in the language of the interface. It is looked up when read: the catalogue is built before any
 * text has arrived. A copy (`structuredClone`, a spread) keeps the text of that moment.
 */
export function named<Rest extends object>(rest: Rest, key: TextKey, params?: Params): Named<Rest>;
export function named<Rest extends object>(rest: Rest, key: string, params: Params, fallback: string): Named<Rest>;
export function named<Rest extends object>(rest: Rest, key: string, params?: Params, fallback?: string) {
  const get = () => capitalized(Translator.translateText(key, params, fallback));
  return Object.defineProperty({ ...rest }, 'name', { enumerable: true, get }) as Named<Rest>;
}

export const option = (id: number, value: string, key: TextKey, queryValue?: string): FilterOption =>
  named({ id, value, ...(queryValue && { queryValue }) }, key);
