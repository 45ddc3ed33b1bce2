/*
 * Shows the travel rules of one country. The destination in the address serves twice: as the uid
 * of the document to load, and as the country for the blocks of cities and hosts, which are drawn
 * only once a document of the right category is there.
 */
import { useTravelSafelyArticle } from 'core/content/use-travel-safely-article';
import { useParams } from 'core/navigation/router';
import type { RichText } from 'core/records/content';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CitiesIn, DestinationLocals } from '../components/travel/CountryBlocks';
import { CovidStatus } from '../components/travel/CovidStatus';
import { TravelSafelyArticleBody } from '../components/travel/TravelSafelyArticleBody';
import { TravelSafelyTop } from '../components/travel/TravelSafelyTop';
import { UspArticles } from '../components/travel/UspArticles';
import styles from './TravelSafely.module.css';

/** What holds for travellers in one country, with its cities and hosts. */
export default function TravelSafelyDestinationPage() {
  const { destination = '' } = useParams();
  return (
    <Loaded isMain from={useTravelSafelyArticle(destination)} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(document) => {
        const { category, body } = document.data;
        // Articles load through the same hook, so an article's uid in this address would find a
        // document; it is turned away here.
        if (category !== 'destination') return <NotFoundPage />;
        // The status is one slice among those of the body, and the first match counts. Body, slice
        // and primary may each be absent, which leaves undefined. The cast checks nothing at run
        // time. CovidStatus gets just the first block of the text.
        const status = body?.find(({ slice_type }) => slice_type === 'covid-19_status')?.primary?.status as RichText | undefined;
        return (
          <Page column="none" className={styles.Page}>
            <div className={styles.Article}>
              <PageContainer>
                <TravelSafelyTop document={document} />
              </PageContainer>
              <CovidStatus status={status?.[0]} />
              <PageContainer>
                <TravelSafelyArticleBody article={body} />
              </PageContainer>
            </div>
            <CitiesIn country={destination} />
            <DestinationLocals country={destination} />
            <UspArticles />
          </Page>
        );
      }}
    </Loaded>
  );
}
