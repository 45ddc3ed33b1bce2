import type { TranslationStore, translationActions } from 'core/i18n/translation-store';
import type { bookingActions } from 'modules/booking/booking-actions';
import type { experienceActions } from 'modules/experience/experience-actions';
import type { ExperienceStore } from 'modules/experience/experience-store';
import type { ReviewStore, reviewActions } from 'modules/experience/review-store';
import type { offerRequestActions } from 'modules/offer/offer-request-actions';
import type { OfferRequestStore } from 'modules/offer/offer-request-store';
import type { ExperienceFilterStore, experienceFilterActions } from 'modules/search/experience-filter-store';
import type { FiltersStore, filtersActions } from 'modules/search/filters-store';
import type { LocationsStore, locationsActions } from 'modules/places/locations-store';
import type { searchActions } from 'modules/search/search-actions';
import type { SearchStore } from 'modules/search/search-store';
import type { menuActions } from 'modules/shell/menu-actions';
import type { StoreSet } from './store-set';

/** The stores under the names by which views and bindings find them. */
export interface Stores {
  ExperienceStore: ExperienceStore;
  FiltersStore: FiltersStore;
  ReviewStore: ReviewStore;
  TranslationStore: TranslationStore;
  LocationsStore: LocationsStore;
  SearchStore: SearchStore;
  ExperienceFilterStore: ExperienceFilterStore;
  OfferRequestStore: OfferRequestStore;
}

export interface Actions {
  menu: ReturnType<typeof menuActions>;
  debug: object;
  review: ReturnType<typeof reviewActions>;
  translations: ReturnType<typeof translationActions>;
  locations: ReturnType<typeof locationsActions>;
  experiences: ReturnType<typeof experienceActions>;
  filters: ReturnType<typeof filtersActions>;
  search: ReturnType<typeof searchActions>;
  experiencefilter: ReturnType<typeof experienceFilterActions>;
  booking: ReturnType<typeof bookingActions>;
  offerrequest: ReturnType<typeof offerRequestActions>;
}

export type Flux = StoreSet<Stores, Actions>;
export type StoreName = keyof Stores;
