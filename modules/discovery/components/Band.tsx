import type { ReactNode } from 'react';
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
  return (
    <section className={styles.Band}>
      {hasMoreResultsBelow && (
        <p className={styles.MoreToursText}>
          {t('Common.moreToursBelow')} <i className={styles.Caret}>▼</i>
        </p>
      )}
      <PageContainer>{children}</PageContainer>
    </section>
  );
}
