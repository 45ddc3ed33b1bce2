import type { TranslationStore, translationActions } from 'core/i18n/translation-store';
import type { StoreSet } from './store-set';

/** The stores under the names by which views and bindings find them. */
export interface Stores {
  TranslationStore: TranslationStore;
}

export interface Actions {
  translations: ReturnType<typeof translationActions>;
}

export type Flux = StoreSet<Stores, Actions>;
export type StoreName = keyof Stores;
