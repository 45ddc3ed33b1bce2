import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './Band.module.css';

interface Props {
  /** Says that the list goes on below. */
  hasMoreResultsBelow?: boolean;
  children: ReactNode;
}

/** Interrupts a list with something else, on a ground of its own from edge to edge. */
export function Band({ hasMoreResultsBelow, children }: Props) {
  const { t } = useTranslation();
  /** It gets its height like all that surrounds it, and is left out of the drawing from then on while it is far. */
  const [watch, isSettled] = useInView({ rootMargin: '1000000px', triggerOnce: true });
  return (
    <section ref={watch} className={clsx(styles.Band, isSettled && styles.Settled)}>
      {hasMoreResultsBelow && (
        <p className={styles.MoreToursText}>
          {t('Common.moreToursBelow')} <i className={styles.Caret}>▼</i>
        </p>
      )}
      <PageContainer>{children}</PageContainer>
    </section>
  );
}
