import { lazy, Suspense } from 'react';
import { untilThere } from 'core/browser/until-there';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { SearchFilters } from 'modules/search/search-filters';
import styles from './PlacesToGo.module.css';

const CountryCities = lazy(() => untilThere(() => import('../places/CountryCities')));
const TopDestinations = lazy(() =>
  untilThere(() => import('../places/TopDestinations')).then((file) => ({ default: file.TopDestinations })),
);

interface Props {
  filters: SearchFilters;
  hits: readonly SearchHit<Experience>[];
}

/** Narrows a landing page down: a country to its cities, the whole world to where most guests go. Cities have no need of it. */
export function PlacesToGo({ filters: { country, city }, hits }: Props) {
  if (city || (country && hits.length === 0)) return null;
  return (
    <Suspense fallback={<div className={styles.Waiting} />}>
      {country ? <CountryCities country={country} hits={hits} /> : <TopDestinations noSeeAll />}
    </Suspense>
  );
}
