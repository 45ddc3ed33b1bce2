/*
 * Lays out the page of all destinations, with one translated text as both title and heading, a
 * meta description, and the list of cities shown with tours.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { AllCities } from '../components/AllCities';

/** Every destination with its tours. */
export default function AllCitiesPage() {
  const { t } = useTranslation();
  return (
    <Page title={t('Homepage.AllCities.title')} heading={t('Homepage.AllCities.title')}>
      <Head>
        <meta name="description" content={t('Common.meta.description', { x: 2000, y: 88 })} />
      </Head>
      <AllCities withTours />
    </Page>
  );
}
