import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';
import styles from './PlacesToGo.module.css';

const CountryCities = lazy(() => importWithRetry(() => import('../places/CountryCities')));
const TopDestinations = lazy(() =>
  importWithRetry(() => import('../places/TopDestinations')).then((file) => ({ default: file.TopDestinations })),
);

interface Props {
  filters: SearchFilters;
  result: SearchResult;
}

/** Narrows a landing page down: a country to its cities, the whole world to where most guests go. Cities have no need of it. */
export function PlacesToGo({ filters: { country, city }, result }: Props) {
  if (city || (country && !result.pages.some(({ data }) => data.length > 0))) return null;
  return (
    <Suspense fallback={<div className={styles.Waiting} />}>
      {country ? <CountryCities country={country} result={result} /> : <TopDestinations noSeeAll />}
    </Suspense>
  );
}
