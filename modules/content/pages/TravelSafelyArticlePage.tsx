/*
 * Shows an article together with its host, through two loads in a row: the uid in the address
 * gives the article, and the article's publisher_id gives the host. The page waits only for the
 * article. The blocks about the host join in once that second load has data.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTravelSafelyArticle } from 'core/content/use-travel-safely-article';
import { useParams } from 'core/navigation/router';
import { useHost } from 'modules/experience/use-host';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ArticleExperienceList, MoreAbout, PublisherBlock } from '../components/travel/ArticleHost';
import { TravelSafelyArticleBody } from '../components/travel/TravelSafelyArticleBody';
import { TravelSafelyTop } from '../components/travel/TravelSafelyTop';
import styles from './TravelSafely.module.css';

/** One article on travelling safely, with the host who wrote it. */
export default function TravelSafelyArticlePage() {
  const { uid = '' } = useParams();
  const article = useTravelSafelyArticle(uid);
  // Hooks must run on every render, so until the article is there, or when it names no publisher,
  // useHost is called with an empty id.
  const author = article.data?.data.publisher_id ?? '';
  const { status, data: host } = useHost(author);
  // While the host is still loading this holds, and an empty Publisher box is drawn ahead of the
  // block; after a failure or a missing host the box goes too.
  const hasAuthor = author && status !== LOADING_STATUS.FAILED && status !== LOADING_STATUS.NOT_FOUND;
  return (
    <Loaded isMain from={article} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(document) =>
        document.data.category === 'article' ? (
          <Page column="none" className={styles.Page}>
            <PageContainer component="article" className={styles.Reading}>
              <TravelSafelyTop document={document} />
              {hasAuthor && <div className={styles.Publisher}>{host && <PublisherBlock host={host} />}</div>}
              <TravelSafelyArticleBody article={document.data.body} />
              {host && <MoreAbout host={host} />}
            </PageContainer>
            {host && <ArticleExperienceList host={host} />}
          </Page>
        ) : (
          <NotFoundPage />
        )
      }
    </Loaded>
  );
}
