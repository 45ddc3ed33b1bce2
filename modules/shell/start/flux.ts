import { TranslationStore, translationActions } from 'core/i18n/translation-store';
import { StoreSet } from 'core/store/store-set';
import type { Actions, Flux, Stores } from 'core/store/flux';

/** The store set with all its stores and action groups. */
export function createFlux(): Flux {
  const flux = new StoreSet<Stores, Actions>({ TranslationStore: new TranslationStore() });
  flux.addActions({ translations: translationActions(flux) });
  flux.on('dispatch', (type) => console.debug(`Dispatcher: ${type}`));
  return flux;
}
