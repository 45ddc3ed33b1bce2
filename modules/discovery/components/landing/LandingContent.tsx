/*
 * Renders the lower part of a landing page. For a theme, other things to do at the place come
 * first. Then the content section combines the texts fetched for the current path with data that
 * came with the search result. The isCategory flag also changes the order and choice of blocks
 * there: reviews move below the texts, articles and the editors' links are dropped, and a way to
 * all experiences is added.
 */
import { uidFromPath } from 'core/content/links';
import { useLocationPage } from 'core/content/use-location-page';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { LoadFailed } from 'modules/page/components/Loaded';
import { RichTextView } from 'modules/page/components/RichTextView';
import { buildInterlinking } from 'modules/discovery/interlinking';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ViewAllExperiences } from '../results/ViewAllExperiences';
import { ArticleList } from '../text/ArticleList';
import beside from './Beside.module.css';
import { HiddenUntilLoaded } from './HiddenUntilLoaded';
import { DestinationVideo } from './DestinationVideo';
import { InterlinkingBlock } from './InterlinkingBlock';
import { LandingBreadcrumbs } from './LandingBreadcrumbs';
import styles from './LandingContent.module.css';
import type { LandingProps } from './landing-props';
import { LandingReviews } from './LandingReviews';
import { OtherThingsToDo } from './OtherThingsToDo';
import { SeoTextBlock } from './SeoTextBlock';
import { TopThingsToDo } from './TopThingsToDo';

interface Props extends LandingProps {
  /** The page is about a theme, and not about a whole place. */
  isCategory?: boolean;
}

/** What follows the results: beside a theme whatever else the place has, and then what there is to read and to see. */
export default function LandingContent(props: Props) {
  const { result, filters, isCategory, party } = props;
  return (
    <>
      {isCategory && (
        <OtherThingsToDo
          title={result.categoryBlockTitle}
          description={result.categoryBlockDescription}
          categories={result.otherThingsToDo ?? []}
          city={filters.city}
          country={filters.country}
          {...party}
        />
      )}
      <ContentSection {...props} />
    </>
  );
}

/** Texts, films and voices about a place or a theme, and the ways on. Editors write in English alone. */
function ContentSection({ result, filters, isCategory }: Props) {
  const { language } = useTranslation();
  const uid = uidFromPath(useLocation().pathname);
  // Other languages, and paths that give no uid, skip the request. The hook still has to return
  // arrays for articles and interlinking then, because both are used below without a check.
  const texts = useLocationPage({ uid, shouldFetch: language === 'en' && !!uid });
  // Stands after the hooks, which have to run in the same order on every render. Nothing of the
  // section is shown until the texts are settled, so late texts can't push the blocks below them
  // down.
  if (texts.isPrismicLoading) return <HiddenUntilLoaded />;

  const experiences = result.pages.flatMap(({ data }) => data);
  // Taken from the first page alone, and undefined when there is none.
  const counts = result.pages[0]?.aggregations?.global.location_filtered.subcategories;
  // False without experiences, which React renders as nothing. It is built once and placed at one
  // of two spots below, so the reviews appear at most once.
  const reviews = experiences.length > 0 && <LandingReviews experiences={experiences} filters={filters} />;
  const articles = texts.articles.map(({ title, content }) => ({ title, content: <RichTextView text={content} /> }));
  return (
    <div className={styles.LandingContent} data-wio-id={texts.documentId ?? ''}>
      {!isCategory && reviews}
      {texts.retry && <LoadFailed retry={texts.retry} />}
      <DestinationVideo />
      <TopThingsToDo {...texts} />
      <SeoTextBlock {...result.seoContentBlock} />
      {isCategory && reviews}
      {!isCategory && articles.length > 0 && (
        <PageContainer>
          <ArticleList articles={articles} articleClassName={beside.Beside} />
        </PageContainer>
      )}
      <InterlinkingBlock
        interlinking={buildInterlinking(filters, result.interlinks, isCategory ? [] : texts.interlinking, counts)}
      />
      {isCategory && <ViewAllExperiences city={filters.city} country={filters.country} />}
      <LandingBreadcrumbs filters={filters} />
    </div>
  );
}
