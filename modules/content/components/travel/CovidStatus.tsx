/*
 * Shows a label and the status of a country beside each other, the status drawn with the same
 * helper as the paragraphs of an article.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { TextBlock } from 'core/records/content';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './CovidStatus.module.css';
import { renderTextSpans } from './text-spans';

/** Whether a country can be visited, in one line. */
export function CovidStatus({ status }: { status?: TextBlock }) {
  const { t } = useTranslation();
  // Without a status the whole bar is left out, so the label never stands there alone.
  if (!status) return null;
  return (
    <div className={styles.Container}>
      <PageContainer className={styles.Line}>
        <Strong weight="semi-bold">{t('TravelSafely.Destination.status')}</Strong>
        <span className={styles.Status}>{renderTextSpans(status)}</span>
      </PageContainer>
    </div>
  );
}
