import { useTranslation } from 'core/i18n/use-translation';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLocationAreas } from 'modules/discovery/use-location-areas';
import { formatCountryName } from 'modules/places/display-names';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BlockTitle } from '../text/BlockTitle';
import { CityCarousel } from './CityCarousel';
import { PlacesSkeleton } from './PlacesSkeleton';
import styles from './TopDestinations.module.css';

interface Props {
  country: string;
  minimumCities?: number;
  show?: boolean;
}

/** The cities of a country, for the same search in one of them. */
export default function CountryCities({ country, minimumCities = 2, show = true }: Props) {
  const { t } = useTranslation();
  const { status, data: cities = [] } = useLocationAreas(country);
  const isLoading = status === LOADING_STATUS.LOADING;
  if (!show || (!isLoading && cities.length < minimumCities)) return null;
  return (
    <PageContainer component="section" className={styles.TopDestinations}>
      <BlockTitle>{t('Common.Labels.citiesInCountry', { country: formatCountryName(country) })}</BlockTitle>
      {isLoading ? <PlacesSkeleton /> : <CityCarousel destinations={cities} />}
    </PageContainer>
  );
}
