import type { ExperienceList } from 'core/records/experience-lists';
import { metaOf } from '../paging';
import { placeSlug } from './ids';
import { canBeBooked, market, present, type Offer } from './market';
import { mixed } from './ranking';

/** A page of a list in the backend's newer form: entries with their place, and the experiences beside them. */
export function listOf(
  offers: readonly Offer[],
  query: URLSearchParams,
  { number = 1, size = offers.length } = {},
): ExperienceList {
  const first = (number - 1) * size;
  const shown = offers.slice(first, first + size);
  return {
    data: shown.map(({ experience }, i) => ({ id: experience.id, order: first + i + 1 })),
    relations: shown.map((offer) => ({ ...present(offer, query.get('lang')), _id: offer.experience.id, _type: 'experience' })),
    meta: metaOf({ number, size }, offers.length),
  };
}

/** The best of the whole marketplace, one place after the other. */
export function topOffers(): Offer[] {
  const places = new Set<string>();
  return mixed(market().offers.filter((offer) => offer.experience.experienceType !== 'online' && canBeBooked(offer)))
    .filter(({ place }) => !places.has(place.slug) && places.add(place.slug))
    .slice(0, 10);
}

/** The offers of a named list: those for families at a place, or those of a partner; nothing for another name. */
export function namedList(name: string): Offer[] | undefined {
  const [, where] = /^family_friendly_(.+)$/.exec(name) ?? [];
  if (!where) {
    const offers = market().offers.filter(({ experience }) => experience.tags.includes(name.replaceAll('_', '-')));
    return offers.length > 0 ? offers : undefined;
  }
  const isThere = ({ place }: Offer) => placeSlug(`${place.country} ${place.city}`) === placeSlug(where);
  return mixed(
    market().offers.filter(
      (offer) =>
        isThere(offer) &&
        offer.experience.is_family_friendly &&
        offer.experience.experienceType !== 'online' &&
        canBeBooked(offer),
    ),
  );
}

/** What else a guest of this experience may like, nearest in kind first. */
export function suggestionsFor(offer: Offer, way: 'suggestions' | 'same-category' | 'same-host-or-category'): Offer[] {
  const { experience, place } = offer;
  const isOnline = experience.experienceType === 'online';
  const others = mixed(
    market().offers.filter(
      (other) =>
        other !== offer &&
        (other.experience.experienceType === 'online') === isOnline &&
        (isOnline || other.place === place) &&
        canBeBooked(other),
    ),
  );
  const isOfKind = ({ experience: other }: Offer) => other.subCategoryFormatted === experience.subCategoryFormatted;
  const hasHost = ({ experience: other }: Offer) => other.hosts.some((host) => experience.hosts.includes(host));
  if (way === 'same-category') return others.filter(isOfKind).slice(0, 9);
  const first = way === 'suggestions' ? [] : others.filter(hasHost);
  return [...new Set([...first, ...others.filter(isOfKind), ...(way === 'suggestions' ? others : [])])].slice(0, 9);
}
