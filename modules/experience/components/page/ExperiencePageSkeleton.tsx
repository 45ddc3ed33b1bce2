/*
 * Draws empty shapes in the arrangement of the real page. It stands in both while the experience
 * loads and while the code of its layout does, so the outline stays the same through the two
 * waits.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './ExperiencePageSkeleton.module.css';

/** The outline of the page while its experience is on its way. On a phone, online experiences begin differently. */
export function ExperiencePageSkeleton({ isOnline }: { isOnline?: boolean }) {
  const { t } = useTranslation();
  // The shapes say nothing to a screen reader, so the status role and the label announce the
  // loading.
  return (
    <PageContainer
      className={clsx(styles.Skeleton, isOnline && styles.Online)}
      role="status"
      aria-label={t('Common.Loading.loading')}
    >
      <div>
        <div className={styles.Media} />
        <div className={styles.Heading}>
          <div className={styles.Title} />
          <div className={styles.Host}>
            <i className={styles.Face} />
            <i className={styles.Line} />
          </div>
        </div>
        <div className={styles.Line} />
        <div className={styles.Line} />
      </div>
      <div className={styles.Box} />
    </PageContainer>
  );
}
