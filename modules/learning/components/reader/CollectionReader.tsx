/*
 * Loads the collection named in the address, then its articles, and lays them out on one page with
 * an index when there are several. Reading progress is measured on the whole page and feeds the
 * button that marks the content as studied. That button belongs to collections that are part of a
 * course and not yet marked; a preview leaves out all course parts. Wide screens keep the way
 * back, the state and the button in a side bar, while phones have them at the top and in a foot
 * bar.
 */
import { useRef } from 'react';
import { announce } from 'core/browser/announce';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import { CmsPreviewToolbar } from 'modules/content/components/CmsPreviewToolbar';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { VerifiedBadgeIcon } from 'modules/icons/components/VerifiedBadgeIcon';
import { HeartTrailPatternTop } from 'modules/learning/components/cards/HeartTrailPattern';
import { useLearningArticles, useLearningCollection, type LearningCollection } from 'modules/learning/learning-content';
import { useCourseStep } from 'modules/learning/use-course-step';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { BackButton } from 'modules/ui/components/buttons/BackButton';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { ProgressButton } from '../ProgressButton';
import { ArticleIndex } from './ArticleIndex';
import styles from './CollectionReader.module.css';
import { LearningArticleView } from './LearningArticleView';
import { useReadingProgress } from './use-reading-progress';

const goBack = () => browserHistory.goBack('/learning-center/');

interface Props {
  /** Shown to an editor, outside of any course. */
  isPreview?: boolean;
}

/** The collection that the address names, as one long page. Nothing but its own button leads back. */
export function CollectionReader({ isPreview }: Props) {
  // An address without an id gives an empty string, so the hook below is still called with a
  // string on every render.
  const { id = '' } = useParams();
  const load = useLearningCollection(id);
  // The bar is added for a failed load only, because the collection brings its own back button
  // once it is there. The key on Collection makes a different collection start with fresh state;
  // otherwise the reading progress, which never shrinks, would carry over.
  return (
    <>
      {load.status === LOADING_STATUS.FAILED && <TopBar noBorder onBack={goBack} />}
      <Loaded from={load} skeleton={<PageLoading />} empty={<NotFoundPage />}>
        {(collection) => <Collection key={collection.id} collection={collection} isPreview={isPreview} />}
      </Loaded>
    </>
  );
}

/** Within a course, whoever has read to its end may mark it as studied. */
function Collection({ collection, isPreview }: Props & { collection: LearningCollection }) {
  const { title, intro, category, stepId } = collection;
  const isAdmin = !!useAccount().account?.is_admin;
  const isMobile = useIsMobile();
  // An entry without an article or without an id becomes an empty array, which flatMap drops:
  // entries with the ids a, none and c give a and c.
  const load = useLearningArticles(collection.articles.flatMap(({ article }) => article?.id ?? []));
  const step = useCourseStep(stepId);
  // Gates the progress, the button and the studied sign together, so a preview shows none of them
  // even if the step belongs to a course.
  const isPartOfCourse = step.isPartOfCourse && !isPreview;

  const page = useRef<HTMLDivElement>(null);
  // Measuring has to wait for the articles. A page no taller than the screen counts as fully read,
  // so measuring the short loading state would give 100 at once, and the value never goes down
  // again.
  const progress = useReadingProgress(page, isPartOfCourse && load.status === LOADING_STATUS.LOADED);
  // False when there is nothing to mark. The foot bar tests this value too, so that it doesn't
  // appear empty, and waits for a progress above 0, whereas the side bar shows the button from the
  // start.
  const mark = isPartOfCourse && !step.isMarkedAsRead && <MarkCompletedButton progress={progress} onMark={step.onMarkComplete} />;
  const studied = isPartOfCourse && step.isMarkedAsRead && (
    <p className={styles.Studied}>
      <VerifiedBadgeIcon width={14} height={14} /> Studied
    </p>
  );
  // A failed step takes the place of the studied sign and offers a retry; the articles stay
  // readable either way.
  const state = step.hasFailed && !isPreview ? <LoadFailed retry={step.retry} /> : studied;
  const back = <BackButton aria-label="Back" className={styles.Back} onClick={goBack} />;
  return (
    <div ref={page} lang="en" className={styles.Reader}>
      <CmsPreviewToolbar v2 />
      {!isMobile && (
        <aside className={styles.SideBar}>
          <LogoMark width={53} height={28} />
          {back}
          <p className={styles.Category}>{category.replaceAll('-', ' ')}</p>
          <p className={styles.SideTitle}>{title}</p>
          {state}
          {mark}
        </aside>
      )}
      <Page column="none" title={title} className={styles.Content}>
        <HeartTrailPatternTop className={styles.Trail} />
        {isMobile && (
          <div className={styles.Top}>
            {back}
            {state}
          </div>
        )}
        <h1 className={styles.Title}>{title}</h1>
        {intro && <p className={styles.Intro}>{intro}</p>}
        <Loaded from={load} skeleton={<LoadingArticles />} empty={<p>There is nothing to read here yet.</p>}>
          {(articles) => (
            <>
              {articles.length > 1 && <ArticleIndex articles={articles} />}
              {articles.map((article) => (
                <LearningArticleView key={article.id} article={article} isAdmin={isAdmin} />
              ))}
              <Button plain onClick={() => window.scrollTo({ top: 0, behavior: smoothly() })}>
                Return to the top of the page
              </Button>
            </>
          )}
        </Loaded>
      </Page>
      {isMobile && progress > 0 && mark && <FootBar className={styles.Footer}>{mark}</FootBar>}
    </div>
  );
}

const LoadingArticles = () => (
  <div className={styles.Loading}>
    Loading articles
    <LoadingDots />
  </div>
);

/**
 * Once the step counts as marked, the parent stops rendering this button, so the success is also
 * announced. The comparison with exactly 100 works because progress moves in steps of 2.5, and 40
 * of them make 100 without rounding.
 */
function MarkCompletedButton({ progress, onMark }: { progress: number; onMark: () => Promise<void> }) {
  const mark = useForm({ start: {}, send: onMark, leadOn: () => announce('Studied') });
  return (
    <>
      <ValidationError error={mark.error} />
      <ProgressButton
        fullWidth
        color="green"
        className={progress === 100 ? styles.Ready : undefined}
        progress={progress}
        isLoading={mark.isSending}
        onClick={() => void mark.submit()}
      >
        Mark content studied
      </ProgressButton>
    </>
  );
}
