/*
 * Lists the areas of a country that have experiences and compares them with what the search has
 * loaded so far. The outcome goes to CityCarousel as `mayHaveSome`, which decides there whether a
 * city's link keeps the full filters.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { slugify } from 'core/text/slugify';
import type { DestinationTile } from 'modules/discovery/destination-tile';
import { useLocationAreas } from 'modules/discovery/use-location-areas';
import { formatCountryName } from 'modules/places/display-names';
import type { SearchResult } from 'modules/search/search-store';
import { Section } from 'modules/ui/components/layout/Section';
import { CityCarousel } from './CityCarousel';
import { PlacesSkeleton } from './PlacesSkeleton';
import styles from './TopDestinations.module.css';

interface Props {
  country: string;
  minimumCities?: number;
  show?: boolean;
  /** What the search found in the country. */
  result: SearchResult;
}

/** The cities of a country, for the same search. Those that are known to have nothing of it show all that they have. */
export default function CountryCities({ country, minimumCities = 2, show = true, result }: Props) {
  const { t } = useTranslation();
  const { status, data: areas = [] } = useLocationAreas(country);
  const cities = areas.filter(({ nrOfExperiences }) => nrOfExperiences > 0);
  const hits = result.pages.flatMap(({ data }) => data);
  // A city can be ruled out only when every hit is loaded. With 24 hits of 24 the set of cities is
  // complete; with 24 of 60 a city that is absent may still turn up, so it keeps the filters. An
  // unknown `maxResults` equals no length and also rules nothing out.
  const isAllKnown = hits.length === result.maxResults;
  const found = new Set(hits.map(({ _source }) => slugify(_source.city)));
  // Both names pass through slugify, so they are compared in one form.
  const mayHaveSome = ({ area }: DestinationTile) => !isAllKnown || found.has(slugify(area));
  const isLoading = status === LOADING_STATUS.LOADING;
  // Too few cities hide the section only after loading; until then the title and skeleton hold its
  // place.
  if (!show || (!isLoading && cities.length < minimumCities)) return null;
  return (
    <Section
      className={styles.TopDestinations}
      title={t('Common.Labels.citiesInCountry', { country: formatCountryName(country) })}
    >
      {isLoading ? <PlacesSkeleton /> : <CityCarousel destinations={cities} mayHaveSome={mayHaveSome} />}
    </Section>
  );
}
