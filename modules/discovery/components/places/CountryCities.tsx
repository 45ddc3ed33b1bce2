import { useTranslation } from 'core/i18n/use-translation';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { slugify } from 'core/text/slugify';
import { useLocationAreas } from 'modules/discovery/use-location-areas';
import { formatCountryName } from 'modules/places/display-names';
import { Section } from 'modules/ui/components/layout/Section';
import { CityCarousel } from './CityCarousel';
import { PlacesSkeleton } from './PlacesSkeleton';
import styles from './TopDestinations.module.css';

interface Props {
  country: string;
  minimumCities?: number;
  show?: boolean;
  /** What the search found in the country. */
  hits: readonly SearchHit<Experience>[];
}

/** The cities of a country: for the same search where it is known to find something there, else for all that they have. */
export default function CountryCities({ country, minimumCities = 2, show = true, hits }: Props) {
  const { t } = useTranslation();
  const { status, data: areas = [] } = useLocationAreas(country);
  const cities = areas.filter(({ nrOfExperiences }) => nrOfExperiences > 0);
  const found = new Set(hits.map(({ _source }) => slugify(_source.city)));
  const isLoading = status === LOADING_STATUS.LOADING;
  if (!show || (!isLoading && cities.length < minimumCities)) return null;
  return (
    <Section
      className={styles.TopDestinations}
      title={t('Common.Labels.citiesInCountry', { country: formatCountryName(country) })}
    >
      {isLoading ? <PlacesSkeleton /> : <CityCarousel destinations={cities} isFound={({ area }) => found.has(slugify(area))} />}
    </Section>
  );
}
