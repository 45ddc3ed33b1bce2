/*
 * Builds the program's Flux: the stores first, then the action groups, several of which take the
 * finished set as their dispatcher. The return types of both factories also fill the shared Stores
 * and Actions interfaces, so a store or group added to a factory is known to the types wherever
 * these are used. The first loading and the reaction to a left account wait for a later turn of
 * the event loop.
 */
import { hub } from 'core/hub';
import { TranslationStore, translationActions } from 'core/i18n/translation-store';
import { StoreSet, type Dispatcher } from 'core/store/store-set';
import type { Actions, Flux, Stores } from 'core/store/flux';
import { ExperienceFilterStore, experienceFilterActions } from 'modules/search/experience-filter-store';
import { FiltersStore, filtersActions } from 'modules/search/filters-store';
import { LocationsStore, locationsActions } from 'modules/places/locations-store';
import { menuActions } from '../menu-actions';

const createStores = () => ({
  FiltersStore: new FiltersStore(),
  TranslationStore: new TranslationStore(),
  LocationsStore: new LocationsStore(),
  ExperienceFilterStore: new ExperienceFilterStore(),
});

const createActions = (stores: Dispatcher) => ({
  menu: menuActions(),
  debug: {}, // for one's own on a console
  translations: translationActions(stores),
  locations: locationsActions(stores),
  filters: filtersActions(stores),
  experiencefilter: experienceFilterActions(stores),
});

declare module 'core/store/flux' {
  interface Stores extends ReturnType<typeof createStores> {}
  interface Actions extends ReturnType<typeof createActions> {}
}

/** The store set with all its stores and action groups. */
export function createFlux(): Flux {
  const flux = new StoreSet<Stores, Actions>(createStores());
  // Needs the set itself, so it can't be part of the constructor call.
  flux.addActions(createActions(flux));
  flux.on('dispatch', (type) => console.debug(`Dispatcher: ${type}`));
  // Once the rest of the program has been put together.
  setTimeout(() => {
    void flux.actions.locations.fetchApprovedLocations();
    // The subscription isn't kept or ended here: a second call of createFlux would add another
    // one.
    hub.accountLeft$.subscribe(() => flux.dispatch('ACCOUNT_LEFT'));
  });
  return flux;
}
