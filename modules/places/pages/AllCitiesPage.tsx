import { useTranslation } from 'core/i18n/use-translation';
import { Page } from 'modules/page/components/Page';
import { AllCities } from '../components/AllCities';

/** Every destination with its tours. */
export default function AllCitiesPage() {
  const { t } = useTranslation();
  return (
    <Page heading={t('Homepage.AllCities.title')}>
      <AllCities withTours />
    </Page>
  );
}
