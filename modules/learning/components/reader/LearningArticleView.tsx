/*
 * Renders one article of a collection, reports to analytics when it has come into view, and gives
 * administrators an edit link in web builds. Two ids are at work: id marks the element that the
 * index scrolls to, while prismicId names the article in analytics and in the editor's address.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { hostSettings } from 'core/settings/hosts';
import { ArticleSlices } from 'modules/content/components/articles/ArticleSlices';
import { CogIcon } from 'modules/icons/components/CogIcon';
import type { LearningArticle } from 'modules/learning/learning-content';
import { platformTests } from 'platform/device';
import styles from './LearningArticleView.module.css';

interface Props {
  article: LearningArticle;
  /** Administrators may go on to change it. */
  isAdmin: boolean;
}

export function LearningArticleView({ article: { id, prismicId, title, step, slices }, isAdmin }: Props) {
  // Asks for a fifth of the article to be in view, and only for the first time that happens.
  const [watch, isSeen] = useInView({ threshold: 0.2, triggerOnce: true });
  // Depends on the two values alone, so rendering again for other reasons, such as a change of
  // isAdmin, doesn't report the article twice.
  useEffect(() => {
    if (isSeen) Analytics.track('Learning center', 'Article visible', prismicId);
  }, [isSeen, prismicId]);
  return (
    <article ref={watch} id={id} className={styles.Article}>
      {isAdmin && platformTests.isWebBuild() && (
        <a
          className={styles.Edit}
          href={`${hostSettings.learning.editor}documents~b=working&c=published&l=en-us/${prismicId}`}
          target="_blank"
          rel="noopener noreferrer"
        >
          <CogIcon width={14} height={14} /> edit
        </a>
      )}
      {step !== undefined && <p className={styles.Step}>STEP {step}</p>}
      <h2 className={styles.Title}>{title}</h2>
      <ArticleSlices slices={slices} isAdmin={isAdmin} />
    </article>
  );
}
