import { SearchMode, type SearchFilters } from './search-filters';

/** The landing page of a sight, in the city that it is visited from. */
export interface Sight {
  country: string;
  city: string;
  tag: string;
}

const sight = (country: string, city: string, tag: string): Sight => ({ country, city, tag });

/** Sights and regions that guests type instead of a city. Those without a landing page are searched for by name. */
export const DESTINATION_KEYWORDS: Readonly<Record<string, Sight | null>> = {
  Pompeii: sight('italy', 'naples', 'private-pompei-day-trips'),
  Tuscany: null,
  Pattaya: null,
  Toledo: null,
  Colosseum: sight('italy', 'rome', 'private-colosseum-tours'),
  Sorrento: null,
  'Mekong Delta': null,
  Saigon: null,
  Utrecht: null,
  Coimbra: null,
  Andorra: null,
  Delphi: null,
  Borobudur: null,
  Douro: null,
  Vatican: null,
  Murano: null,
  Ayutthaya: null,
  Evora: sight('portugal', 'lisbon', 'evora'),
  Girona: null,
  Kanchanaburi: null,
  Normandy: null,
  Haarlem: null,
  'Sagrada familia': null,
  Frascati: null,
  Giverny: null,
  Malacca: null,
  Cascais: null,
  Louvre: sight('france', 'paris', 'louvre-private-tours'),
  Versailles: null,
  Delft: null,
  Herculaneum: null,
  Volendam: null,
  Acropolis: null,
  Essaouira: null,
  Ipoh: null,
  Montserrat: sight('spain', 'barcelona', 'montserrat-day-trips'),
  Segovia: null,
  Sintra: sight('portugal', 'lisbon', 'sintra-day-trips'),
  'Amalfi coast': sight('italy', 'naples', 'amalfi-coast-day-trips'),
  'Batu Caves': null,
  'Cameron highlands': null,
  Cappadocia: null,
  Montmartre: null,
};

export const DESTINATION_NAMES = Object.keys(DESTINATION_KEYWORDS);

/** What somebody may have chosen by its name. */
function textOf({ activeFilters }: SearchFilters) {
  const filter = activeFilters.find(({ uid }) => uid === 'keywords' || uid === 'tags.items[]');
  return String(filter?.value || filter?.subOptions[0]?.value || '');
}

const targetOf = (name: string) => DESTINATION_KEYWORDS[name]?.tag ?? name;

/** The name that a search was made from, if any. */
export function findDestinationKeyword(filters: SearchFilters) {
  const text = textOf(filters);
  return DESTINATION_NAMES.find((name) => targetOf(name) === text);
}

/** The same for showing it: addresses, and the filters read from them, have keywords in lower case. */
export function findShownDestination(filters: SearchFilters) {
  const text = textOf(filters).toLowerCase();
  return DESTINATION_NAMES.find((name) => targetOf(name).toLowerCase() === text);
}

export function getKeywordSearchMode(filters: SearchFilters) {
  const name = findDestinationKeyword(filters);
  if (!name) return undefined;
  return DESTINATION_KEYWORDS[name] ? SearchMode.LANDING_PAGE : SearchMode.EXPERIENCES;
}
