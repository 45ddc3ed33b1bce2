import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './NoMoreResults.module.css';

/** Nothing fits all that was chosen: the guest may choose less. */
export function NoMoreResults({ onResetFilters }: { onResetFilters: () => void }) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <div className={styles.NoMoreResults} role="status">
        <p className={styles.Text}>{t('SearchResults.noMoreResults')}</p>
        <Button invertedBorder onClick={onResetFilters}>
          {t('SearchResults.clearFilters')}
        </Button>
      </div>
    </PageContainer>
  );
}
